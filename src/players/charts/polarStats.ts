/*
 * Prepares a player's season for a polar chart with seven sides. One list of axes drives every
 * export, so titles, tooltips, values, units and bounds correspond by index; reordering the axes
 * moves them all together.
 */
import type { BoundsBySeason, ClassicRole, PlayerWithStats, SeasonCode } from '@/store/records/players';

/** The sides of a player's profile, clockwise from the top. */
const axes = [
  { title: 'Titolarità', description: '% partite a voto', figure: 'perc_match_with_vote', unit: '%' },
  { title: 'MV', description: 'media voto del giocatore', figure: 'mv', unit: '' },
  { title: 'FMV', description: 'fanta media del giocatore', figure: 'fmv', unit: '' },
  {
    title: 'Fair Play',
    description: '% partite senza cartellini',
    figure: 'perc_match_without_cards',
    unit: '%',
  },
  { title: 'Costanza', description: '% volte MV >= 6', figure: 'perc_match_over_6', unit: '%' },
  {
    title: 'Fisico',
    description: '% partite senza infortunio',
    figure: 'perc_match_without_injures',
    unit: '%',
  },
  {
    title: 'Frequenza Bonus',
    description: '% match in cui ha preso bonus',
    figure: 'perc_match_with_bonus',
    unit: '%',
  },
] as const;

export const chartHeaders = axes.map(({ title }) => title);
export const chartTooltips = axes.map(({ description }) => description);

/**
 * A missing figure is drawn as 0, so it looks the same as a real 0.
 */
export function playerPolarAreaStats(player: PlayerWithStats) {
  return [
    {
      name: 'Serie',
      data: axes.map(({ figure }) => player[figure] ?? 0),
      append: axes.map(({ unit }) => unit),
    },
  ];
}

/** The ends of the scale on which each side of a profile is drawn. */
export function getMinMaxForSeries(
  bounds: BoundsBySeason | undefined,
  season: SeasonCode,
  role: ClassicRole,
  end: 'min' | 'max',
): (number | undefined)[] {
  // Without bounds for the season the result is still a list of seven, each undefined, so the
  // indexes keep matching the axes. A season that is present must have the role.
  return axes.map(({ figure }) => bounds?.[season]?.[role][end][figure]);
}
