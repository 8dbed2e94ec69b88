import { Pressable, StyleSheet } from 'react-native';
import { fillUnder, PlatformView, Typography, theme } from '@/components/MD';
import { type CustomTiers, getFasciaColor, getFasciaName } from '../tiers';
import { tiersOf } from './tiersOf';

const { palette } = theme;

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
        const fill = fillUnder(palette.text.primary, palette[getFasciaColor(tier)].main);
        return (
          <Pressable
            key={tier}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(tier)}
            style={[styles.chip, isChosen && { backgroundColor: fill }]}
          >
            <Typography fontSize="sm" weight={600} align="center" maxLines={2}>
              {getFasciaName(tier, true, undefined, customFasce)}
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
    width: 84,
    height: 50,
    padding: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.background.secondary,
  },
});
