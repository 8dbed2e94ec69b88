/*
 * Shows single chips in their looks and filters that select one item, several items or a picture.
 * The selections are kept as the list's own objects, not as ids, and the handlers compare them by
 * identity. The filter with several choices also shares two refs with this component, one for its
 * scroller and one for the chip positions.
 */
import { useRef, useState } from 'react';
import { assets } from '@/assets';
import { View } from '@/components/MD';
import { Chip } from '@/components/MD/Chip/Chip';
import { ChipsFilter } from '@/components/MD/ChipsFilter/ChipsFilter';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * The ids are s0 to s5. The key is not called id, so each filter over this list has to name it
 * through idOption; the creators below need no such prop.
 */
const strategies = [
  'Tutto attacco',
  'Modificatore',
  'Scommesse',
  'Asta di riparazione',
  'Prudente',
  'Lega del bar',
].map((label, index) => ({ strategy_id: `s${index}`, label }));
const creators = (['albaBranzino', 'brunoZollina', 'carlaQuintana'] as const).map((id) => ({
  id,
  label: assets.creators[id],
}));

export default function Chips() {
  // Shared by the filters of all three sizes, so a press in one moves the selection in the others.
  const [strategy, setStrategy] = useState(strategies[0]);
  // Starts with the second and third strategies, since slice leaves out its end index.
  const [several, setSeveral] = useState(strategies.slice(1, 3));
  const [creator, setCreator] = useState(creators[1]);
  const row = useRef<ScrollView>(null);
  // Horizontal offsets, read in the order of strategies.
  const places = useRef<number[]>([]);

  return (
    <ScrollView>
      <Example title="Chip">
        <View direction="row" spacing={1} wrap alignItems="center">
          <Chip label="Prezzo" />
          <Chip label="Prezzo" isSelected />
          <Chip label="Prezzo" disabled />
          <Chip label="Prezzo" fadedChip />
          <Chip label="Notizie" height={32} fontSize={12} icon="article" iconSize={16} badgeValue={25} />
          <Chip
            label="Notizie"
            height={32}
            fontSize={12}
            icon="article"
            iconSize={16}
            badgeValue={3}
            isSelected
          />
          <Chip label="Rossi M." height={32} fontSize={12} endIcon="close" iconSize={14} />
        </View>
      </Example>
      {(['small', 'medium', 'large'] as const).map((size) => (
        <Example key={size} title={`ChipsFilter, ${size}`}>
          <ChipsFilter
            px={0}
            size={size}
            idOption="strategy_id"
            list={strategies}
            selected={strategy}
            onChange={setStrategy}
          />
        </Example>
      ))}
      <Example title="several; one line that brings the pressed chip to the start">
        <ChipsFilter
          scrollable
          multiselect
          px={0}
          idOption="strategy_id"
          list={strategies}
          selected={several}
          customRef={row}
          elementRefs={places}
          onChange={(pressed) => {
            // The index is found by identity, so the pressed item must be the very object from
            // strategies; a copy would give -1 and no offset.
            row.current?.scrollTo({ x: places.current[strategies.indexOf(pressed)] });
            // A press removes an item that is selected and appends one that is not, so the array
            // keeps the order of pressing.
            setSeveral(
              several.includes(pressed) ? several.filter((item) => item !== pressed) : [...several, pressed],
            );
          }}
        />
      </Example>
      <Example title="pictures">
        <ChipsFilter px={0} type="image" list={creators} selected={creator} onChange={setCreator} />
      </Example>
    </ScrollView>
  );
}
