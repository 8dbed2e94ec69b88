/*
 * Builds the planner's table for one role: the columns, and the rows grouped by tier. Players are
 * tested against the search first, then turned into rows that merge the player's record, the
 * strategy's entry, a purchase in an auction room and the season's figures. Filters run on the
 * finished row, because they may ask for merged fields such as `target`. Rows keep the order of
 * the players given; nothing is sorted here.
 */
import { plannedPrice, shownPercentage } from '@/plain/percentages';
import { getPrezzoMedioAcessor } from '@/players/file/auctionFigureNames';
import { orderMantraRoles } from '@/players/roles/roles';
import { fieldOf } from '@/players/table/fieldOf';
import type { AuctionPriceParameters, CallMode, Fantateam, Purchase } from '@/store/records/auctions';
import type { PlayerWithStats, RuleSet, SeasonCode } from '@/store/records/players';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import { eurolegheTeams, mapTeams } from '@/store/records/teams';
import { COMMENT_MARK } from '../../notes/commentNote';
import { tierField, tierOf } from '../../playerTier';
import { tiersOf } from '../../values/tiersOf';
import type { SeasonFields, StrategyTableData, StrategyTableRow } from './StrategyTableRow';
import { strategyColumns } from './strategyColumns';

/** A field that must be set, or one that must have a value. */
export type TableFilter = string | { key: string; value: unknown };

export interface TableArguments {
  /** Those of the table's role. */
  players: readonly PlayerWithStats[];
  stats?: Record<string, SeasonFields>;
  playerStrategy: Record<string, PlayerStrategy>;
  strategy: Strategy;
  strategyType: RuleSet;
  customFasce?: Strategy['custom_fasce'];
  /** In which prices are shown. */
  myCredits: number;
  role: string;
  search: string;
  filters: readonly TableFilter[];
  /** Nobody else's strategy can be changed. */
  isOwn: boolean;
  allFollowedPlayers?: readonly string[];
  selectedSeason?: SeasonCode;

  /** In an auction room, and only there, the members below count too. */
  isAsta?: boolean;
  purchases?: Record<string, Purchase>;
  fantaTeams?: Record<string, Fantateam>;
  myFantateam?: Fantateam;
  astaMode?: CallMode | null;
  imAdmin?: boolean;
  astaPMAInfo?: AuctionPriceParameters;
}

/** The planner's table of one role. */
export function playersTableData(table: TableArguments): StrategyTableData {
  const { strategyType, myFantateam, customFasce, filters } = table;
  const columns = strategyColumns({
    ...table,
    isMantra: strategyType === 'mantra',
    teamId: myFantateam?.fantateam_id,
  });

  // Tier 0 takes players without a valid tier. The groups are created before any row, so empty
  // tiers are present too: with a custom tier 6 the keys run from 0 to 6.
  const tiers = [0, ...tiersOf(customFasce)];
  const rows: StrategyTableData['rows'] = Object.fromEntries(tiers.map((tier) => [tier, []]));
  const buildRow = rowBuilder(table);
  const isFound = searchTest(table.search);
  for (const player of table.players) {
    // The search is tried before the row is built, which spares the merging for players who are
    // not shown.
    if (!player?.player_id || !isFound(player)) continue;
    const row = buildRow(player);
    if (!isPassingFilters(row, filters)) continue;
    // A tier that is not among the prepared ones still gets a group, so the row is not lost.
    rows[row.fascia_main] ??= [];
    rows[row.fascia_main]?.push(row);
  }
  return { columns, rows };
}

/**
 * An empty search finds everybody, since every string includes the empty one. Team codes are
 * resolved to club names, falling back to the code itself, so "atal" finds a player whose code is
 * ATA.
 */
function searchTest(search: string) {
  const wanted = search.trim().toLowerCase();
  return ({ name, team_name_short: code }: PlayerWithStats) => {
    const club = mapTeams[code] ?? eurolegheTeams[code] ?? code ?? '';
    return name.toLowerCase().includes(wanted) || club.toLowerCase().includes(wanted);
  };
}

/**
 * A plain string passes on any truthy value, so a `target` of 0 fails; a key with a value needs
 * strict equality. Without filters each row passes.
 */
function isPassingFilters(row: StrategyTableRow, filters: readonly TableFilter[]): boolean {
  return filters.every((filter) =>
    typeof filter === 'string' ? fieldOf(row, filter) : fieldOf(row, filter.key) === filter.value,
  );
}

/**
 * Prepares once per table what does not depend on the player, and returns the function that is
 * then called for each of them.
 */
function rowBuilder(table: TableArguments): (player: PlayerWithStats) => StrategyTableRow {
  const { strategy, strategyType, role, myCredits, customFasce } = table;
  const { strategy_id } = strategy;
  const locked = !table.isOwn;
  const followed = new Set(table.allFollowedPlayers);
  // This is the name of a field on the player, not a price; the auction's parameters influence it
  // only in a room.
  const averagePrice = getPrezzoMedioAcessor(strategy, table.isAsta ? table.astaPMAInfo : undefined);

  return (player) => {
    const { player_id, name } = player;
    const entry = table.playerStrategy[player_id];
    const purchase = table.isAsta ? table.purchases?.[player_id] : undefined;
    const team = player.team_name_short || '';
    const comment = entry?.comment;
    // The comment is put in front of the notes with its mark, so that it can be told apart from
    // them within one list.
    const notes = comment ? [`${COMMENT_MARK}${comment}`, ...(entry.notes ?? [])] : entry?.notes;
    const mantra_roles = orderMantraRoles(player.mantra_roles ?? []);
    // The tier field follows the role's place in the player's own list, so the unsorted roles are
    // passed: with Dc, B, Dd the table of B reads `fascia_second`.
    const field = strategyType === 'mantra' ? tierField(role, player.mantra_roles) : 'fascia';
    // A price paid goes before the planned one: 33 paid replaces the 50 that 10% of 500 credits
    // would give. An index of 0 in the entry counts as unset and gives way to the player's own.
    // Purchase and season fields are spread last and would overwrite fields of the same name.
    return {
      player_id,
      strategy_id,
      locked,
      totalBudget: myCredits,
      isInRoom: table.isAsta,
      name,
      team,
      main: { name, team, target: entry?.target || 0, notes, comment, mantra_roles },
      fascia_main: tierOf(entry, field, customFasce),
      fascia: entry?.fascia || 0,
      quotazione: player.quotazione || 1,
      quotazione_mantra: player.quotazione_mantra || 1,
      target: followed.has(player_id) || entry?.target || 0,
      price: purchase?.price || plannedPrice(entry, myCredits),
      percentage: shownPercentage(entry?.perc_price ?? 0),
      notes,
      comment,
      tit_index: entry?.tit_index || player.tit_index || 0,
      aff_index: entry?.aff_index || player.aff_index || 0,
      inf_index: entry?.inf_index || player.inf_index || 0,
      xfmv: player.xfmv,
      spesa_media_altri: player[averagePrice],
      ...(purchase && purchaseFields(purchase, table)),
      ...table.stats?.[player_id],
    };
  };
}

function purchaseFields({ fantateam_id }: Purchase, { fantaTeams, myFantateam }: TableArguments) {
  // The id must exist before it is compared, or a purchase without a team could match a user who
  // has none.
  const isMine = Boolean(fantateam_id) && fantateam_id === myFantateam?.fantateam_id;
  return {
    purchased: fantaTeams?.[fantateam_id ?? '']?.team_name ?? 'Non comprato',
    yourPurchase: isMine || undefined,
  } as const;
}
