import { Pressable, StyleSheet } from 'react-native';
import { Icon, PlatformView, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';

interface PriceBoxesProps {
  price: number;
  /** Absent when he was bought in no such auction. */
  averagePrice?: number;
  onClick: () => void;
}

/** What the person wants to pay for a player, beside what others pay. In credits. */
export function PriceBoxes({ price, averagePrice, onClick }: PriceBoxesProps) {
  const ownLabel = translation.t('set_price_label');
  return (
    <PlatformView style={styles.row}>
      <PlatformView style={styles.column}>
        <Pressable
          role="button"
          aria-label={`${ownLabel} ${price}`}
          onPress={onClick}
          style={[styles.box, styles.own]}
        >
          <Amount amount={price} color={theme.palette.text.dark.primary} />
        </Pressable>
        <Caption>{ownLabel}</Caption>
      </PlatformView>
      <PlatformView style={styles.column}>
        <PlatformView style={styles.box}>
          <Amount amount={averagePrice} color={theme.palette.text.primary} />
        </PlatformView>
        <Caption>{translation.t('average_price_other_auctions')}</Caption>
      </PlatformView>
    </PlatformView>
  );
}

function Amount({ amount, color }: { amount?: number; color: string }) {
  return (
    <>
      {amount === undefined ? null : <Icon name="attach_money" fontSize="medium" color={color} />}
      <Typography variant="h4" color={color}>
        {amount ?? '-'}
      </Typography>
    </>
  );
}

function Caption({ children }: { children: string }) {
  return (
    <Typography fontSize="sm" color="textSecondary" align="center">
      {children}
    </Typography>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 4 },
  box: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.palette.background.secondary,
  },
  own: { backgroundColor: '#C1FF72' },
});
