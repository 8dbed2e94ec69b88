/*
 * Draws the bottom strip of a card with a price: the role's label on the left, the price on the
 * right.
 */
import { StyleSheet } from 'react-native';
import { fillUnder, PlatformView, PriceView, type PriceViewProps, Typography, theme } from '@/components/MD';
import type { ClassicRole } from '@/store/records/players';

interface PriceStripProps {
  /** The role that colours the strip. */
  role?: ClassicRole;
  /** The one that is written. */
  label?: string;
  /**
   * Handed on as it is, even when null or missing.
   */
  price?: number | null;
  color?: PriceViewProps['color'];
}

export function PriceStrip({ role, label, price, color }: PriceStripProps) {
  // Without a role the strip gets no ground of its own. With one, `fillUnder` derives the fill
  // from the text colour and the role's colour.
  const ground = role && theme.specific.roles[role];
  return (
    <PlatformView
      style={[styles.strip, ground && { backgroundColor: fillUnder(theme.palette.text.primary, ground) }]}
    >
      <Typography variant="h8">{label}</Typography>
      <PriceView price={price} size={10} variant="h8" color={color} />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 18,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
});
