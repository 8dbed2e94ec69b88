/*
 * Shows one match day's choice as a round button in the left or right half of a page. The day's
 * state decides nearly everything: whether it can be pressed, its border, how faint the picture
 * is, and whether a golden layer with the name covers it. The diameter is worked out from the
 * window first, since position, rounding, picture and letters all depend on it.
 */
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import type { BRVChoice } from '@/api/game/challenges';
import { Image, PlatformView, readableWidth, rgba, Typography, theme } from '@/components/MD';
import { serverText, translation } from '@/i18n';
import { fittingLabel } from '@/lineup/card/names';
import type { DayState } from './choiceDays';
import { DARK } from './GameWeekBadge';

interface ManagerialChoiceCircleProps {
  day: number;
  /** The half of the page in which the circle stands. */
  side: 'left' | 'right';
  /**
   * Undefined while the game's day is unknown. The circle then has the locked border and cannot be
   * pressed, but its picture is not dimmed as far as a locked one's.
   */
  state: DayState | undefined;
  choice?: BRVChoice;
  onClick: () => void;
}

/**
 * The diameter in px that a circle has when its half of the page is wide enough.
 */
const LARGEST = 168;
/** In px: the day's badge lies over the circle's edge. */
const BADGE_ROOM = 30;
const LARGEST_LETTERS = 20;
const GOLD = '#EFC548';
const borders = { locked: DARK, open: GOLD, done: theme.palette.success.main };

/** The picture of a match day's choice, with its name as long as it is open. */
export function ManagerialChoiceCircle({ day, side, state, choice, onClick }: ManagerialChoiceCircleProps) {
  // The circle has to fit its half with 4 px to spare. A readable width of 320 gives 160 - 4 = 156
  // px; from 344 on it stays at 168.
  const half = readableWidth(useWindowDimensions().width) / 2;
  const size = Math.min(LARGEST, half - 4);
  // A day without a choice still gets its circle, with no picture and an empty name; the label
  // then holds little more than the day.
  const { img, title } = choice?.choice_data ?? {};
  const name = title ? serverText(title) : '';
  const isOpen = state === 'open';
  // Half the diameter as a negative margin centres the circle on the 50% line. A circle on the
  // left is fixed by its right edge and one on the right by its left edge, so both touch the
  // middle of the page.
  return (
    <Pressable
      disabled={state === undefined || state === 'locked'}
      onPress={onClick}
      role="button"
      aria-label={`${day}${translation.t('matchday_abbr')} ${name}`}
      testID={`choice-${day}`}
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, marginTop: -size / 2 },
        { borderColor: borders[state ?? 'locked'], [side === 'left' ? 'right' : 'left']: '50%' },
        isOpen && styles.glow,
      ]}
    >
      <PlatformView style={[styles.content, { borderRadius: size / 2 }]}>
        {img ? (
          <PlatformView style={{ opacity: state === 'locked' ? 0.3 : 0.8 }}>
            <Image src={img} newLibrary width={size} height={size} />
          </PlatformView>
        ) : null}
        {isOpen ? (
          <PlatformView style={styles.overlay}>
            <Typography
              variant="h5"
              color="black"
              align="center"
              fontSize={fittingLabel(name, size - 2 * BADGE_ROOM, LARGEST_LETTERS).fontSize}
            >
              {name}
            </Typography>
          </PlatformView>
        ) : null}
      </PlatformView>
    </Pressable>
  );
}

/**
 * The overlay's padding at both sides must match the 2 * BADGE_ROOM taken off the width for the
 * name: a circle of 168 px leaves it 108 px. The rounded content view clips both the picture and
 * the overlay.
 */
const styles = StyleSheet.create({
  circle: { position: 'absolute', top: '50%', borderWidth: 2 },
  glow: { boxShadow: `0px 0px 10px ${rgba(GOLD, 0.8)}` },
  content: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: BADGE_ROOM,
    backgroundColor: rgba(GOLD, 0.8),
  },
});
