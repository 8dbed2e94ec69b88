/*
 * Gives out referees by match day, seeded so that a day keeps its order.
 */
import type { Referee } from '@/store/records/matches';
import { seededId, seededRandom, shuffled } from './random';

const names = [
  'Achille Fischiarelli',
  'Benito Lungocampo',
  'Cosimo Tracciabianca',
  'Dario Severini Motta',
  'Ermanno Giustolisi',
  'Filiberto Cartoni',
  'Gaspare Monitorri',
  'Ilario Vantaggi',
  'Jacopo Dischetti',
  'Leandro Bandierini',
  'Manlio Recuperoni',
  'Norberto Sestopasso',
  'Oreste Barrieri',
  'Pierluigi Cronometti',
];

/**
 * The id depends on the name, so renaming a referee gives him a new one. Adding a name reshuffles
 * every day.
 */
export const referees: Referee[] = names.map((name) => ({ referee_id: seededId(`referee/${name}`), name }));

/** In the order of the day's matches. */
export const refereesOf = (day: number): Referee[] => shuffled(referees, seededRandom(`referees/${day}`));
