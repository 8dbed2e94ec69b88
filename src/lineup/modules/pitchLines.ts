/**
 * How many outfield players stand in each line, from defence to attack, such as "4-3-3". Classic and mantra
 * modules of the same code may be laid out differently.
 */
export type FormationModule = string;

/**
 * The goalkeeper, defenders, wide players behind the midfield, midfielders, players behind the forwards, and
 * forwards.
 */
export type PitchLine = 'P' | 'D' | 'E' | 'C' | 'T' | 'A';

/** A line's name in the tables of modules. */
export type LineName =
  'portieri' | 'difensori' | 'esterni' | 'centrocampisti' | 'trequartisti' | 'attaccanti';

/** From the goalkeeper to the forwards. */
export const lineNames: Readonly<Record<PitchLine, LineName>> = {
  P: 'portieri',
  D: 'difensori',
  E: 'esterni',
  C: 'centrocampisti',
  T: 'trequartisti',
  A: 'attaccanti',
};

/** Width by height of the pitch's pictures: seen in perspective, and from above. */
export const pitchImageProportionProsp = 1.175;
export const pitchImageProportionFlat = 0.71845;
