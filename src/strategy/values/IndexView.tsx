import { Pressable, StyleSheet } from 'react-native';
import { PlatformView, Typography, theme } from '@/components/MD';
import { verticalGradient } from '@/players/table/cells/verticalGradient';

interface IndexViewProps {
  title: string;
  /** 1 to 5; 0 is not set. */
  value?: number;
  onClick: () => void;
}

const { palette } = theme;
const low = verticalGradient('#FF7557', '#DD3C3C');
const middle = verticalGradient(palette.warning.main, palette.warning.gradient);
const high = verticalGradient('#9FBE47', '#18A75C');
/** By value. */
const fills = [undefined, low, low, middle, high, high];

/** A player's index as a row of bars. */
export function IndexView({ title, value = 0, onClick }: IndexViewProps) {
  const bars = Array.from({ length: value }, (_, place) => place);
  return (
    <Pressable role="button" aria-label={`${title} ${value || '-'}`} onPress={onClick} style={styles.tile}>
      <PlatformView style={[styles.box, value > 0 && styles.scale]}>
        {bars.length > 0 ? (
          bars.map((place) => <PlatformView key={place} style={[styles.bar, fills[value]]} />)
        ) : (
          <Typography variant="h7">-</Typography>
        )}
      </PlatformView>
      <TileTitle>{title}</TileTitle>
    </Pressable>
  );
}

/** A figure that cannot be edited, beside the indices. */
export function FigureTile({ title, value }: { title: string; value?: number | null }) {
  return (
    <PlatformView style={styles.tile}>
      <PlatformView style={styles.box}>
        <Typography variant="h7">{value?.toFixed(2) ?? '-'}</Typography>
      </PlatformView>
      <TileTitle>{title}</TileTitle>
    </PlatformView>
  );
}

function TileTitle({ children }: { children: string }) {
  return (
    <Typography fontSize={11} weight={600} color="textSecondary" align="center" numberOfLines={1}>
      {children}
    </Typography>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, height: 53, alignItems: 'center', gap: 6 },
  box: {
    width: 53,
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
    borderRadius: 4,
    backgroundColor: palette.background.secondary,
  },
  /** With five bars it is full. */
  scale: { justifyContent: 'flex-start', paddingHorizontal: 2 },
  bar: { width: 9, height: 20, borderRadius: 2 },
});
