import { useNavigation } from '@react-navigation/native';
import { useGetBRVPacks, useGetMedals, useGetRewards } from '@/api/game/hooks';
import { assets } from '@/assets';
import { usePageTop } from '@/components/layout/pageTop';
import { Icon, IconButton, PlatformView, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useNow } from '@/platform/useNow';
import type { BRVInfo, BRVMatch } from '@/store/records/game';
import type { GameDay } from '@/store/records/matches';
import { AmountView } from '../../shared/AmountView';
import { medalsHeld } from '../../shared/medalsHeld';
import { ownedStructure, venueOf } from '../../shared/ownedStructure';
import { useIsNarrow } from '../../shared/useIsNarrow';
import { END_DAY, TOTAL_CREDITS } from '../rules/gameConstants';
import { EventView } from './EventView';
import { HomeStadium } from './HomeStadium';

/** In px, from the status bar down: what comes next covers the rest of the picture. */
const HEADER_HEIGHT = 227;

interface BRVHeaderProps {
  info: BRVInfo;
  /** The week's against a creator. */
  match?: BRVMatch;
  currentDay: GameDay;
  onMedalClicked: () => void;
  onMarketClicked: () => void;
  onRankingClicked: () => void;
  onUnpackingClicked: () => void;
}

/** The top of the game's home: where the week is played, and what the manager has. */
export function BRVHeader({ info, match, currentDay, ...actions }: BRVHeaderProps) {
  const top = usePageTop();
  const isFinal = currentDay.day === END_DAY;
  const deadline = currentDay.end_current_transfer_market;
  const now = useNow(deadline);
  const hasBegun = deadline !== undefined && Date.parse(deadline) < now;
  const venue = venueOf(match);
  const own = ownedStructure(info.items, 'stadium');
  return (
    <View style={{ height: top + HEADER_HEIGHT }}>
      {isFinal || (match && (match.extracted || hasBegun)) ? (
        <HomeStadium stadium={(isFinal ? own : (venue ?? own))?.item_id} isFinal={isFinal} />
      ) : (
        <EventView canDraw={match !== undefined} />
      )}
      <PlatformView style={{ position: 'absolute', top: top + 8, left: 0, right: 0 }}>
        <ControlsRow info={info} {...actions} />
      </PlatformView>
    </View>
  );
}

function ControlsRow({
  info,
  onMedalClicked,
  onMarketClicked,
  onRankingClicked,
  onUnpackingClicked,
}: Omit<BRVHeaderProps, 'match' | 'currentDay'>) {
  const navigation = useNavigation();
  const [medals] = useGetMedals();
  const [rewards = []] = useGetRewards();
  const [packs = []] = useGetBRVPacks({ refetchOnMountOrArgChange: true });
  const unopened = rewards.length + packs.length;
  const { mail, medal, trophy, dollar, treasure } = assets.icons.colored;
  const isNarrow = useIsNarrow();
  const minWidth = isNarrow ? 52 : 60;
  const credits = (info.max_credits || TOTAL_CREDITS) - (info.brv_credits?.[0]?.credits ?? 0);
  return (
    <View direction="row" justify="space-between" alignItems="center" px={isNarrow ? 1 : 2}>
      <IconButton
        backgroundColor="transparent"
        aria-label={translation.t('news_title')}
        onClick={() => navigation.navigate('newsInboxPage', { from: 'Home' })}
        testID="game-news"
      >
        <Icon src={mail} fontSize={isNarrow ? 32 : 40} />
      </IconButton>
      <View direction="row" spacing={1.5}>
        <AmountView
          value={medals && medalsHeld(medals)}
          icon={medal}
          minWidth={minWidth}
          onClick={onMedalClicked}
          aria-label={translation.t('medals_title')}
          testID="game-medals"
        />
        <AmountView
          value={info.brv_points?.[0]?.value ?? 0}
          append="Pt."
          icon={trophy}
          iconSize={29}
          onClick={onRankingClicked}
          aria-label={translation.t('ranking_title')}
          testID="game-points"
        />
        <AmountView
          value={credits}
          icon={dollar}
          minWidth={minWidth}
          onClick={onMarketClicked}
          aria-label={translation.t('credits_remaining')}
          testID="game-credits"
        />
      </View>
      <View>
        <IconButton
          backgroundColor="transparent"
          aria-label={`${translation.t('badge_rewards_title')}: ${unopened}`}
          onClick={onUnpackingClicked}
          testID="game-rewards"
        >
          <Icon src={treasure} fontSize={isNarrow ? 34 : 42} />
        </IconButton>
        {unopened > 0 ? (
          <PlatformView
            pointerEvents="none"
            style={{
              position: 'absolute',
              top: -4,
              right: -4,
              width: 20,
              height: 20,
              borderRadius: 10,
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: theme.palette.error.main,
            }}
          >
            <Typography fontSize={12}>{unopened}</Typography>
          </PlatformView>
        ) : null}
      </View>
    </View>
  );
}
