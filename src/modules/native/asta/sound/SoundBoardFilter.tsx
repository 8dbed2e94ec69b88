/*
 * Lets a person narrow the clips by category and offers the most sent ones below. The selection is
 * owned by the parent, which filters the list with it.
 */
import { Chip, View } from '@/components/MD';
import { translation } from '@/i18n';
import { soundFilterOptions } from '@/modules/shared/asta/voices/soundFilterOptions';
import { MostPopularSounds, type MostPopularSoundsProps } from './MostPopularSounds';

interface SoundBoardFilterProps extends MostPopularSoundsProps {
  selected: string;
  onSelect: (filter: string) => void;
}

/**
 * Everything but the selection is passed on, so the popular row gets the same disabled and onSend
 * as the chips in the list.
 */
export function SoundBoardFilter({ selected, onSelect, ...popular }: SoundBoardFilterProps) {
  return (
    <>
      <View direction="row" wrap spacing={1}>
        {soundFilterOptions.map(({ id, label }) => (
          <Chip
            key={id}
            height={30}
            label={translation.t(label)}
            isSelected={id === selected}
            onClick={() => onSelect(id)}
          />
        ))}
      </View>
      <MostPopularSounds {...popular} />
    </>
  );
}
