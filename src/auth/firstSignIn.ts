import { generalApi } from '@/api/main/generalApi';
import appConfig from '@/config';
import { addPurchasesDemo } from '@/modules/shared/asta/calls/addPurchasesDemo';
import { crashReporter } from '@/platform/crashReporter';
import { uuid } from '@/platform/uuid';
import { settings } from '@/settings';
import { selectStrategy } from '@/store/selectStrategy';
import { store } from '@/store/store';
import { isSignedIn } from './session';

const CREDITS = 500;
const TEAMS = 8;

const demoStrategy = () => ({
  strategy_id: uuid(),
  strategy_name: 'Strategia Demo',
  season: appConfig.nextSeason,
  cloned: settings.demoStrategyId,
  strategy_type: 'classic' as const,
  last_update: new Date().toISOString(),
  credits: CREDITS,
});

const demoLeague = () => ({
  fantaleague_id: uuid(),
  invitation_id: uuid(),
  fantaleague_name: 'Lega Demo',
  num_credits: CREDITS,
  num_teams: TEAMS,
  fanta_teams: Array.from({ length: TEAMS }, (_, place) => ({
    fantateam_id: place + 1,
    fantateam_name: place === 0 ? 'Tuo Team' : `Team #${place + 1}`,
    user_id: '',
    max_credits: CREDITS,
  })),
  asta_type: 'classic' as const,
  unlimited_player_per_role: false,
  max_player: 25,
  min_player: 25,
  player_per_position: { P: 3, D: 8, C: 8, A: 6 },
  counter_time_first: 20,
  counter_time: 10,
  asta_mode: 'chiamata' as const,
  raise_mode: 'free' as const,
  call_at_quotaz: false,
  auction_running: true,
});

const reportLeague = (error: unknown) => crashReporter.report('A newcomer’s league has no purchases', error);

/**
 * Gives a newcomer something to look at: a strategy, opened, and a league whose auction has begun.
 * Stops when he has left meanwhile: what follows would go to whoever is signed in by then.
 */
export async function initializeUser(user_id: string) {
  const { addStrategy, addFantaleague, getFantaleague } = generalApi.endpoints;
  const strategy = await store.dispatch(addStrategy.initiate(demoStrategy())).unwrap();
  if (!isSignedIn(user_id)) return;
  selectStrategy(strategy);

  const league = demoLeague();
  await store.dispatch(addFantaleague.initiate(league)).unwrap();
  if (!isSignedIn(user_id)) return;
  try {
    const { fantaleague_id } = league;
    const request = getFantaleague.initiate({ fantaleague_id }, { subscribe: false });
    // Nobody waits: offline it never ends.
    addPurchasesDemo(await store.dispatch(request).unwrap(), user_id)?.catch(reportLeague);
  } catch (error) {
    reportLeague(error);
  }
}
