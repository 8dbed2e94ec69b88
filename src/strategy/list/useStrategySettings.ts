import { useState } from 'react';
import { useGetPublicStrategies } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';
import type { Strategy } from '@/store/records/strategies';
import { carryOut } from '../dialogs/carryOut';
import { isOwnStrategy } from '../editOwnStrategy';
import type { SettingsElement } from '../settings/settingsElement';
import { copyEntry, ownEntries } from '../settings/strategyEntries';

/** The settings list of one strategy. Somebody else's can only be copied. */
export function useStrategySettings() {
  const [edited, setEdited] = useState<Strategy | null>(null);
  const isOwn = useAppSelector((state) => isOwnStrategy(state, edited));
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
  return {
    edit: setEdited,
    list: { open, onCloseModal: close, settingsList: isOwn ? ownEntries : [copyEntry] },
  };
}
