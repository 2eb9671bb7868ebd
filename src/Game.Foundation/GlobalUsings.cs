#pragma warning disable IDE0005 // Not every project that shares this file needs every namespace.
global using Core.Common;
global using Core.Events;
global using Core.GameTime;
global using Core.Logging;
global using Core.Modes;
global using Core.Patterns.Chains;
global using Core.Registry;
global using Core.ServiceFramework;
global using Core.Startup;
global using Engine;

// System.Threading has a type of the same name, which is never meant here.
global using ExecutionContext = Core.Events.ExecutionContext;
