// Accounts, rankings, chat and answers.
namespace Lanternfall;

/// <summary>The region in which an account lives. Players see the member names.</summary>
public enum GT_ServerIndex { None = -1, Global, KR, US, JP, TW, ASIA, EURO }

/// <summary>How an account signs in. Stored by name.</summary>
public enum GT_PlatformCode
{
    None, Guest, Google, Apple, Facebook, Twitter, Kakao, Naver, Firebase, Firebase_Google, Firebase_Apple,
}

public enum GT_ServicePlatformCode { None, Google, Apple, OneStore, SamsungGalaxyStore }

/// <summary>How a sign-in with the stored token ended.</summary>
public enum GT_GameLoginProcess { None, Failed, Create_nickname, Failed_invailed_token, Complete }

public enum GT_RankingType { None, ZorevuRaveWeekly, ZorevuRaveAllTime, StageAllTime, BattlePowerAllTime }

/// <summary>Whether an answer held the player's own document or a place in the ranking.</summary>
public enum GT_RankingLoadType { None, TableLoad, RankingLoad }

public enum GT_RankRewardContentsType { None, Arena, TreasureHouse }

public enum GT_ChatType { None, UserChat, SummonChat, SystemChat }

/// <summary>How the granting of rewards ended.</summary>
public enum GT_GlobalResultCode
{
    SUCCESS, ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN, ERROR_BASE_IS_NULL, ERROR_PARAM_DATA_IS_NULL,
    ERROR_MAIL_DATA_IS_NULL,
}
