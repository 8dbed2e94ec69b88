export const mainTags = [
  'Notification',
  'PlayerStrategy',
  'User',
  'PlayerOverride',
  'Strategies',
  'Purchases',
  'Fantaleague',
  'Fantaleagues',
  'SeasonsTeams',
  'Seasons',
  'PrivateDocs',
  'Creator',
  'NextMatches',
  'PlayedMatches',
  'MyAdviceRequests',
  'FindLeagues',
  'UserReviews',
  'MyLeagues',
] as const;

export const gameTags = [
  'Scouting',
  'UnlockedPlayers',
  'BRVPacks',
  'TrainedPlayers',
  'Training',
  'FriendlyMatchReq',
  'UserEvent',
  'BRVMatches',
  'Badges',
  'Structures',
  'Team',
  'Lineup',
  'Credits',
  'Transfers',
  'UsedPlayers',
  'BRVInfo',
  'Ranking',
  'History',
  'Friends',
  'Price',
  'BRVConfirmations',
  'BRVChoice',
  'PrizeRooms',
  'Quests',
] as const;

export const serverlessTags = ['Archived', 'Followed', 'News', 'Tags', 'Team'] as const;

export type MainTag = (typeof mainTags)[number];
export type GameTag = (typeof gameTags)[number];
export type ServerlessTag = (typeof serverlessTags)[number];
