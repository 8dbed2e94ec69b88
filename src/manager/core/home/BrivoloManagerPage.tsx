import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mixpanel_events, trackEvent, useTrackPage } from '@/analytics';
import { useGetBRVInfo, useGetEvent, useGetUserEvents } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { PlatformView, readableWidth, spacingOf, View } from '@/components/MD';
import { useNow } from '@/platform/useNow';
import { claimRoles } from '@/players/loading/roleSources';
import type { BRVEvent, BRVInfo } from '@/store/records/game';
import type { GameDay } from '@/store/records/matches';
import { BackPicture } from '../../shared/BackPicture';
import { ChallengeModal } from '../../shared/ChallengeModal';
import { ConfirmationsHome } from '../../shared/ConfirmationsHome';
import { RankingPreview } from '../../shared/RankingPreview';
import { useAcceptEvent } from '../../shared/useAcceptEvent';
import { useCurrentDay } from '../../shared/useCurrentDay';
import { PrevResults } from '../matches/PrevResults';
import { BRVHeader } from './BRVHeader';
import { ChallengeButton } from './ChallengeButton';
import { DuelRow } from './DuelRow';
import { HomeTiles } from './HomeTiles';
import { homeState } from './homeState';
import { StructureView } from './StructureView';
import { useDayMatches } from './useDayMatches';
import { useFreshHome } from './useFreshHome';
import { WeekActions } from './WeekActions';

/** The manager game's home. */
export function BrivoloManagerPage() {
  useTrackPage('/brv-home');
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  useFreshHome();
  const [info, status, reread] = useGetBRVInfo();
  return (
    <PlatformView style={{ flex: 1 }}>
      {/* Whoever has no team is led away. Here none means that it may have been made since. */}
      <Loaded of={[[info ?? undefined, status, reread], useCurrentDay()]} flex1 delay={300}>
        {/* A new match day begins with a new page: nothing of the old one stays open. */}
        {(known, currentDay) => <GameHome key={currentDay.day} info={known} currentDay={currentDay} />}
      </Loaded>
    </PlatformView>
  );
}

function GameHome({ info, currentDay }: { info: BRVInfo; currentDay: GameDay }) {
  const navigation = useNavigation();
  const { name: from } = useRoute();
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { matches, prevMatches } = useDayMatches(currentDay);
  const state = homeState(info, matches, currentDay, useNow(currentDay.end_current_transfer_market));
  const match = matches?.[0];

  const openMarket = () => navigation.navigate(state.isNew ? 'BRV Crea' : 'Mercato', { from });
  const openLive = () => navigation.navigate('Match Day', { from, type: 'live' });
  return (
    <View scrollable flex1>
      <View
        spacing={2}
        pb={4 + spacingOf(bottom)}
        style={{ width: readableWidth(width), alignSelf: 'center', overflow: 'hidden' }}
      >
        <View>
          <BRVHeader
            info={info}
            match={match}
            currentDay={currentDay}
            onMedalClicked={() => navigation.navigate('Medaglie', { from })}
            onMarketClicked={openMarket}
            onRankingClicked={() => navigation.navigate('BRV Ranking', { from })}
            onUnpackingClicked={() => navigation.navigate('Sbusta', { from })}
          />
          <PlatformView style={{ minHeight: 255, paddingBottom: 16 }}>
            <BackPicture src={assets.background.lamina} />
            <DuelRow info={info} match={match} state={state} onLive={openLive} />
            {state.isFinal ? (
              <ConfirmationsHome />
            ) : (
              <WeekActions matches={matches} currentDay={currentDay} state={state} onLive={openLive} />
            )}
          </PlatformView>
        </View>
        <HomeTiles isNew={state.isNew} onMarket={openMarket} />
        {state.isDrawn && state.isOpen ? <SpecialEvent /> : null}
        <PrevResults prevMatches={prevMatches} />
        <RankingPreview isOpen={state.isOpen} />
        <StructureView />
      </View>
    </View>
  );
}

function SpecialEvent() {
  const [event] = useGetEvent(undefined);
  const [accepted] = useGetUserEvents(undefined);
  const acceptEvent = useAcceptEvent();
  const [shown, setShown] = useState<BRVEvent>();
  const isOpen = event?.type === 'gym' && accepted?.every(({ event_id }) => event_id !== event.event_id);
  return (
    <>
      {isOpen ? (
        <ChallengeButton
          event={event}
          onSfidaClicked={() => {
            trackEvent(mixpanel_events.gioco_event_clicked);
            setShown(event);
          }}
        />
      ) : null}
      {shown ? (
        <ChallengeModal event={shown} onAccept={acceptEvent} onClose={() => setShown(undefined)} />
      ) : null}
    </>
  );
}
