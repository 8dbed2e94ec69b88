/*
 * Edits a draft of the table's order and writes it to the store only on confirm or reset. The
 * draft starts from the saved order, is translated to the current season and rule set on each
 * render, and goes to one OrderView per level; presses there build a new draft from the translated
 * levels. The season comes from the store and is not part of the draft.
 */
import { useState } from 'react';
import { Dialog, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { SeasonSelection } from '@/players/loading/SeasonSelection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type SortKey, setTableFilterOrder } from '@/store/slices/persisted';
import { defaultOrders, inSeason } from '../list/orderRows';
import { OrderView } from './OrderView';
import { sortFields, tierField } from './sortFields';
import { levelsOf, pickDirection, pressField } from './sortLevels';

const titles: readonly TextKey[] = ['first_sorting_title', 'second_sorting_title', 'third_sorting_title'];

/** Sorts the table by up to three fields, and chooses whose statistics it shows. */
export function SortDialog({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const strategyType = useAppSelector(({ strategy }) => strategy.strategyType);
  const season = useAppSelector(chosenSeason);
  const savedOrder = useAppSelector(({ persisted }) => persisted.tableFilterOrder);
  // The initialiser runs once per mount, so a later change of the saved order does not overwrite
  // what is being picked.
  const [picked, setPicked] = useState(() => levelsOf(savedOrder));
  // Field ids carry the season, so the draft has to be translated before it is compared with
  // fields: a picked s_24_25_rigori_fatti becomes s_22_23_rigori_fatti once s_22_23 is chosen, and
  // still matches its entry.
  const levels = inSeason(picked, season, strategyType);
  const fields = sortFields(strategyType, season);

  // Confirm and reset both end here; plain dismissal calls onClose alone and drops the draft.
  // Confirm passes the levels through inSeason with 'classic', whatever rule set is open.
  function save(order: SortKey[]) {
    dispatch(setTableFilterOrder(order));
    onClose();
  }
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('choose_sorting_title')}
      actionClick={() => save(inSeason(levels, season, 'classic'))}
      closeButtonText="Reset"
      closeButtonColor="error"
      closeButtonVariant="contained"
      onSecondButtonClick={() => save(defaultOrders)}
      paddingContainer={0}
      testID="sort-dialog"
    >
      <View divider>
        {levels.map((level, place) => (
          <OrderView
            key={titles[place]}
            label={translation.t(titles[place] ?? 'third_sorting_title')}
            collection={place === 0 ? [tierField(), ...fields] : fields}
            level={level}
            onFieldPress={(id) => setPicked(pressField(levels, place, id))}
            onDirectionChange={(direction) => setPicked(pickDirection(levels, place, direction))}
          />
        ))}
        <View direction="row" alignItems="center" justify="space-between" px={1} py={1.5}>
          <Typography variant="h7">{translation.t('statistics_year_label')}</Typography>
          <SeasonSelection />
        </View>
      </View>
    </Dialog>
  );
}
