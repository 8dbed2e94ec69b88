import { useState } from 'react';
import { useGetPublicStrategies } from '@/api/main/hooks';
import type { Strategy } from '@/store/records/strategies';
import { carryOut } from '../dialogs/carryOut';
import type { SettingsElement } from '../settings/settingsElement';
import { copyEntry, ownEntries } from '../settings/strategyEntries';

/** The settings list of one strategy. Somebody else's can only be copied. */
export function useStrategySettings(ownStrategies: readonly Strategy[] = []) {
  const [edited, setEdited] = useState<Strategy | null>(null);
  const [publicStrategies] = useGetPublicStrategies();
  const close = () => setEdited(null);

  const open: SettingsElement | null = edited && {
    elementType: 'strategy',
    element: edited,
    ownerId: edited.strategy_id,
    async handleActionClick(request) {
      await carryOut(request, edited, publicStrategies);
      // Another strategy's settings may be open by now.
      setEdited((current) => (current === edited ? null : current));
    },
  };
  const isOwn = ownStrategies.some(({ strategy_id }) => strategy_id === edited?.strategy_id);
  return {
    edit: setEdited,
    list: { open, onCloseModal: close, settingsList: isOwn ? ownEntries : [copyEntry] },
  };
}
