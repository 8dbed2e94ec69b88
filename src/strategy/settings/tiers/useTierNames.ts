import { useState } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { saveStrategy } from '../../strategies/saveStrategy';
import type { CustomTiers } from '../../strategies/tiers';
import { completeNames, withNewTier, withoutTier } from './tierNames';

/** The tier names being edited. What is typed is saved at once, a new tier with the next change or at the end. */
export function useTierNames({ strategy_id, custom_fasce }: Strategy) {
  const [edited, setEdited] = useState<CustomTiers>();
  const names = edited ?? custom_fasce ?? {};
  const edit = (change: (names: CustomTiers) => CustomTiers) =>
    setEdited((current) => change(current ?? names));
  const [leaving, setLeaving] = useState<number>();

  function save(changed: CustomTiers) {
    saveStrategy({ strategy_id, custom_fasce: completeNames(changed) });
  }

  return {
    names,
    /** The tier that the server is asked to remove. */
    leaving,
    rename(fascia: number, name: string) {
      const renamed = { ...names, [fascia]: { name } };
      setEdited(renamed);
      save(renamed);
    },
    complete: () => edit(completeNames),
    add: () => edit(withNewTier),
    async remove(fascia: number) {
      setLeaving(fascia);
      try {
        await removeTier(strategy_id, fascia);
        edit((current) => withoutTier(current, fascia));
      } catch {
        store.dispatch(setShowSnackbar({ message: translation.t('action_failed_text') }));
      }
      setLeaving(undefined);
    },
    saveAll: () => save(names),
  };
}

/** Its players lose it too, so the name goes only once the server has agreed. */
async function removeTier(strategy_id: string, fascia: number) {
  const request = generalApi.endpoints.deleteFascia.initiate({ strategy_id, fascia }, { track: false });
  await store.dispatch(request).unwrap();
  const { strategy } = store.getState().strategy;
  if (strategy?.strategy_id !== strategy_id) return;
  saveStrategy({ strategy_id, custom_fasce: withoutTier(strategy.custom_fasce ?? {}, fascia) });
}
