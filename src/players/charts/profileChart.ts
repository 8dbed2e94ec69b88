import type { PlayerWithStats, StatisticBounds } from '@/store/records/players';

/** The sides of a player's profile, clockwise from the top. Shown in Italian whatever the app's language. */
const axes = [
  { figure: 'perc_match_with_vote', title: 'Titolarità', meaning: '% partite a voto' },
  { figure: 'mv', title: 'MV', meaning: 'media voto del giocatore' },
  { figure: 'fmv', title: 'FMV', meaning: 'fanta media del giocatore' },
  { figure: 'perc_match_without_cards', title: 'Fair Play', meaning: '% partite senza cartellini' },
  { figure: 'perc_match_over_6', title: 'Costanza', meaning: '% volte MV >= 6' },
  { figure: 'perc_match_without_injures', title: 'Fisico', meaning: '% partite senza infortunio' },
  { figure: 'perc_match_with_bonus', title: 'Frequenza Bonus', meaning: '% match in cui ha preso bonus' },
] as const;

/** A season of a player as a polar chart shows it, between the bounds of his role in that season. */
export const profileChart = (player: PlayerWithStats, bounds?: StatisticBounds) => ({
  data: [{ data: axes.map(({ figure }) => player[figure] ?? 0) }],
  min: axes.map(({ figure }) => bounds?.min[figure]),
  max: axes.map(({ figure }) => bounds?.max[figure]),
  categories: axes.map(({ title }) => title),
  tooltip: axes.map(({ meaning }) => meaning),
});
