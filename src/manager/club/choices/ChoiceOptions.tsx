/*
 * Turns a choice into cards, one centred card for a reward or a scrolling row for several options.
 * An option is known by its index throughout: the card reports it on a press, and the parent hands
 * it back as `selected`.
 */
import { StyleSheet } from 'react-native';
import type { BRVChoice } from '@/api/game/challenges';
import { assets } from '@/assets';
import { PlatformView } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import { ManagerialChoiceObject } from './ManagerialChoiceObject';

interface ChoiceOptionsProps {
  choice: BRVChoice;
  /**
   * Undefined when nothing is selected; 0 is the first option, so test it against undefined.
   */
  selected?: number;
  /** Without it nothing can be chosen any more. */
  onSelect?: (index: number) => void;
}

/** What there is to choose from, side by side; a reward stands alone. */
export function ChoiceOptions({ choice: { choice_data }, selected, onSelect }: ChoiceOptionsProps) {
  const { type, img, choices = [] } = choice_data;
  // Without `onSelect` the card gets no handler at all, rather than one that does nothing.
  const press = (index: number) => onSelect && (() => onSelect(index));
  // A reward whose list is empty leaves this undefined; it then passes both tests on the type and
  // shows nothing.
  const [reward] = choices;
  if (type === 'reward' && reward) {
    return (
      <PlatformView style={[styles.row, styles.alone]}>
        <ManagerialChoiceObject
          title={reward.title}
          description={reward.description}
          descriptionValues={{ value: reward.category_bonus_value }}
          image={assets.icons.colored.pack}
          imageSize={250}
          index={0}
          total={1}
          selected={selected}
          onClick={press(0)}
        />
      </PlatformView>
    );
  }
  if (type !== 'choice') return null;
  // An option without a picture of its own takes that of the whole choice.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {choices.map((option, index) => (
        <ManagerialChoiceObject
          // biome-ignore lint/suspicious/noArrayIndexKey: the game knows an option by its place
          key={index}
          title={option.title}
          description={option.description}
          descriptionValues={{ value: option.category_bonus_value }}
          level={option.type === 'RANDOM_FACILITY_UPGRADE' ? '+1 Lvl' : undefined}
          image={option.img ?? img}
          ranking={option.category_level}
          maxRanking={option.category_level_max}
          price={option.price}
          imageSize={300}
          index={index}
          total={choices.length}
          selected={selected}
          onClick={press(index)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * Growing lets a few cards stand centred, while more of them widen the row and scroll.
 */
const styles = StyleSheet.create({
  /** A chosen card grows beyond its place. */
  row: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 48 },
  alone: { alignItems: 'center' },
});
