import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { NothingHere } from '@/components/layout/NothingHere';
import { CircularProgress, GroupButtons, LazyLoading, spacingOf, View } from '@/components/MD';
import { translation } from '@/i18n';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy } from '@/store/records/strategies';
import { PlayerMainInfo } from '../PlayerMainInfo';
import { AuctionTab } from './AuctionTab';
import { InterestButtons } from './interest/InterestButtons';
import { NewsTab } from './NewsTab';
import { StatisticsTab } from './StatisticsTab';
import type { GridType } from './statistics/statisticTile';
import { usePlannedEntry } from './usePlannedEntry';
import { useSeasonRecord } from './useSeasonRecord';

type PlayerTab = 'asta' | 'stats' | 'news';

interface PlayerProps {
  /** As the screen knows him that opened the sheet; the figures are those of the chosen season's record. */
  known: PlayerWithStats;
  playerStrategy?: PlayerStrategy;
  isMantra: boolean;
  role?: string;
  /** The first tab. */
  show: PlayerTab;
}

/** In ms: the sheet comes up with the header alone. */
const CONTENT_DELAY = 100;

/** Everything about one player. */
export function Player({ known, playerStrategy, isMantra, role, show }: PlayerProps) {
  useTrackPage('/giocatore');
  const { bottom } = useSafeAreaInsets();
  const season = useAppSelector(chosenSeason);
  // Players of other leagues have no earlier seasons: Serie A's list tells when there is nothing to wait for.
  const isLoaded = useAppSelector((state) => Boolean(playersOfSeason(state, season)));
  const player = useSeasonRecord(known.player_id, season);
  const planned = usePlannedEntry(known.player_id, playerStrategy);
  const [tab, setTab] = useState(show);
  const [mode, setMode] = useState<GridType>('allStats');

  if (!player) {
    return (
      <View pb={4} spacing={4}>
        <PlayerMainInfo player={known} isMantra={isMantra} />
        {isLoaded ? (
          <NothingHere of="people" text={translation.t('player_not_in_season_text')} top={0} />
        ) : (
          <CircularProgress />
        )}
      </View>
    );
  }
  return (
    <View style={{ paddingBottom: spacingOf(bottom) + 3 }}>
      <View backgroundImage={assets.background.player_image}>
        <PlayerMainInfo player={player} isMantra={isMantra} />
        <InterestButtons player_id={player.player_id} entry={planned.entry} />
        <GroupButtons
          type="tab"
          size={64}
          buttons={[
            { id: 'asta', label: translation.t('auction_label'), icon: assets.icons.colored.money_bag },
            { id: 'stats', label: 'Stats', icon: assets.icons.colored.bar_graph },
            { id: 'news', label: translation.t('news_title'), icon: assets.icons.colored.spreadsheet },
          ]}
          value={tab}
          onChange={setTab}
        />
      </View>
      <LazyLoading ready delay={CONTENT_DELAY} loading="circular">
        {tab === 'asta' ? <AuctionTab {...{ player, planned, isMantra, role, mode }} /> : null}
        {tab === 'stats' ? (
          <StatisticsTab player={player} isMantra={isMantra} mode={mode} setMode={setMode} />
        ) : null}
        {tab === 'news' ? <NewsTab player_id={player.player_id} /> : null}
      </LazyLoading>
    </View>
  );
}
