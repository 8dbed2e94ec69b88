/*
 * Shows the creator's side of the opponent card: the stadium above, his badge and name below, and
 * a versus mark over them. All of it comes from the first of the matches and from a separate list
 * of creators. The fading of the mark is steered by the parent through a shared value. Details
 * that have not arrived are left blank instead of stopping the card.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assets } from '@/assets';
import { Image, PlatformView, rgba, Typography } from '@/components/MD';
import type { Expert } from '@/store/records/creators';
import type { BRVMatch } from '@/store/records/game';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { medalPicture } from '../../shared/gamePictures';
import { venueOf } from '../../shared/ownedStructure';
import { useIsNarrow } from '../../shared/useIsNarrow';
import { CardFrame } from './CardFrame';

interface FrontCardCreatorProps {
  /** Of the match day; the creator plays the first one at home. */
  nextMatches: readonly BRVMatch[];
  /** By `expert_id`. */
  creators: Readonly<Record<string, Expert | undefined>> | undefined;
  /** Of the versus mark. */
  opacity: SharedValue<number>;
}

/** The match day's opponent and the stadium in which he plays. */
export function FrontCardCreator({ nextMatches, creators, opacity }: FrontCardCreatorProps) {
  // Reading the shared value inside the animated style lets the mark fade without rendering the
  // card again. `DrawnOpponent` holds it at 0 for 1800 ms while the card turns, then brings it to
  // 1 within 300 ms.
  const versus = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const isNarrow = useIsNarrow();
  // An empty list gives undefined here, which is why the reads below are optional. The creators
  // come by a request of their own, so the badge can be drawn before its level is known.
  const [match] = nextMatches;
  const home = match?.team_home_info;
  const stadium = venueOf(match)?.item;
  return (
    <CardFrame background={assets.background.card_background}>
      <PlatformView style={styles.stadium}>
        <Image src={stadium?.url} newLibrary width="100%" height={280} resizeMode="contain" />
      </PlatformView>
      <PlatformView style={styles.creator}>
        <CreatorBadge
          src={medalPicture(match?.creator_id)}
          height={isNarrow ? 90 : 120}
          absolute={false}
          level={creators?.[match?.creator_id ?? '']?.level}
        />
        <PlatformView style={styles.words}>
          <Typography variant={isNarrow ? 'h6' : 'h4'} align="right" maxLines={2} testID="drawn-creator">
            {home?.username}
          </Typography>
          <Typography color="textSecondary" align="right" maxLines={2}>
            @ {stadium?.name}
          </Typography>
        </PlatformView>
      </PlatformView>
      <Animated.View style={[styles.versus, versus]} pointerEvents="none">
        <Image
          src={assets.icons.colored.versus}
          width={isNarrow ? 70 : 100}
          height={isNarrow ? 50 : 70}
          resizeMode="contain"
        />
      </Animated.View>
    </CardFrame>
  );
}

/**
 * The stadium has 63 percent of the face and the creator's row the rest. The versus mark is laid
 * over them and takes no room; its box begins 6 px below the lower edge, where the face of
 * `CardFrame` clips it.
 */
const styles = StyleSheet.create({
  stadium: { height: '63%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  creator: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    backgroundColor: rgba('black', 0.35),
  },
  /** Clear of the versus mark. */
  words: { flex: 1, alignSelf: 'flex-start', alignItems: 'flex-end', paddingTop: 10 },
  versus: { position: 'absolute', bottom: -6, left: 0, right: 0, alignItems: 'center' },
});
