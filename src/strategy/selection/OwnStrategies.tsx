import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { type GlyphName, Icon, NameLine, PlatformView, rgba, SummaryViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { choiceKeys } from '@/platform/choiceKeys';
import { ScrollView } from '@/platform/scrollers';
import type { Strategy } from '@/store/records/strategies';

interface OwnStrategiesProps {
  strategies: readonly Strategy[];
  /** A `strategy_id`. */
  selected?: string;
  onSelect: (strategy_id: string) => void;
  /** Absent where nothing is archived. */
  onOpenArchive?: () => void;
}

export function OwnStrategies({ strategies, selected, onSelect, onOpenArchive }: OwnStrategiesProps) {
  return (
    <PlatformView>
      <SummaryViewHeader
        title={translation.t('select_strategy_title')}
        icon={assets.icons.light.strategy}
        iconType="image"
        size="large"
        capitalizeSummaryText
        borderBottom="none"
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        <PlatformView role="radiogroup" style={styles.tiles} {...choiceKeys}>
          {strategies.map(({ strategy_id, strategy_name }) => {
            const isSelected = strategy_id === selected;
            return (
              <Pressable
                key={strategy_id}
                role="radio"
                aria-checked={isSelected}
                onPress={() => onSelect(strategy_id)}
                style={[styles.tile, isSelected && styles.selected]}
              >
                <TileContent icon="edit_note" label={strategy_name} />
              </Pressable>
            );
          })}
        </PlatformView>
        {onOpenArchive ? (
          <Pressable
            role="button"
            onPress={onOpenArchive}
            style={styles.tile}
            testID="select-strategy-archive"
          >
            <TileContent icon="archive" label={translation.t('archived_label')} />
          </Pressable>
        ) : null}
      </ScrollView>
    </PlatformView>
  );
}

function TileContent({ icon, label }: { icon: GlyphName; label: string }) {
  return (
    <>
      <PlatformView style={styles.badge}>
        <Icon name={icon} fontSize="large" />
      </PlatformView>
      <NameLine fontSize={10} align="center" fullWidth>
        {label}
      </NameLine>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: 85, gap: 4, paddingTop: 8 },
  tiles: { flexDirection: 'row', gap: 4 },
  tile: {
    width: 64,
    minHeight: 85,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 12,
  },
  selected: { backgroundColor: rgba('white', 0.28) },
  badge: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rgba('white', 0.12),
  },
});
