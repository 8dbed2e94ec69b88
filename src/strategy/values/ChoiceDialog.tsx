import { useState } from 'react';
import { Dialog } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { CELL_TYPES } from '../planner/table/cellTypes';
import { getFasciaName } from '../strategies/tiers';
import { answerRequest, closeDialog } from './answerRequest';
import { tiersOf } from './tiersOf';

type ChoiceEditor = 'fascia' | 'indice' | 'role';

const titles: Record<ChoiceEditor, TextKey> = {
  fascia: 'modify_slot_label',
  indice: 'modify_index_label',
  role: 'choose_role_label',
};

const levels = [5, 4, 3, 2, 1].map((id) => ({ id, value: String(id) }));

export function ChoiceDialog({ editor }: { editor: ChoiceEditor }) {
  const data = useAppSelector(({ appGeneral }) => appGeneral.modalData);
  const custom_fasce = useAppSelector(({ strategy }) => strategy.strategy?.custom_fasce);
  const [isPicked, setIsPicked] = useState(false);

  function choices(): readonly unknown[] {
    if (editor === 'indice') return levels;
    if (editor === 'role') return (data && 'options' in data && data.options) || [];
    const tiers = tiersOf(custom_fasce).map((id) => ({
      id,
      value: getFasciaName(id, true, undefined, custom_fasce),
    }));
    return [...tiers, { id: 0, value: 'NESSUNA FASCIA' }];
  }
  function pick(value: unknown) {
    setIsPicked(true);
    answerRequest(CELL_TYPES.PICKER, { ...data, e: { target: { value } } });
  }
  return (
    <Dialog
      open
      noActions
      loading={isPicked}
      onClose={closeDialog}
      title={translation.t(titles[editor])}
      type="list"
      list={choices()}
      onListElementClicked={pick}
    />
  );
}
