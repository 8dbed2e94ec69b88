import { mixpanel_events, trackEvent } from '@/analytics';
import { carriedOut, made } from '@/api/carriedOut';
import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import type { PublicStrategy } from '@/api/main/strategies';
import appConfig from '@/config';
import type { RuleSet } from '@/store/records/players';
import type { Strategy } from '@/store/records/strategies';
import { type RootState, store } from '@/store/store';
import { deletedStrategies } from './deletedStrategies';
import { isStrategySaved } from './isStrategySaved';
import { readStrategy } from './readStrategy';

type NewStrategy = ArgumentOf<(typeof methodsMap)['addStrategy']>;

export const DEFAULT_CREDITS = 500;
export const defaultBudget = { P: 9, D: 11, C: 21, A: 59 };

/** What every new strategy has: it plans for the season whose auctions are still to come. */
const planned = () => ({ season: appConfig.nextSeason, last_update: new Date().toISOString() });

/** Rejects when there is no new strategy; else the list of strategies holds it at once. */
export async function addStrategy(fields: Omit<NewStrategy, 'season' | 'last_update'>): Promise<Strategy> {
  const { endpoints, util } = generalApi;
  if (fields.cloned && !(await isStrategySaved(fields.cloned)))
    throw new Error('Edits of the original are still to be saved');
  const request = endpoints.addStrategy.initiate({ ...fields, ...planned() }, { track: false });
  const strategy = await made(store.dispatch(request).unwrap(), () => readStrategy(fields.strategy_id));
  store.dispatch(
    util.updateQueryData('getStrategies', undefined, (strategies) => {
      if (!strategies.some(({ strategy_id }) => strategy_id === strategy.strategy_id))
        strategies.push(strategy);
    }),
  );
  return strategy;
}

interface StrategyPlan {
  strategy_id: string;
  strategy_name: string;
  strategy_type: RuleSet;
  credits: number;
}

/** Rejects when the strategy could not be created. */
export async function createOneNewStrategy(
  plan: StrategyPlan,
  copied?: Strategy,
  publicStrategies: readonly PublicStrategy[] = [],
): Promise<Strategy> {
  const marks = [copied?.strategy_id, copied?.cloned, copied?.clonedFromYoutuber];
  const source = publicStrategies.find(({ strategy_id }) => marks.includes(strategy_id));
  const clonedFromYoutuber = (source && (copied?.clonedFromYoutuber ?? copied?.cloned)) ?? null;
  const strategy = await addStrategy({
    ...plan,
    cloned: copied?.strategy_id,
    clonedFromYoutuber,
    budget: copied?.budget ?? defaultBudget,
  });
  trackEvent(mixpanel_events.nuova_strategia_creata, {
    crediti: plan.credits,
    cloned: copied?.cloned,
    clonedFromYoutuber: Boolean(source),
    creator: source?.app_user.username,
  });
  return strategy;
}

/** Rejects when the strategy is still there. */
export async function deleteOneStrategy(strategy_id: string) {
  const request = store.dispatch(generalApi.endpoints.deleteStrategy.initiate({ strategy_id }));
  deletedStrategies.add(strategy_id);
  try {
    await carriedOut(request.unwrap(), async () => !(await readStrategy(strategy_id)));
  } catch (error) {
    deletedStrategies.remove(strategy_id);
    throw error;
  } finally {
    request.reset();
  }
}

/** Rejects when the strategy is still one of a past season. */
export async function unarchiveStrategy(strategy_id: string) {
  const request = generalApi.endpoints.unarchiveStrategy.initiate({ strategy_id }, { track: false });
  await carriedOut(
    store.dispatch(request).unwrap(),
    async () => (await readStrategy(strategy_id))?.season === appConfig.nextSeason,
  );
}

/** Whether it is still to be seen if the server agrees to a deletion, which the list shows already. */
export const isDeletionOpen = ({ api }: RootState) =>
  Object.values(api.mutations).some((request) => request?.endpointName === 'deleteStrategy');
