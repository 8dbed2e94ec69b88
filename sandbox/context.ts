import type { Realtime } from './realtime';
import type { Observations } from './services/observations';
import type { State } from './state/state';
import type { Clock } from './world/clock';
import type { Season } from './world/season';

/** What every endpoint can work with. */
export interface Context {
  state: State;
  clock: Clock;
  season: Season;
  realtime: Realtime;
  observations: Observations;
}
