import { useState } from 'react';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { useAction } from '@/components/MD';
import type { Strategy } from '@/store/records/strategies';
import { store } from '@/store/store';
import { isInTier } from '../../playerTier';
import { readEntries } from '../../savePlayerStrategy';
import { saveStrategy } from '../../strategies/saveStrategy';
import type { CustomTiers } from '../../tiers';
import { changedNames, nextTier, ownTierName } from './tierNames';

/** The tier names being edited. What is typed is saved at once, a new tier with the next change or at the end. */
export function useTierNames({ strategy_id, custom_fasce }: Strategy) {
  // Whatever is not edited follows the strategy: another phone may change it meanwhile.
  const [edited, setEdited] = useState<CustomTiers>({});
  const stored = custom_fasce ?? {};
  const names = { ...stored, ...edited };
  const [leaving, setLeaving] = useState<number>();
  const { run, failure } = useAction();

  function save(typed: CustomTiers) {
    const tiers = changedNames(typed, stored);
    if (Object.keys(tiers).length > 0) saveStrategy({ strategy_id, tiers });
  }

  return {
    names,
    /** The tier that the server is asked to remove. */
    leaving,
    /** Why it did not. */
    failure,
    rename(fascia: number, name: string) {
      const renamed = { ...edited, [fascia]: { name } };
      setEdited(renamed);
      save(renamed);
    },
    complete() {
      save(edited);
      setEdited({});
    },
    add() {
      const fascia = nextTier(names);
      setEdited({ ...edited, [fascia]: { name: ownTierName(fascia) } });
    },
    async remove(fascia: number) {
      setLeaving(fascia);
      const isRemoved = await run(() => removeTier(strategy_id, fascia));
      if (isRemoved) setEdited(({ [fascia]: _, ...others }) => others);
      setLeaving(undefined);
    },
    saveAll: () => save(edited),
  };
}

/** Its players lose it too, so the name goes only once the server has agreed. */
async function removeTier(strategy_id: string, fascia: number) {
  const request = generalApi.endpoints.deleteFascia.initiate({ strategy_id, fascia }, { track: false });
  await carriedOut(store.dispatch(request).unwrap(), async () => {
    const entries = await readEntries(strategy_id);
    return !entries.some((entry) => isInTier(entry, fascia));
  });
  saveStrategy({ strategy_id, tiers: { [fascia]: null } });
}
