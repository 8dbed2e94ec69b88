/*
 * Draws the filter controls it is handed and keeps no state itself: a slider for a range, a
 * sideways scrolling row of toggle buttons for a choice. What is chosen comes in with the control
 * and a change goes out through its `onChange`, so a press shows as chosen once the parent renders
 * again with renewed controls.
 */
import { StyleSheet } from 'react-native';
import { Icon, Slider, ToggleButton, ToggleButtonGroup, Typography, View } from '@/components/MD';
import { GestureScrollView } from '@/platform/scrollers';
import type { FilterControl, ToggleControl } from './getFilters2';

const LOGO_SIZE = 30;

/** One row for each filter. */
export function GeneralFilters({ filters }: { filters: readonly FilterControl[] }) {
  return (
    <View spacing={1}>
      {filters.map((filter) =>
        filter.type === 'slider' ? (
          <View key={filter.id} px={2}>
            <Slider
              title={filter.label}
              min={filter.min}
              max={filter.max}
              value={filter.chosen}
              onChangeCommitted={filter.onChange}
            />
          </View>
        ) : (
          <GestureScrollView
            key={filter.id}
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.row}
          >
            <SingleFilterButton filter={filter} />
          </GestureScrollView>
        ),
      )}
    </View>
  );
}

/**
 * `chosen` is one string or a list, and `[chosen].flat()` turns both into a list, so that whole
 * values are compared: `includes` on a bare string would also match a part of it. Values serve as
 * keys, so they must differ within a filter. The first toggle is the choice for all, whose value
 * is a translated label; its `testID` is therefore the fixed `toggle-btn-all`.
 */
function SingleFilterButton({ filter: { chosen, exclusive, toggles, onChange } }: { filter: ToggleControl }) {
  return (
    <ToggleButtonGroup value={chosen} exclusive={exclusive} onChange={onChange} p={0}>
      {toggles.map(({ value, iconImage, iconName }, index) => (
        <ToggleButton
          key={value}
          value={value}
          centerCenter
          minWidth={50}
          px={1}
          testID={`toggle-btn-${index === 0 ? 'all' : value}`}
        >
          {iconImage ? (
            <View accessible role="img" aria-label={iconName} alignItems="center">
              <Icon src={iconImage} fontSize={LOGO_SIZE} resizeMode="contain" />
              <Typography variant="h8" color={[chosen].flat().includes(value) ? 'black' : 'light'}>
                {value}
              </Typography>
            </View>
          ) : (
            <Typography noWrap align="center" color={[chosen].flat().includes(value) ? 'black' : 'light'}>
              {value}
            </Typography>
          )}
        </ToggleButton>
      ))}
    </ToggleButtonGroup>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 8 } });
