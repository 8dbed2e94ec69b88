/*
 * Draws a match day's special opponent as a pressable card, and below it a prize row when the
 * event has a prize picture. The value of `event` decides what appears: an object gives the card,
 * null gives a dimmed placeholder with a text saying that there is none, and undefined gives
 * either a retry view or the same placeholder without the text. The event comes from the caller
 * and goes back to it through `onClick`, so choosing an opponent is decided elsewhere.
 */
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Image, PlatformView, rgba, SummaryViewHeader, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { BRVEvent } from '@/store/records/game';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { medalPicture, stadiumPicture } from '../../shared/gamePictures';
import { useIsNarrow } from '../../shared/useIsNarrow';
import { levelLook } from './creatorLevels';

interface SpecialOpponentProps {
  /** Null when there is none; undefined as long as nobody knows. */
  event: BRVEvent | null | undefined;
  /** In px. */
  width: number;
  /** Given when the event could not be had. */
  onRetry?: () => unknown;
  /**
   * Gets the very event on display, so the caller need not look it up again.
   */
  onClick: (event: BRVEvent) => void;
}

/** The match day's special opponent, or that there is none. */
export function SpecialOpponent({ event, width, onRetry, onClick }: SpecialOpponentProps) {
  // The order of the tests matters. An event at hand wins even if `onRetry` is given, so a failure
  // does not hide a known opponent. Undefined with `onRetry` offers the retry; undefined without
  // it falls through to the placeholder with `isCertain` false, so nothing claims that there is no
  // opponent while that is still open. The prize row hangs on `prize_url` alone: prize texts
  // without a picture stay hidden.
  return (
    <PlatformView style={{ width, gap: 8 }}>
      <SummaryViewHeader
        icon={assets.icons.light.shield}
        iconType="image"
        title={translation.t('special_event_title')}
      />
      {event ? (
        <Challenge event={event} onClick={() => onClick(event)} />
      ) : event === undefined && onRetry ? (
        <LoadFailure onRetry={onRetry} />
      ) : (
        <NoChallenge isCertain={event === null} />
      )}
      {event?.prize_url ? (
        <View direction="row" alignItems="center" spacing={1.5}>
          <Image src={event.prize_url} newLibrary width={50} height={50} resizeMode="contain" />
          <View flex1>
            <Typography color="textSecondary">{event.prize_text}</Typography>
            <Typography fontSize={12} weight={600} color={theme.palette.warning.focus}>
              {event.prize_text_secondary}
            </Typography>
          </View>
        </View>
      ) : null}
    </PlatformView>
  );
}

function Challenge({ event, onClick }: { event: BRVEvent; onClick: () => void }) {
  const { creator_id, expert, brvInfo } = event;
  // There is a look for whatever level comes in: 1 to 3 have their own, and any other value,
  // undefined included, gets the look of the best. Level 1, for example, tints the card with
  // #39822C at an opacity of 0.3.
  const { color, icon } = levelLook(expert.level);
  const isNarrow = useIsNarrow();
  return (
    <Pressable
      role="button"
      aria-label={`${translation.t('challenge_label')} ${expert.name}`}
      onPress={onClick}
      testID="special-event"
      style={[styles.card, { backgroundColor: rgba(color, 0.3) }]}
    >
      <PlatformView style={styles.half}>
        <CreatorBadge src={medalPicture(creator_id)} height={110} shadow={false} absolute={false} />
        <PlatformView style={styles.name}>
          <PlatformView style={styles.shrinking}>
            <Typography fontSize={isNarrow ? 12 : undefined} noWrap>
              {expert.name}
            </Typography>
          </PlatformView>
          <Image src={icon} width={15} height={15} resizeMode="contain" />
        </PlatformView>
      </PlatformView>
      <PlatformView style={styles.half}>
        <PlatformView style={styles.stadium}>
          <Image src={stadiumPicture(brvInfo.userItem.item_id)} newLibrary width={350} height={170} />
        </PlatformView>
      </PlatformView>
    </Pressable>
  );
}

/**
 * The text lies beside the dimmed box, not inside it, because a view's opacity also applies to its
 * children: within the box the words would fade to 0.2 as well. The frame belongs to the outer
 * card for the same reason.
 */
function NoChallenge({ isCertain }: { isCertain: boolean }) {
  const { hidden_medal, hidden_stadium } = assets.general;
  return (
    <PlatformView style={[styles.card, styles.framed]}>
      <PlatformView style={[styles.card, styles.dimmed]}>
        <PlatformView style={styles.half}>
          <Image src={hidden_medal} width={110} height={110} resizeMode="contain" />
        </PlatformView>
        <PlatformView style={styles.half}>
          <Image src={hidden_stadium} width="100%" height={170} resizeMode="contain" />
        </PlatformView>
      </PlatformView>
      {isCertain ? (
        <PlatformView style={styles.over}>
          <Typography variant="h7" color="textSecondary" align="center">
            {translation.t('no_special_events_text')}
          </Typography>
        </PlatformView>
      ) : null}
    </PlatformView>
  );
}

/**
 * For `stadium`, a half of 220 px puts the 350 px picture from -65 to 285, exactly centred; other
 * widths shift the visible part a little. `half` has to clip its overflow, or the picture would
 * run into the medal's side.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', height: 170, borderRadius: 16, overflow: 'hidden' },
  framed: { borderWidth: 1, borderColor: rgba('white', 0.3) },
  dimmed: { flex: 1, opacity: 0.2 },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  name: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  shrinking: { flexShrink: 1 },
  /** Wider than its half, so that the stadium's middle shows. */
  stadium: { position: 'absolute', right: -65, width: 350 },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 16 },
});
