import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useGetLiveFantaleaguesCount } from '@/api/main/hooks';
import { assets, type Picture } from '@/assets';
import { alpha, Image, readableWidth, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { AnimationPlayer } from '@/platform/animationPlayer';
import { useAppSelector } from '@/store/hooks';
import { useFindFantaLeaguesListFull } from '../useFindFantaLeaguesListFull';
import { useOnReturn } from '../useOnReturn';

/** In ms. */
const MINUTE = 60_000;
const PAGE = 'ManageAstaPage';

/** The auctions that can be watched now, and the leagues that look for members. */
export function CounterCards() {
  const { navigate } = useNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  const [live, , countAgain] = useGetLiveFantaleaguesCount(undefined, { pollingInterval: MINUTE });
  useOnReturn(countAgain);
  const { leaguesList } = useFindFantaLeaguesListFull(user);
  const count = live?.count ?? 0;
  return (
    <View direction="row" spacing={1} px={2}>
      <CounterCard
        title={translation.t('live_auction_title')}
        picture={assets.background.aution_live_bg}
        count={count}
        label={translation.t('live_auction_in_live')}
        mark={<AnimationPlayer animation={assets.animation.live} size={12} autoPlay loop />}
        onClick={() => {
          trackEvent(mixpanel_events.asta_live_from_manage_clicked, { from: PAGE, count });
          navigate('Aste Live');
        }}
        testID="live-auctions"
      />
      <CounterCard
        title={translation.t('trova_fanta_available')}
        picture={assets.background.trova_fanta_bg}
        count={leaguesList?.length ?? 0}
        label={translation.t('trova_fanta_available')}
        onClick={() => {
          trackEvent(mixpanel_events.trova_fanta_from_manage_clicked, { from: PAGE });
          navigate('Trova Revidazurid');
        }}
        testID="find-league"
      />
    </View>
  );
}

interface CounterCardProps {
  title: string;
  picture: Picture;
  count: number;
  label: string;
  /** Before the count. */
  mark?: ReactNode;
  onClick: () => void;
  testID: string;
}

function CounterCard({ title, picture, count, label, mark, onClick, testID }: CounterCardProps) {
  const { width } = useWindowDimensions();
  const column = readableWidth(width);
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      overflowHidden
      justify="flex-start"
      p={1.5}
      borderRadius={theme.borders.borderRadius.card}
      borderWidth={1}
      borderStyle="solid"
      borderColor={rgba('white', 0.2)}
      style={{
        width: (column - 40) / 2,
        height: (column - 100) / 2,
        boxShadow: `0 0 10px ${alpha(theme.palette.primary.main, 0.6)}`,
      }}
      testID={testID}
    >
      <View style={StyleSheet.absoluteFill}>
        <Image src={picture} width="100%" height="100%" />
      </View>
      <Typography variant="h6" color="white" maxLines={2}>
        {title}
      </Typography>
      <View direction="row" alignItems="center" spacing={0.5}>
        {mark}
        <Typography variant="body3" color="white" noWrap>
          {`${count} ${label}`}
        </Typography>
      </View>
    </View>
  );
}
