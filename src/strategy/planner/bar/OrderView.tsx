import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Chip, PlatformView, ToggleButton, ToggleButtonGroup, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import type { SortKey } from '@/store/slices/persisted';
import type { SortField } from './sortFields';

interface OrderViewProps {
  label: string;
  collection: readonly SortField[];
  level: SortKey;
  onFieldPress: (id: string) => void;
  onDirectionChange: (direction: SortKey['direction']) => void;
}

/** One level of the order: by what, and which way. */
export function OrderView({ label, collection, level, onFieldPress, onDirectionChange }: OrderViewProps) {
  const row = useRef<ScrollView>(null);
  const [firstId] = useState(level.id);
  return (
    <PlatformView role="group" aria-label={label} style={styles.level}>
      <PlatformView style={styles.heading}>
        <Typography variant="h7">{label}</Typography>
        <ToggleButtonGroup
          exclusive
          value={level.direction}
          onChange={(_, picked) => onDirectionChange(picked)}
        >
          <ToggleButton value="desc">
            <DirectionText isSelected={level.direction === 'desc'}>
              {translation.t('descending_filter_btn')}
            </DirectionText>
          </ToggleButton>
          <ToggleButton value="asc">
            <DirectionText isSelected={level.direction === 'asc'}>
              {translation.t('ascending_filter_btn')}
            </DirectionText>
          </ToggleButton>
        </ToggleButtonGroup>
      </PlatformView>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.fields}
      >
        {collection.map(({ id, label: name }) => (
          <PlatformView
            key={id}
            onLayout={
              id === firstId
                ? ({ nativeEvent }) =>
                    row.current?.scrollTo({ x: nativeEvent.layout.x - 80, animated: false })
                : undefined
            }
          >
            <Chip
              height={30}
              fontSize={12}
              label={name}
              isSelected={id === level.id}
              onClick={() => onFieldPress(id)}
            />
          </PlatformView>
        ))}
      </ScrollView>
    </PlatformView>
  );
}

function DirectionText({ isSelected, children }: { isSelected: boolean; children: string }) {
  return (
    <Typography variant="h8" oppositeColor={isSelected}>
      {children}
    </Typography>
  );
}

const styles = StyleSheet.create({
  level: { gap: 10, paddingVertical: 10 },
  heading: { alignItems: 'flex-start', gap: 8, paddingHorizontal: 8 },
  fields: { gap: 8, paddingHorizontal: 8 },
});
