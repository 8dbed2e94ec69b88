import { Pressable, StyleSheet } from 'react-native';
import { fillUnder, PlatformView, Typography, theme } from '@/components/MD';
import { tierNameSize } from '../tierNameSize';
import { type CustomTiers, getFasciaColor, getFasciaName } from '../tiers';
import { tiersOf } from './tiersOf';

const { palette, typography } = theme;

/** In px. */
const WIDTH = 84;
const PADDING = 4;
const NAME_WIDTH = WIDTH - 2 * PADDING;

interface TierChipsProps {
  customFasce?: CustomTiers | null;
  chosen?: number;
  onChoose: (tier: number) => void;
}

export function TierChips({ customFasce, chosen, onChoose }: TierChipsProps) {
  return (
    <PlatformView role="radiogroup" style={styles.chips}>
      {[...tiersOf(customFasce), 0].map((tier) => {
        const isChosen = tier === chosen;
        const name = getFasciaName(tier, true, undefined, customFasce) ?? '';
        const fill = fillUnder(palette.text.primary, palette[getFasciaColor(tier)].main);
        return (
          <Pressable
            key={tier}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(tier)}
            style={[styles.chip, isChosen && { backgroundColor: fill }]}
          >
            <Typography
              fontSize={tierNameSize(name, NAME_WIDTH, typography.size.sm)}
              weight={600}
              align="center"
              maxLines={2}
            >
              {name}
            </Typography>
          </Pressable>
        );
      })}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: {
    width: WIDTH,
    height: 50,
    padding: PADDING,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.background.secondary,
  },
});
