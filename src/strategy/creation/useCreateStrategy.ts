import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { generalApi } from '@/api/main/generalApi';
import type { PublicStrategy } from '@/api/main/strategies';
import { uuid } from '@/platform/uuid';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { store } from '@/store/store';
import { addStrategy, defaultBudget } from '../strategies/strategyActions';
import type { NewStrategy } from './NewStrategy';

const everyPart = { fasce: true, note: true, prezzi: true, indici: true, budget: true };

interface Creation {
  /** The person came for a creator's strategy, whether or not one was chosen. */
  importFromCreator: boolean;
  onCreated: (strategy: Strategy) => void;
}

/** What it returns creates one strategy at most, however often it is tried: they all have the same id. */
export function useCreateStrategy({ importFromCreator, onCreated }: Creation) {
  const navigation = useNavigation();
  const [strategy_id] = useState(uuid);

  return async (plan: NewStrategy, source?: PublicStrategy) => {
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
  };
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
