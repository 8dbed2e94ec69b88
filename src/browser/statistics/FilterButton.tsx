/*
 * Draws a statistic as a tile with its category in a pill, its icon and its name. The tile holds
 * no state: a press reports category and id to the parent, and the new isSelected that comes back
 * changes its look. Wrapped in memo, it is drawn again only when `compare` finds its props
 * different.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { alpha, type ColorName, compare, Typography, theme, View } from '@/components/MD';
import type { StatisticCategory, StatisticEntry } from '@/players/catalogue/advancedStats';
import { categoriesMap } from '@/players/catalogue/categoriesMap';
import { StatsIcon } from './StatsIcon';

interface FilterButtonProps {
  element: StatisticEntry;
  category: StatisticCategory;
  /** The place of the category in the catalogue. */
  index: number;
  isSelected: boolean;
  /**
   * Gets the category and the id as arguments, so that one function can serve all the tiles.
   */
  handleClick: (category: StatisticCategory, id: string) => void;
}

/** One of some sixty tiles, of which a press changes one. */
export const FilterButton = memo(function FilterButton({
  element,
  category,
  index,
  isSelected,
  handleClick,
}: FilterButtonProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={`${element.name}, ${categoriesMap()[category]}`}
      onPress={() => handleClick(category, element.id)}
      testID={`${element.id}-stat`}
      style={styles.tile}
    >
      <View
        flex1
        alignItems="center"
        justify="space-between"
        p={0.75}
        backgroundColor={isSelected ? 'info' : palette.background.tertiary}
        gradient={isSelected ? 'info' : undefined}
      >
        <View
          px={1}
          borderRadius={100}
          backgroundColor={isSelected ? alpha('black', 0.4) : pillColors[index]}
        >
          <Typography variant="caption" color={palette.text.strong}>
            {categoriesMap()[category]}
          </Typography>
        </View>
        <View centerCenter minHeight={30}>
          <StatsIcon item={element} />
        </View>
        <Typography fontSize="sm" align="center" maxLines={2}>
          {element.name}
        </Typography>
      </View>
    </Pressable>
  );
}, compare);

/**
 * The component reads these constants only when it is drawn, after the module has run. `styles`
 * needs them at once and therefore has to stay below.
 */
const { palette, borders } = theme;

/**
 * Picked by the place of the category, so the order matters. A sixth category would find no colour
 * here.
 */
const pillColors: readonly ColorName[] = ['wisdom', 'secondary', 'error', 'success', 'warning'];

/**
 * The fixed size keeps wrapped rows even, and the hidden overflow cuts the background off at the
 * rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    width: 110,
    height: 100,
    overflow: 'hidden',
    borderRadius: borders.borderRadius.md * 4,
    borderWidth: 2,
    borderColor: palette.inputBorderColor,
  },
});
