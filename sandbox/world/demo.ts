import type { Context } from '../context';
import { addAuctions } from './auctions';
import { addCreators } from './creators';
import { addRivals } from './game/rivals';
import { demoAccountId } from './leagues';
import { addNews } from './news';
import { addSeasons } from './seasons';
import { addStrategies } from './strategies';

/** What people have made before the sandbox first starts. Creators come first: others follow and copy them. */
export function addDemoWorld(context: Context) {
  addCreators(context);
  addStrategies(context);
  addAuctions(context);
  addSeasons(context);
  addNews(context);
  addRivals(context, demoAccountId);
}
