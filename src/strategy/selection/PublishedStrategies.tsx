import { format } from 'date-fns/format';
import { Pressable, StyleSheet } from 'react-native';
import { Checkbox, NameLine, PlatformView, rgba, SummaryViewHeader, Typography } from '@/components/MD';
import { choiceKeys } from '@/platform/choiceKeys';
import { ScrollView } from '@/platform/scrollers';
import type { Expert } from '@/store/records/creators';
import type { Strategy } from '@/store/records/strategies';

interface PublishedStrategiesProps {
  creator?: Expert;
  strategies?: readonly Strategy[];
  /** A `strategy_id`. */
  selected?: string;
  onSelect: (strategy_id: string) => void;
}

/** What one creator has published. */
export function PublishedStrategies({ creator, strategies, selected, onSelect }: PublishedStrategiesProps) {
  if (!creator || !strategies) return null;
  return (
    <PlatformView>
      <SummaryViewHeader
        title={`Strategie di ${creator.name}`}
        size="large"
        capitalizeSummaryText
        borderBottom="none"
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <PlatformView role="radiogroup" style={styles.cards} {...choiceKeys}>
          {strategies.map(({ strategy_id, strategy_name, updated_at }) => {
            const isSelected = strategy_id === selected;
            return (
              <Pressable
                key={strategy_id}
                role="radio"
                aria-checked={isSelected}
                onPress={() => onSelect(strategy_id)}
                style={styles.card}
              >
                <Checkbox checked={isSelected} />
                <PlatformView style={styles.texts}>
                  <NameLine variant="h7">{strategy_name}</NameLine>
                  {updated_at ? (
                    <Typography fontSize={10} color="textSecondary" noWrap>
                      {`ultimo aggiornamento ${format(updated_at, 'dd/MM/yyyy')}`}
                    </Typography>
                  ) : null}
                </PlatformView>
              </Pressable>
            );
          })}
        </PlatformView>
      </ScrollView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 8, paddingTop: 8 },
  card: {
    width: 220,
    height: 60,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 12,
    backgroundColor: rgba('white', 0.12),
  },
  texts: { flex: 1 },
});
