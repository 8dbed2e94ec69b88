import { StyleSheet } from 'react-native';
import {
  type GlyphName,
  Icon,
  type NamedColor,
  PlatformView,
  Typography,
  theme,
  View,
} from '@/components/MD';

export interface TeamMark {
  kind: 'administrator' | 'callTurn' | 'raiseTurn' | 'folded';
  /** What the mark means, in words. */
  meaning: string;
}

/** What a team is in the auction just now. Its head says the same to screen readers. */
export function TeamMarks({ marks }: { marks: readonly TeamMark[] }) {
  return (
    <PlatformView style={styles.row}>
      {marks.map(({ kind }) => (
        <Mark key={kind} kind={kind} />
      ))}
    </PlatformView>
  );
}

function Mark({ kind }: Pick<TeamMark, 'kind'>) {
  switch (kind) {
    case 'administrator':
      return <Icon name="admin_panel_settings" fontSize={12} />;
    case 'callTurn':
      return <Badge glyph="person" color="info" />;
    case 'raiseTurn':
      return <Badge glyph="attach_money" color="warning" />;
    case 'folded':
      return (
        <PlatformView style={styles.fold}>
          <Typography fontSize={8} weight={900} color="black" uppercase>
            Fold
          </Typography>
        </PlatformView>
      );
  }
}

function Badge({ glyph, color }: { glyph: GlyphName; color: NamedColor }) {
  return (
    <View centerCenter gradient={color} borderRadius={BADGE / 2} style={{ width: BADGE, height: BADGE }}>
      <Icon name={glyph} fontSize={10} color="white" />
    </View>
  );
}

/** In px. */
const BADGE = 14;

const styles = StyleSheet.create({
  row: { height: 15, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
  fold: {
    paddingHorizontal: 5,
    borderRadius: 7,
    backgroundColor: theme.palette.background.opposite.strong,
  },
});
