/** What the sources of probable line-ups say of one player, in their fixed order; empty for no opinion. */
export type Titolarita = readonly (string | null | undefined)[];

/** Whether the player cannot play, whatever the sources expect. */
export function isOut(states: Titolarita): boolean {
  return states[0] === 'injured' || states[0] === 'suspended';
}

/** The whole percentage of the sources with an opinion that expect the player to start. */
export function getTitolaritaPerc(states: Titolarita | null | undefined): number | undefined {
  if (!states) return undefined;
  if (isOut(states)) return 0;
  const opinions = states.filter((state) => state && state !== 'indisponibile');
  const starts = opinions.filter((state) => state === 'titolare');
  return opinions.length > 0 ? Math.round((starts.length / opinions.length) * 100) : 0;
}
