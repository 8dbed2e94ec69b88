import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { generalApi } from '@/api/main/generalApi';
import type { PublicStrategy } from '@/api/main/strategies';
import { translation } from '@/i18n';
import { crashReporter } from '@/platform/crashReporter';
import { uuid } from '@/platform/uuid';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { addStrategy, defaultBudget } from '../strategies/strategyActions';
import type { NewStrategy } from './NewStrategy';

const everyPart = { fasce: true, note: true, prezzi: true, indici: true, budget: true };

interface Creation {
  /** The person came for a creator's strategy, whether or not one was chosen. */
  importFromCreator: boolean;
  onCreated: (strategy: Strategy) => void;
}

/** Creates one strategy at most, however often it is tried: they all have the same id. */
export function useCreateStrategy({ importFromCreator, onCreated }: Creation) {
  const navigation = useNavigation();
  const [strategy_id] = useState(uuid);
  const [busy, setBusy] = useState(false);

  async function create(plan: NewStrategy, source?: PublicStrategy) {
    setBusy(true);
    try {
      const created = await (source ? cloneOf(source, strategy_id, plan) : emptyStrategy(strategy_id, plan));
      trackEvent(mixpanel_events.nuova_strategia_creata, {
        crediti: plan.credits,
        cloned: created.cloned,
        clonedFromYoutuber: importFromCreator,
        creator: source?.app_user.username,
      });
      // Whoever has left meanwhile is busy with something else, and finds it in the list.
      if (!navigation.isFocused()) return;
      selectStrategy(created);
      onCreated(created);
    } catch (error) {
      crashReporter.report('A strategy could not be created', error);
      store.dispatch(setShowSnackbar({ message: translation.t('action_failed_text'), failed: true }));
    } finally {
      setBusy(false);
    }
  }
  return { create, busy };
}

function cloneOf(source: PublicStrategy, strategy_id: string, { strategy_name, credits }: NewStrategy) {
  return addStrategy({
    strategy_id,
    strategy_name,
    credits,
    cloned: source.strategy_id,
    budget: source.budget,
    youtuber_clone: true,
    clone_parts: everyPart,
  });
}

async function emptyStrategy(strategy_id: string, plan: NewStrategy) {
  const created = await addStrategy({ ...plan, strategy_id, budget: defaultBudget });
  const { updatePlayerOverride } = generalApi.endpoints;
  store.dispatch(updatePlayerOverride.initiate({ overrides: [] }, { track: false }));
  return created;
}
