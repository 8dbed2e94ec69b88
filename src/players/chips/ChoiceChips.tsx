import { useState } from 'react';
import { ChipsFilter, type ChipsFilterProps, Typography, View } from '@/components/MD';
import { type ChipRow, chooseInTwoSteps } from './chooseInTwoSteps';

type DrawnBy = 'customRef' | 'elementRefs' | 'labelOption' | 'nameOption' | 'size' | 'testID' | 'type';

interface ChoiceChipsProps<Item extends object> extends Pick<ChipsFilterProps<Item>, DrawnBy> {
  row: ChipRow;
  /** Above the chips. */
  title?: string | false;
  offered: readonly Item[];
  idOption: keyof Item & string;
  /** What the app works with now. */
  selected?: Item | null;
  /** Drops what was computed from the old choice, shortly before `choose`. */
  clear: () => void;
  choose: (item: Item) => void;
}

/** One line of chips that changes what the whole page is about. */
export function ChoiceChips<Item extends object>({
  row,
  title,
  offered,
  idOption,
  selected,
  clear,
  choose,
  ...chips
}: ChoiceChipsProps<Item>) {
  const [tapped, setTapped] = useState<Item>();
  const marked = tapped ?? selected;

  function tap(item: Item) {
    if (item[idOption] === marked?.[idOption]) return;
    setTapped(item);
    chooseInTwoSteps(row, {
      clear,
      choose() {
        choose(item);
        setTapped(undefined);
      },
    });
  }
  return (
    <View spacing={1} py={1}>
      {title ? (
        <View px={2}>
          <Typography>{title}</Typography>
        </View>
      ) : null}
      <ChipsFilter
        scrollable
        list={offered}
        selected={marked}
        onChange={tap}
        idOption={idOption}
        {...chips}
      />
    </View>
  );
}
