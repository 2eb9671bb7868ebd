#pragma warning disable IDE0005 // What everybody may use need not be used by all.
global using Engine;
