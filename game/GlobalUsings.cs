global using System.Collections;
global using System.Numerics;
global using Lanternfall.Engine;
global using static Lanternfall.G_Table;
global using static Lanternfall.G_Everywhere;
