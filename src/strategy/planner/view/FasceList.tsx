/*
 * Gathers what one role's table needs and shows it, a spinner or a failure. Props bring the
 * players, the strategy and the search; a query brings the strategy's entries, and the store the
 * auction, the purchases and the followed players. Players are narrowed to the role before the
 * table is built in a deferred computation, and the result goes to the list. Until players and
 * entries are both there, no table is built.
 */
import { generalApi } from '@/api/main/generalApi';
import { useGetAllPlayerStrategy } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, View } from '@/components/MD';
import { translation } from '@/i18n';
import { unwrap } from '@/plain/rows';
import { useAppSelector } from '@/store/hooks';
import type { Fantateam } from '@/store/records/auctions';
import type { PlayerWithStats, RuleSet, SeasonCode } from '@/store/records/players';
import type { PlayerOverride, Strategy } from '@/store/records/strategies';
import { isOwnStrategyOpen } from '../../editOwnStrategy';
import { PlayerList } from '../list/PlayerList';
import { playersTableData, type TableArguments, type TableFilter } from '../table/playersTableData';
import type { SeasonFields, StrategyTableRow } from '../table/StrategyTableRow';
import { useHeavyComputation } from './useHeavyComputation';

interface FasceListProps {
  role: string;
  strategy: Strategy;
  strategyType: RuleSet;
  players: readonly PlayerWithStats[] | undefined;
  selectedSeason: SeasonCode;
  playersStats?: Record<string, SeasonFields>;
  playerOverrides?: Record<string, PlayerOverride>;
  search: string;
  filters: readonly TableFilter[];
  /** In an auction room. */
  fantaTeams?: Record<string, Fantateam>;
  myFantateam?: Fantateam;
  handlePlayerClick: (row: StrategyTableRow) => void;
}

/** The table of one role. It is built after the spinner has been drawn, so that a change of role answers at once. */
export function FasceList({ players, playerOverrides, handlePlayerClick, ...table }: FasceListProps) {
  const { role, strategy, strategyType, fantaTeams, search, filters } = table;
  // The presence of the teams, even of an empty record, is what marks an auction room.
  const isAsta = fantaTeams !== undefined;
  const { strategy_id } = strategy;
  // Without a strategy id there is nothing to ask for, so the query is skipped.
  const [playerStrategy, status, refetch] = useGetAllPlayerStrategy({ strategy_id }, { skip: !strategy_id });
  const allFollowedPlayers = useAppSelector(({ persisted }) => persisted.allPlayersTargets);
  const hidePurchases = useAppSelector(({ persisted }) => persisted.hidePurchases);
  const purchaseList = useAppSelector(({ purchases }) => purchases.purchases);
  const astaMode = useAppSelector(({ asta }) => asta.auctionMode);
  const leagueCredits = useAppSelector(({ asta }) => asta.asta?.num_credits);
  const astaPMAInfo = useAppSelector(({ asta }) => asta.astaPMAInfo);
  const isOwn = useAppSelector(isOwnStrategyOpen);
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  // A user must be known first, or a missing id would equal the missing administrator of an
  // auction that is not loaded.
  const imAdmin = useAppSelector(({ asta }) => Boolean(user_id) && asta.asta?.admin_id === user_id);

  // Keyed by player, so that both the hiding below and the row builder can look a purchase up
  // directly.
  const purchases = unwrap(purchaseList, 'player_id');
  // A purchase without a team does not hide the player, since nobody has got him.
  const isHidden = ({ player_id }: PlayerWithStats) =>
    isAsta && hidePurchases && Boolean(purchases[player_id]?.fantateam_id);
  // In mantra one matching role among several is enough, so a player appears in the tables of all
  // his roles. Otherwise he has one role, and the strategy's override goes before his own.
  const hasRole = ({ player_id, role: own, mantra_roles }: PlayerWithStats) =>
    strategyType === 'mantra'
      ? mantra_roles.some((mantraRole) => mantraRole === role)
      : (playerOverrides?.[player_id]?.role ?? own) === role;

  // An empty player list counts as not loaded and leaves the spinner, whereas a loaded list with
  // nobody in this role gives an empty array and thus an empty table.
  const tableData = useHeavyComputation(buildTable, {
    ...table,
    isAsta,
    players: players?.length ? players.filter((player) => hasRole(player) && !isHidden(player)) : undefined,
    stats: table.playersStats,
    playerStrategy,
    customFasce: strategy.custom_fasce,
    // Bids and purchases are in the league's.
    myCredits: (isAsta && leagueCredits) || strategy.credits,
    isOwn,
    allFollowedPlayers,
    purchases,
    astaMode,
    imAdmin,
    astaPMAInfo,
  });
  // The failure shows only when there are no entries at all; if a later request fails while
  // entries are held, the table stays.
  if (!playerStrategy && status === 'rejected') {
    return <EntriesFailure strategy={strategy} onRetry={refetch} />;
  }
  if (!tableData) return <Loading />;
  return (
    <PlayerList
      tableData={tableData}
      emptyText={filters.length > 0 && !search ? 'no_player_in_goals_text' : 'no_players_label'}
      handlePlayerClick={handlePlayerClick}
    />
  );
}

/**
 * The two arguments that may still be undefined while loading; the others must be given from the
 * start.
 */
type Loaded = 'players' | 'playerStrategy';

/** None until the players and the strategy's entries have been loaded. */
function buildTable({
  players,
  playerStrategy,
  ...table
}: Omit<TableArguments, Loaded> & Partial<Pick<TableArguments, Loaded>>) {
  return players && playerStrategy ? playersTableData({ ...table, players, playerStrategy }) : null;
}

interface EntriesFailureProps {
  strategy: Strategy;
  onRetry: () => unknown;
}

/** A strategy may be gone, or no longer public: then no better connection helps. */
function EntriesFailure({ strategy: { strategy_id, strategy_name }, onRetry }: EntriesFailureProps) {
  // Reads the error from the cache entry for the same strategy id. The check for `status` is
  // needed because an error may be one without an HTTP status; such errors count as ordinary
  // failures.
  const isGone = useAppSelector((state) => {
    const { error } = generalApi.endpoints.getAllPlayerStrategy.select({ strategy_id })(state);
    return error !== undefined && 'status' in error && (error.status === 403 || error.status === 404);
  });
  // Only a strategy that is gone gets a text of its own, with its name in it; for other failures
  // none is passed. The retry is offered in both cases.
  const text = isGone ? translation.t('strategy_unavailable_text', { name: strategy_name }) : undefined;
  return <LoadFailure text={text} onRetry={onRetry} />;
}

function Loading() {
  return (
    <View flex1 centerCenter minHeight={400}>
      <CircularProgress />
    </View>
  );
}
