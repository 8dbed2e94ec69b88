import { useState } from 'react';
import { useGetPublicStrategies } from '@/api/main/hooks';
import { translation } from '@/i18n';
import { uuid } from '@/platform/uuid';
import type { Strategy } from '@/store/records/strategies';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import type { ActionRequest } from '../dialogs/elementAction';
import type { SettingsElement, SettingsEntry } from '../settings/settingsElement';
import { createOneNewStrategy, deleteOneStrategy, updateOneStrategy } from '../strategies/strategyActions';

const copyEntry: SettingsEntry = {
  value: translation.t('clone_strategy_label'),
  id: 'copy',
  testID: 'copy-strategy',
};
const ownEntries: readonly SettingsEntry[] = [
  copyEntry,
  { value: 'Modifica Nome Strategia', id: 'update', testID: 'rename-strategy' },
  { value: 'Modifica Crediti', id: 'update_credits', testID: 'change-credits' },
  { value: translation.t('delete_strategy_label'), id: 'delete', testID: 'delete-strategy' },
];

/** The settings list of one strategy. Somebody else's can only be copied. */
export function useStrategySettings(ownStrategies: readonly Strategy[] = []) {
  const [edited, setEdited] = useState<Strategy | null>(null);
  const [publicStrategies] = useGetPublicStrategies();
  const close = () => setEdited(null);

  async function act(strategy: Strategy, request: ActionRequest) {
    const { strategy_id, strategy_type } = strategy;
    if (request.type === 'delete') {
      await deleteOneStrategy(strategy_id);
      if (store.getState().strategy.strategy?.strategy_id === strategy_id) store.dispatch(setStrategy(null));
    } else if (request.type === 'copy') {
      const { name: strategy_name, credits } = request;
      const copy = { strategy_id: uuid(), strategy_name, strategy_type, credits };
      await createOneNewStrategy(copy, strategy, publicStrategies);
    } else {
      // The screens show it at once, and take it back if it is refused.
      updateOneStrategy(strategy, request.name, request.credits);
    }
    close();
  }

  const open: SettingsElement | null = edited && {
    elementType: 'strategy',
    element: edited,
    ownerId: edited.strategy_id,
    handleActionClick: (request) => act(edited, request),
  };
  const isOwn = ownStrategies.some(({ strategy_id }) => strategy_id === edited?.strategy_id);
  return {
    edit: setEdited,
    list: { open, onCloseModal: close, settingsList: isOwn ? ownEntries : [copyEntry] },
  };
}
