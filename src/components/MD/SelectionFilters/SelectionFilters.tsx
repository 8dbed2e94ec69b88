import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { ScrollView } from '@/platform/scrollers';
import { Slider } from '../Slider/Slider';
import { View } from '../View/View';
import type { FilterDescriptor, SliderFilter } from './FilterDescriptor';
import { SelectionFilter } from './SelectionFilter';

interface SelectionFiltersProps {
  filters: readonly FilterDescriptor[];
  /** By the filters' ids: a list of values, one value, or a number. */
  selected?: object;
  /** Whether toggles go on in a new line; otherwise each row scrolls sideways. */
  wrap?: boolean;
}

/** Groups of toggles and sliders, drawn from their descriptions. */
export function SelectionFilters({ filters, selected = {}, wrap = true }: SelectionFiltersProps) {
  const selectionOf = (id: string) => (selected as Readonly<Record<string, unknown>>)[id];
  return (
    <View spacing={1.5} fullWidth>
      {filters.map((filter) => {
        if (filter.type === 'slider') {
          return <FilterSlider key={filter.id} filter={filter} value={Number(selectionOf(filter.id))} />;
        }
        const { id, toggles, exclusive, badges } = filter;
        const group = (
          <SelectionFilter
            key={id}
            selected={selectionOf(id) as string | readonly string[] | undefined}
            toggles={toggles}
            exclusive={exclusive}
            badges={badges}
            // What the group reports is of the kind that `exclusive` asks for.
            onChange={filter.onChange as (event: unknown, chosen: unknown) => void}
            wrap={wrap}
          />
        );
        if (wrap) return group;
        return (
          <ScrollView key={id} horizontal showsHorizontalScrollIndicator={false} style={styles.row}>
            {group}
          </ScrollView>
        );
      })}
    </View>
  );
}

/** Shows where it is dragged to by itself, and reports where it is let go. */
function FilterSlider({ filter, value }: { filter: SliderFilter; value: number }) {
  const shown = value || filter.default;
  if (shown === undefined) return null;
  return (
    <Slider
      title={filter.label}
      icon={assets.icons.light.field}
      value={shown}
      min={filter.min}
      max={filter.max}
      step={filter.step}
      onChangeCommitted={filter.onChange}
      testID={filter.testID}
    />
  );
}

const styles = StyleSheet.create({ row: { maxHeight: 50, flexGrow: 0 } });
