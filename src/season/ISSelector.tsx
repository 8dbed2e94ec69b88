/*
 * Offers the deployability indices as chips and stores a choice twice: its id in the persisted
 * slice and the whole option in the season slice, from which the selected chip is read.
 */
import { translation } from '@/i18n';
import { ChoiceChips } from '@/players/chips/ChoiceChips';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setData } from '@/store/slices/persisted';
import { setSelectedIS } from '@/store/slices/season';
import { useIndexOptions } from './data/useIndexOptions';

interface ISSelectorProps {
  /** Called shortly before the season's pages follow another index. */
  onChange?: () => void;
  /**
   * If false, the chips get false as their title instead of a text.
   */
  showLabel?: boolean;
}

/** Whose deployability index the season's pages follow. Nothing where there is no choice. */
export function ISSelector({ onChange, showLabel = true }: ISSelectorProps) {
  const dispatch = useAppDispatch();
  const offered = useIndexOptions();
  const selected = useAppSelector(({ season }) => season.selectedIS);
  // Comes after the hooks, which have to run in the same order at each render, however many
  // options there are.
  if (offered.length < 2) return null;
  return (
    <ChoiceChips
      row="index"
      title={showLabel && translation.t('select_lineup_indices_label')}
      offered={offered}
      idOption="id"
      labelOption="image"
      nameOption="name"
      selected={selected}
      clear={() => onChange?.()}
      choose={(option) => {
        dispatch(setData({ key: 'creatorIs', data: option.id }));
        dispatch(setSelectedIS(option));
      }}
      type="image"
      testID="index"
    />
  );
}
