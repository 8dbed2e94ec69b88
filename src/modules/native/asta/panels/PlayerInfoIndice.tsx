import { StyleSheet } from 'react-native';
import { Coin, type ColorName, mainColor, PlatformView, Typography, theme } from '@/components/MD';

interface PlayerInfoIndiceProps {
  title: string;
  /** In credits. */
  value?: number;
  color: ColorName;
  valueColor: ColorName;
  /** In px. */
  width: number;
}

/** A price in a pill over what it is. */
export function PlayerInfoIndice({ title, value, color, valueColor, width }: PlayerInfoIndiceProps) {
  return (
    <PlatformView style={[styles.column, { width }]} accessible aria-label={`${title} ${value || '-'}`}>
      <PlatformView style={[styles.pill, { backgroundColor: mainColor(theme.palette, color) }]}>
        <Coin size={15} />
        <Typography variant="h7" weight={900} color={valueColor}>
          {value || '-'}
        </Typography>
      </PlatformView>
      <Typography variant="body3" weight={600} color="textSecondary" noWrap>
        {title}
      </Typography>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'flex-end', gap: 2 },
  pill: {
    width: '100%',
    height: 30,
    borderRadius: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    boxShadow: theme.boxShadows.inset,
  },
});
