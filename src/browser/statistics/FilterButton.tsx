import { memo } from 'react';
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
    <View
      clickable
      role="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={`${element.name}, ${categoriesMap()[category]}`}
      onClick={() => handleClick(category, element.id)}
      testID={`${element.id}-stat`}
      alignItems="center"
      justify="space-between"
      overflowHidden
      p={0.75}
      borderRadius={theme.borders.borderRadius.md}
      borderWidth={2}
      borderColor={theme.palette.inputBorderColor}
      backgroundColor={isSelected ? 'info' : 'tertiary'}
      gradient={isSelected ? 'info' : undefined}
      style={{ width: TILE_WIDTH, height: 100 }}
    >
      <View px={1} borderRadius={100} backgroundColor={isSelected ? alpha('black', 0.4) : pillColors[index]}>
        <Typography variant="caption" color={theme.palette.text.strong}>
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
  );
}, compare);

/** In px. */
export const TILE_WIDTH = 110;

const pillColors: readonly ColorName[] = ['wisdom', 'secondary', 'error', 'success', 'warning'];
