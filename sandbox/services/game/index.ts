import type { QueryName, ReplyOf } from '@/api/endpoint';
import { gameMethodsMap } from '@/api/game/gameMethodsMap';
import type { Call } from '../../http/call';
import { anyone, type Routes } from '../../http/routes';
import type { Account } from '../../state/state';
import { worldPlayers } from '../../world/players';
import { lastDay } from '../../world/season';
import { answerFriendship, createFriendship, listFriendships } from './friends';
import { refuse } from './refuse';

type Table = typeof gameMethodsMap;
type EndpointRoutes = { [Name in keyof Table]?: Routes[string] };

const usualBudget = 500;
const notificationReward = 5;

const built = {
  getCurrentDay: ({ context }) => ({ day: context.season.nextDay() || lastDay + 1 }),
  /** The player list shows them before anybody signs in. */
  getPlayersPrices: anyone(() =>
    // The market values count out of 1000 credits.
    worldPlayers.map(({ player_id, fvm }) => ({
      player_id,
      price: Math.max(1, Math.round((fvm * usualBudget) / 1000)),
    })),
  ),
  checkUsername,
  getMaxCredits: ({ context }, { id }) => ({
    max_credits: usualBudget + (context.state.game.notificationCredits[id] ?? 0),
  }),
  /** Asking again changes nothing. */
  checkNotificEligibility: ({ context }, { id }) => {
    context.state.game.notificationCredits[id] = notificationReward;
  },
  getFriendships: listFriendships,
  createFriendReq: createFriendship,
  respondFriendReq: answerFriendship,
} satisfies EndpointRoutes;

function checkUsername(call: Call, { id }: Account) {
  const wanted = call.requiredText('username').trim().toLowerCase();
  const others = Object.values(call.context.state.users).filter(({ record }) => record.user_id !== id);
  return { found: others.some(({ record }) => record.username?.toLowerCase() === wanted) };
}

const noDivision = { leaderboard: null, matches: [] };

/** Nobody has a team in the game yet. */
const withoutTeam: { [Name in Exclude<QueryName<Table>, keyof typeof built>]: ReplyOf<Table[Name]> } = {
  getBrvInfo: null,
  getBrvTeam: [],
  getLastLineup: null,
  getCurrentTransfers: { old_players: [], new_players: [] },
  getUsedPlayers: [],
  getBrvCredits: { used_credits: 0 },
  getBrvMatches: [],
  getBrvPreviousMatches: [],
  getDayMatches: [],
  getEvent: null,
  getUserEvents: [],
  getBrvCalendar: {},
  getBrvPointsHistory: [],
  getBrvRanking: [],
  getBrvRankingPreview: [],
  getBrvLeaderboard: null,
  getBrvPrevLeaderboard: null,
  get_brv_division_calendar: noDivision,
  getBrvPrevDivisionCalendar: noDivision,
  getBrvDivisionRanking: [],
  getBrvPrevDivisionRanking: [],
  getBrvUser: null,
  getAchievements: [],
  getMedals: [],
  getPurchasesByCategory: [],
  getRewards: [],
  getUnlockedBadges: [],
  getRecommendedFriends: [],
  getFriendlyMatchRequests: [],
  get_brv_training: null,
  getTrainedPlayers: {},
  getBrvScouting: [],
  getBrvPacks: [],
  getUnlockedPlayers: [],
  getBrvConfirmations: [],
  getBrvChoiceUser: [],
  getUserQuests: [],
  getPrizeRooms: [],
  getRoomRanking: [],
};

const refuseWithoutTeam = () => refuse('NO_TEAM', 'Il gioco non è ancora aperto: riprova più avanti');

function routeOf(name: string): Routes[string] {
  if (name in built) return built[name as keyof typeof built];
  if (name in withoutTeam) return () => withoutTeam[name as keyof typeof withoutTeam];
  return refuseWithoutTeam;
}

export const gameRoutes: Routes = Object.fromEntries(
  Object.entries(gameMethodsMap).map(([name, { url }]) => [url, routeOf(name)]),
);
