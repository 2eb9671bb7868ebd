#pragma warning disable IDE0005 // What everybody may use need not be used by all.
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

// The runtime has a type of the same name that nobody here means.
global using ExecutionContext = Core.Events.ExecutionContext;
