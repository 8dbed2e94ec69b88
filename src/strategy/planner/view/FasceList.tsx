import { useEffect, useState } from 'react';
import { useGetAllPlayerStrategy } from '@/api/main/hooks';
import { unwrap } from '@/api/rows';
import { CircularProgress, View } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import type { Fantateam } from '@/store/records/auctions';
import type { PlayerWithStats, RuleSet } from '@/store/records/players';
import type { PlayerOverride, Strategy } from '@/store/records/strategies';
import { PlayerList } from '../list/PlayerList';
import { playersTableData } from '../table/playersTableData';
import type { SeasonFields, StrategyTableRow } from '../table/StrategyTableRow';

interface FasceListProps {
  role: string;
  strategy: Strategy;
  strategyType: RuleSet;
  players: readonly PlayerWithStats[] | undefined;
  playersStats?: Record<string, SeasonFields>;
  playerOverrides?: Record<string, PlayerOverride>;
  /** Nobody else's strategy can be changed. */
  isOwn: boolean;
  /** In an auction room. */
  fantaTeams?: Record<string, Fantateam>;
  myFantateam?: Fantateam;
  handlePlayerClick: (row: StrategyTableRow) => void;
}

/** The table of one role. It is built after the spinner has been drawn, so that a change of role answers at once. */
export function FasceList({ players, playerOverrides, isOwn, handlePlayerClick, ...table }: FasceListProps) {
  const { role, strategy, strategyType, fantaTeams } = table;
  const isAsta = fantaTeams !== undefined;
  const { strategy_id } = strategy;
  const [playerStrategy] = useGetAllPlayerStrategy({ strategy_id }, { skip: !strategy_id });
  const allFollowedPlayers = useAppSelector(({ persisted }) => persisted.allPlayersTargets);
  const hidePurchases = useAppSelector(({ persisted }) => persisted.hidePurchases);
  const selectedSeason = useAppSelector(({ persisted }) => persisted.seasonSelected);
  const purchaseList = useAppSelector(({ purchases }) => purchases.purchases);
  const astaMode = useAppSelector(({ asta }) => asta.auctionMode);
  const astaPMAInfo = useAppSelector(({ asta }) => asta.astaPMAInfo);
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  const imAdmin = useAppSelector(({ asta }) => Boolean(user_id) && asta.asta?.admin_id === user_id);

  const [isShown, setIsShown] = useState(false);
  useEffect(() => setIsShown(true), []);
  if (!isShown || !players?.length || !playerStrategy) return <Loading />;

  const purchases = unwrap(purchaseList, 'player_id');
  const isHidden = ({ player_id }: PlayerWithStats) =>
    isAsta && hidePurchases && Boolean(purchases[player_id]?.fantateam_id);
  const hasRole = ({ player_id, role: own, mantra_roles }: PlayerWithStats) =>
    strategyType === 'mantra'
      ? mantra_roles.some((mantraRole) => mantraRole === role)
      : (playerOverrides?.[player_id]?.role ?? own) === role;

  const tableData = playersTableData({
    ...table,
    isAsta,
    search: '',
    filters: [],
    players: players.filter((player) => hasRole(player) && !isHidden(player)),
    stats: table.playersStats,
    playerStrategy,
    customFasce: strategy.custom_fasce,
    myCredits: strategy.credits,
    user_id: isOwn ? strategy.user_id : undefined,
    allFollowedPlayers,
    selectedSeason,
    purchases,
    astaMode,
    imAdmin,
    astaPMAInfo,
  });
  return <PlayerList tableData={tableData} handlePlayerClick={handlePlayerClick} />;
}

function Loading() {
  return (
    <View flex1 centerCenter minHeight={400}>
      <CircularProgress />
    </View>
  );
}
