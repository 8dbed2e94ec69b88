import { type ClassicLine, classicActiveModules, modulesListClassic } from '../modules/classicModules';
import { type MantraLine, modulesListMantra } from '../modules/mantraModules';
import { mantraModulesList } from '../modules/mantraPlaceCounters';
import { type FormationModule, lineNames, type PitchLine } from '../modules/pitchLines';
import type { PitchUse } from './PitchUse';

/** The modules that the pitch can show, as it offers them. */
export function modulesOf({ isMantra, formazioneTipo, classicTipo }: PitchUse): readonly FormationModule[] {
  if (formazioneTipo) return Object.keys(modulesListMantra);
  if (isMantra) return Object.keys(mantraModulesList);
  return classicTipo ? Object.keys(modulesListClassic) : classicActiveModules;
}

/** `positions` in the mantra table, `serving` in the classic one. */
type Line = Pick<ClassicLine, 'n'> & Partial<Pick<ClassicLine, 'serving'> & Pick<MantraLine, 'positions'>>;

const goalkeeper: Line = { n: 1, positions: [['Por']] };

/** A line of the module; nothing where the module has none. */
export function lineOf(use: PitchUse, module: FormationModule, line: PitchLine): Line | undefined {
  const name = lineNames[line];
  if (!use.isMantra && !use.formazioneTipo) return modulesListClassic[module]?.[name];
  return name === 'portieri' ? goalkeeper : modulesListMantra[module]?.[name];
}
