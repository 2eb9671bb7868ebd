#pragma warning disable IDE0005 // A global using is not needed in every file.
global using Engine;
