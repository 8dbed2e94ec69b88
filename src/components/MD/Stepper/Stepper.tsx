/*
 * Draws a title above a row of equally wide thin bars, one for each step, and colours the bars up
 * to and including the current one. It keeps no state: the caller's index decides both the colours
 * and the progress told to screen readers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View as PlatformView, StyleSheet } from 'react-native';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';

interface StepperProps {
  numSteps: number;
  /** From 0. */
  currentStep: number;
  /** Of the current step. */
  title: string;
}

const { success, dark } = theme.palette;

/** Opens each page of a sequence: its title, and how far the sequence has come. */
export function Stepper({ numSteps, currentStep, title }: StepperProps) {
  return (
    <PlatformView style={styles.block}>
      <Typography noWrap color="textSecondary" fontSize={20} weight={400}>
        {title}
      </Typography>
      <PlatformView
        accessible
        role="progressbar"
        aria-label={title}
        aria-valuemin={1}
        aria-valuemax={numSteps}
        aria-valuenow={Math.min(currentStep + 1, numSteps)}
        style={styles.segments}
      >
        {Array.from({ length: numSteps }, (_, step) => {
          // The current step counts as reached: with numSteps 4 and currentStep 1, segments 0 and
          // 1 take the success colours, 2 and 3 the dark ones, and the reported value is 2.
          const { focus, gradient } = step <= currentStep ? success : dark;
          return (
            <LinearGradient
              // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
              key={step}
              colors={[focus, gradient]}
              style={styles.segment}
            />
          );
        })}
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, gap: 8 },
  segments: { flexDirection: 'row', gap: 4 },
  segment: { flex: 1, height: 3, borderRadius: theme.borders.borderRadius.md * 4 },
});
