import type { AuctionLeague, Fantateam, Purchase } from '@/store/records/auctions';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';
import type { PlayersById } from '../../selectors';
import type { AddedPlayer, RosterEdits } from './RosterEdits';

/** What the rosters are made from. Nothing may stand in for a part that has not been loaded. */
export interface RosterFacts {
  purchases: readonly Purchase[];
  league: AuctionLeague;
  /** The season's. */
  players: PlayersById;
  /** Knows who has left since he was bought. */
  pastPlayers: PlayersById;
}

export interface RosterRow {
  fantateam_id: string;
  /** Also of a player who was just added: his purchase will carry it. */
  purchase_id: string;
  player: PlayerWithStats;
  /** Paid, or typed since. */
  price: number;
  /** What the team gets back; null while it keeps the player. */
  refund: number | null;
  /** He has left the season's list. */
  venduto: boolean;
}

export interface TeamRoster {
  fantateam_id: string;
  /** From P to A. */
  positions: Readonly<Record<ClassicRole, readonly RosterRow[]>>;
  /** For the players whom the team keeps. */
  spent: number;
  max_credits: number;
}

export interface Rosters {
  /** In call order. */
  teams: readonly TeamRoster[];
  /** Those that the rosters were made from: whoever saves them has to go by the same. */
  purchases: readonly Purchase[];
}

type Stake = Pick<Purchase, 'purchase_id' | 'player_id' | 'price'> & { fantateam_id: string };

function rowOf(stake: Stake, { players, pastPlayers }: RosterFacts, edits: RosterEdits): RosterRow | null {
  const { purchase_id, player_id, fantateam_id, price } = stake;
  const current = players[player_id];
  const player = current ?? pastPlayers[player_id];
  return player
    ? {
        purchase_id,
        fantateam_id,
        player,
        price: edits.prices[purchase_id] ?? price,
        refund: edits.refunds[purchase_id] ?? null,
        venduto: !current,
      }
    : null;
}

/** Whether the league's rules let the team have this player beside the rows that others keep. */
export function canHave(
  kept: readonly RosterRow[],
  { player_id, fantateam_id }: Pick<AddedPlayer, 'player_id' | 'fantateam_id'>,
  { max_purchases_per_player }: Pick<AuctionLeague, 'max_purchases_per_player'>,
): boolean {
  const ofPlayer = kept.filter(({ player }) => player.player_id === player_id);
  const isTeams = ofPlayer.some((row) => row.fantateam_id === fantateam_id);
  return !isTeams && ofPlayer.length < max_purchases_per_player;
}

/** The present rosters with the administrator's edits laid over them. */
export function rostersOf(facts: RosterFacts, edits: RosterEdits): Rosters {
  const { purchases, league } = facts;
  const teams = new Set(league.fantateams.map(({ fantateam_id }) => fantateam_id));
  // Nobody has the unsold players, nor those of a team that has gone: they may be added.
  const stakes = purchases.flatMap((purchase): Stake[] => {
    const { fantateam_id } = purchase;
    return fantateam_id && teams.has(fantateam_id) ? [{ ...purchase, fantateam_id }] : [];
  });
  const rows = stakes.flatMap((stake) => rowOf(stake, facts, edits) ?? []);
  const stored = new Set(purchases.map(({ purchase_id }) => purchase_id));
  for (const added of edits.added) {
    const row = rowOf({ ...added, price: 1 }, facts, edits);
    // He may have been saved, or sold to somebody, since he was added.
    if (!row || stored.has(added.purchase_id)) continue;
    const kept = rows.filter(
      ({ purchase_id, refund }) =>
        refund === null || (stored.has(purchase_id) && !added.earlier.includes(purchase_id)),
    );
    if (row.refund !== null || canHave(kept, added, league)) rows.push(row);
  }
  const shown = new Set(rows.map(({ purchase_id }) => purchase_id));
  const unknown = stakes.filter(({ purchase_id }) => !shown.has(purchase_id));
  return { purchases, teams: league.fantateams.map((team) => rosterOf(team, rows, unknown, edits)) };
}

const sum = (figures: readonly number[]) => figures.reduce((total, figure) => total + figure, 0);

/** Players whom no list knows have no row, but the room counts what they have cost. */
function rosterOf(
  { fantateam_id, max_credits }: Fantateam,
  allRows: readonly RosterRow[],
  unknown: readonly Stake[],
  { credits }: RosterEdits,
): TeamRoster {
  const isTeams = (one: { fantateam_id: string }) => one.fantateam_id === fantateam_id;
  const rows = allRows.filter(isTeams);
  const byRole = (role: ClassicRole) => rows.filter(({ player }) => player.role === role);
  const gains = rows.map(({ refund, price }) => (refund === null ? 0 : refund - price));
  const kept = [...rows.filter(({ refund }) => refund === null), ...unknown.filter(isTeams)];
  return {
    fantateam_id,
    positions: { P: byRole('P'), D: byRole('D'), C: byRole('C'), A: byRole('A') },
    spent: sum(kept.map(({ price }) => price)),
    max_credits: max_credits + (credits[fantateam_id] ?? 0) + sum(gains),
  };
}
