import { StyleSheet } from 'react-native';
import { Icon, PlatformView, Typography, theme } from '@/components/MD';
import type { ExplanationLine } from './explanationLines';

const { success, warning, error } = theme.palette;

const marks = {
  up: { icon: 'thumb_up', color: success.main },
  neutral: { icon: 'remove', color: warning.main },
  down: { icon: 'thumb_down', color: error.main },
} as const;

/** A reason behind a score, with up to three thumbs. */
export function ReasonLine({ line: { sentence, verdict, count } }: { line: ExplanationLine }) {
  const { icon, color } = marks[verdict];
  return (
    <PlatformView style={styles.line}>
      <PlatformView style={styles.marks}>
        {Array.from({ length: count }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: The marks are all alike.
          <PlatformView key={place} style={[styles.disc, { backgroundColor: color }]}>
            <Icon name={icon} fontSize={8} />
          </PlatformView>
        ))}
      </PlatformView>
      <Typography fontSize={16} sx={styles.sentence}>
        {sentence}
      </Typography>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** Has room for all three, so that the sentences start below each other. */
  marks: { width: 46, flexDirection: 'row', gap: 2 },
  disc: { width: 14, height: 14, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
  sentence: { flexShrink: 1 },
});
