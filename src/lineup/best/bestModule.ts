import type { FormationModule } from '../modules/pitchLines';

/** The same decimals added up in another order may differ by less than this. */
const inexactness = 1e-9;

/** The first module of the greatest total; nothing when no total exceeds 0. */
export function bestModule(
  modules: readonly FormationModule[],
  totalOf: (module: FormationModule) => number,
): FormationModule | undefined {
  let best: FormationModule | undefined;
  let most = 0;
  for (const module of modules) {
    const total = totalOf(module);
    if (total > most + inexactness) {
      best = module;
      most = total;
    }
  }
  return best;
}
