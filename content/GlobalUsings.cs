// The game's enumerations under the short names that the rows use.
global using System.Numerics;
global using ArtifactKind = Lanternfall.GT_ArtifactType;
global using Basis = Lanternfall.GT_CalcValueBasisType;
global using Class = Lanternfall.GT_Class;
global using Coin = Lanternfall.GT_CurrencyType;
global using Contents = Lanternfall.GT_UIContentsType;
global using Field = Lanternfall.GT_FieldType;
global using Grade = Lanternfall.GT_Grade;
global using Item = Lanternfall.GT_EquipmentType;
global using Mission = Lanternfall.GT_MissionType;
global using Mode = Lanternfall.GT_FieldSubType;
global using Prize = Lanternfall.GT_ProbTargetType;
global using Product = Lanternfall.GT_ProductType;
global using Rarity = Lanternfall.GT_Rarity;
global using Shortcut = Lanternfall.GT_UIShortcutType;
global using Stat = Lanternfall.GT_BaseStatType;
global using Variable = Lanternfall.GT_GlobalVariable;
