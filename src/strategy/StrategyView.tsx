/*
 * Puts together the view of the open strategy: control bar, header and the table of players by
 * tier. Hooks supply the strategy, the plans for its players, the player list and the current
 * role, and the view decides from them whether to show a failure, a button to create a strategy or
 * the table. Search and filters live here, since the bar changes them and the table reads them.
 * Pressing a row stores a request for the player's sheet, which is drawn elsewhere. Given teams,
 * the view works as part of an auction room and takes credits and roles from the auction.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, LazyLoading, rgba, spacingOf, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { useFollowing } from '@/platform/useFollowing';
import { useAppDispatch } from '@/store/hooks';
import type { Fantateam } from '@/store/records/auctions';
import type { PlayerSheetRequest } from '@/store/records/requests';
import type { PlayerOverride } from '@/store/records/strategies';
import { setPlayerModal } from '@/store/slices/appGeneral';
import { setTabValue } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { StrategyControlBar } from './planner/bar/StrategyControlBar';
import type { TableFilter } from './planner/table/playersTableData';
import type { StrategyTableRow } from './planner/table/StrategyTableRow';
import { FasceList } from './planner/view/FasceList';
import { StrategyHeader } from './planner/view/StrategyHeader';
import { useOpenStrategy } from './planner/view/useOpenStrategy';
import { usePriceRules } from './planner/view/usePriceRules';
import { useRoleTab } from './planner/view/useRoleTab';
import { useTablePlayers } from './planner/view/useTablePlayers';
import { useStrategyPlayers } from './useStrategyPlayers';

interface StrategyViewProps {
  /** An auction room's teams by `fantateam_id`; absent anywhere else, as are the two below. */
  fantaTeams?: Record<string, Fantateam>;
  myFantateam?: Fantateam;
  /** The auction's roles by `player_id`. */
  playerOverrides?: Record<string, PlayerOverride>;
}

/** In ms. The page comes in before its table shows. */
const transitionDelayStrategy = 300;

/** Looks for the player only now: if the rows knew the list, all of them would be drawn again with each change of it. */
function showPlayer(row: StrategyTableRow, sheet: Pick<PlayerSheetRequest, 'credits' | 'isMantra' | 'role'>) {
  // Read from the store at the time of the press, without subscribing. If the season's list is not
  // loaded or lacks the player, the press does nothing.
  const players = store.getState().player.allPlayers[appConfig.currentSeason];
  const player = players?.find(({ player_id }) => player_id === row.player_id);
  if (player) store.dispatch(setPlayerModal({ player, playerStrategy: row, ...sheet }));
}

/** Where people work on the open strategy: on a page of its own and in the auction room. */
export function StrategyView({ fantaTeams, myFantateam, playerOverrides }: StrategyViewProps) {
  // An empty record of teams still counts as a room; only an absent one means the strategy's own
  // page.
  const isAsta = fantaTeams !== undefined;
  const { strategy, strategies, creator_id, isMissing, isFailed, ...opening } = useOpenStrategy(isAsta);
  usePriceRules(strategy, fantaTeams);
  const planned = useStrategyPlayers(strategy, isAsta);
  // In a room the auction's roles replace those of the strategy, they are not merged with them.
  const overrides = isAsta ? playerOverrides : planned.overrides;
  const { players: loaded, ...statistics } = useTablePlayers();
  // Waits for both the plans and the list, so that no table shows players without their planned
  // values. An empty list counts as not loaded.
  const players = planned.isInPlace && loaded?.length ? loaded : undefined;
  const { strategyType, roles, tab, role } = useRoleTab();
  const [search, setSearch] = useState('');
  const [filters, setFilters] = useState<readonly TableFilter[]>([]);
  // The bar answers first and the table follows.
  const tableSearch = useFollowing(search);
  // Like the search, the filters exist twice: the bar gets the current value and the table the one
  // that follows. Passing the current one to the table would tie typing to its redraw.
  const tableFilters = useFollowing(filters);
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();

  // In a room prices relate to the user's own team, and stay without credits as long as that team
  // is not given.
  const credits = isAsta ? myFantateam?.max_credits : strategy?.credits;
  const isMantra = strategyType === 'mantra';
  // Passes on the role of the open tab, so that the sheet edits the tier of the table it was
  // opened from.
  const openPlayer = (row: StrategyTableRow) => showPlayer(row, { credits, isMantra, role });

  // A failure comes before the missing strategy, because after a failed load nobody can tell
  // whether there is one. These early returns must stay below all hooks, whose order React relies
  // on.
  if (isFailed) {
    return <LoadFailure onRetry={opening.retry} />;
  }
  // Outside a room a missing strategy does not end here: the page is drawn, and its table area
  // keeps loading until a strategy is open.
  if (isAsta && isMissing) {
    return (
      <View flex={1} centerCenter>
        <Button onClick={opening.createStrategy}>{translation.t('go_to_create_strategy_label')}</Button>
      </View>
    );
  }
  const controlBar = (
    <StrategyControlBar
      isAsta={isAsta}
      roles={roles}
      tabValue={tab}
      handleSetTabValue={(index) => dispatch(setTabValue(index))}
      filters={filters}
      setFilters={setFilters}
      search={search}
      setSearch={setSearch}
    />
  );
  // In the table area, plans that could not be loaded give way to a retry. While they are still on
  // their way, `FasceList` is drawn with undefined players. Its key is the role, so switching the
  // tab builds a new list and keeps no state of the previous role.
  return (
    // The bar comes first also where it stands below: for keys and screen readers the table has hardly an end.
    <View flex={1} style={isAsta ? undefined : upwards}>
      {isAsta ? (
        controlBar
      ) : (
        <View avoidKeyboard style={[bar, { paddingBottom: spacingOf(bottom) }]}>
          {controlBar}
        </View>
      )}
      <View flex={1}>
        {strategy ? (
          <StrategyHeader
            strategy={strategy}
            strategies={strategies}
            creator_id={creator_id}
            isAsta={isAsta}
          />
        ) : null}
        <LazyLoading
          ready={Boolean(strategy)}
          delay={transitionDelayStrategy}
          drawAhead
          loading="circular"
          sx={fill}
        >
          {!players && planned.isMissing ? <LoadFailure onRetry={planned.loadAgain} /> : null}
          {strategy && (players || !planned.isMissing) ? (
            <FasceList
              key={role}
              role={role}
              strategy={strategy}
              strategyType={strategyType}
              players={players}
              {...statistics}
              search={tableSearch}
              filters={tableFilters}
              playerOverrides={overrides}
              fantaTeams={fantaTeams}
              myFantateam={myFantateam}
              handlePlayerClick={openPlayer}
            />
          ) : null}
        </LazyLoading>
      </View>
    </View>
  );
}

const fill = { flex: 1 };
/**
 * Turns the order around on the screen only: the bar is first in the tree and appears at the
 * bottom.
 */
const upwards = { flexDirection: 'column-reverse' } as const;
const bar = {
  borderTopWidth: 0.5,
  borderTopColor: rgba('white', 0.3),
  backgroundColor: theme.palette.background.general_color,
};
