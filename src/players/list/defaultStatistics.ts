import type { ColumnStatistic } from '../table/buildColumns';

type Category = 'fanta' | 'general' | 'attack' | 'passes' | 'defense' | 'goalkeeper';

/** The columns of the player list until the user picks some. */
export const defaultPlayerListStats = {
  fanta: [
    'mv',
    'fmv',
    'mv_5_text',
    'bonus_malus',
    'bonus_frequency',
    'perc_match_over_6',
    'perc_match_over_6_half',
  ],
  general: ['presenze', 'starts_eleven', 'min_playing_time', 'perc_match_with_vote', 'gol_fatti', 'assist'],
  attack: [],
  passes: [],
  defense: ['amm', 'esp'],
  goalkeeper: [],
} satisfies Record<Category, ColumnStatistic[]>;

/** The columns of the season team's roster until the user picks some. */
export const defaultMatchViewStats = {
  fanta: ['quotazione', 'mv_5_text', 'mv', 'fmv'],
  general: ['presenze', 'assist', 'starts_eleven', 'min_playing_time', 'gol_fatti'],
  attack: [],
  passes: [],
  defense: ['amm', 'esp'],
  goalkeeper: [],
} satisfies Record<Category, ColumnStatistic[]>;
