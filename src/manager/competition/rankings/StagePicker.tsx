/*
 * Lays the stages out in a horizontal row, one radio button for each, labelled with its match
 * days. A press tells the parent through `onChange` and scrolls the row; the choice itself lives
 * in the parent and comes back as `stage`. Stages that have not begun by `day` are faded and
 * cannot be pressed.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { rgba, Typography, theme } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import { touchRoomInRow } from '@/platform/touchRoom';
import { hasBegun, STAGE_LENGTH, type Stage, stages } from './stageRules';

interface StagePickerProps {
  stage: Stage;
  /** Today's match day. */
  day: number;
  onChange: (stage: Stage) => void;
}

/** In px. */
const ITEM = { width: 80, height: 30 };

/** The stages by their match days. */
export function StagePicker({ stage, day, onChange }: StagePickerProps) {
  const scroller = useRef<ScrollView>(null);
  // Leaves one item visible to the left of the wanted one: stage 27 has index 2, so the row
  // scrolls to 80 px and begins with stage 24. The first call waits for the content to have a
  // size, as there is nothing to scroll before that.
  const show = (wanted: Stage, animated: boolean) =>
    scroller.current?.scrollTo({ x: (stages.indexOf(wanted) - 1) * ITEM.width, animated });
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={ITEM.width}
      decelerationRate="fast"
      onContentSizeChange={() => show(stage, false)}
      style={styles.line}
    >
      {stages.map((one) => {
        // On day 28 the running stage is 27, so 21, 24 and 27 are open and those from 30 on are
        // closed.
        const isOpen = hasBegun(one, day);
        const isSelected = one === stage;
        return (
          <Pressable
            key={one}
            disabled={!isOpen}
            {...touchRoomInRow(ITEM.height)}
            role="radio"
            aria-checked={isSelected}
            onPress={() => {
              onChange(one);
              show(one, true);
            }}
            testID={`stage-${one}`}
            style={[styles.item, isOpen ? styles.open : styles.closed, isSelected && styles.selected]}
          >
            <StageDays stage={one} day={isOpen ? day : undefined} isSelected={isSelected} />
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

interface StageDaysProps {
  stage: Stage;
  /** Those after it are paler. */
  day?: number;
  isSelected: boolean;
}

/**
 * A closed stage passes no day, and the default of Infinity then keeps its days from being paled
 * one by one, since its item is already at half opacity.
 */
function StageDays({ stage, day = Infinity, isSelected }: StageDaysProps) {
  const color = isSelected ? '#333333' : theme.palette.text.light.secondary;
  // Stage 24 gives 24, 25 and 26, written as 24-25-26; on day 25 only the 26 is paler, together
  // with its dash.
  const days = Array.from({ length: STAGE_LENGTH }, (_, place) => stage + place);
  return (
    <Typography variant={isSelected ? 'h8' : 'body2'} color={color} noWrap>
      {days.map((one) => (
        <Typography
          key={one}
          variant="inherit"
          color={one <= day ? color : rgba(color, isSelected ? 0.5 : 0.4)}
        >
          {one === stage ? one : `-${one}`}
        </Typography>
      ))}
    </Typography>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0 },
  item: { ...ITEM, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  open: { backgroundColor: theme.palette.background.secondary },
  closed: { opacity: 0.5 },
  selected: { backgroundColor: 'white' },
});
