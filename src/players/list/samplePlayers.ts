/*
 * Turns short hand-written rows into full player records: the mapping derives the id and the short
 * team name and defaults the active flag. It runs once, when the module is loaded.
 */
import type { PlayerWithStats } from '@/store/records/players';

type Sample = Omit<PlayerWithStats, 'player_id' | 'team_name_short'> & { team: string };

/**
 * Edge cases among the rows: no `presenze`, an `fmv` of 0, '0/0' penalties, and `active: false`,
 * which wins because the row is spread after the default.
 */
const samples: Sample[] = [
  { name: 'ZAPPALORI', team: 'INT', role: 'D', mantra_roles: ['Dc'], presenze: 12, fmv: 6.1 },
  { name: 'ADUNTI', team: 'ATA', role: 'A', mantra_roles: ['Pc'], presenze: 20, fmv: 7.4, penalties: '9/9' },
  { name: 'MERLAZZO', team: 'ATA', role: 'C', mantra_roles: ['C', 'W'], presenze: 3, fmv: 6.1 },
  { name: 'GROPPARO', team: 'ROM', role: 'P', mantra_roles: ['Por'], presenze: 20, fmv: 0, penalties: '0/0' },
  { name: 'BESTINÒ', team: 'ROM', role: 'C', mantra_roles: ['T'], fmv: 6.8 },
  {
    ...{ name: 'OSTERNI', team: 'ROM', role: 'A', mantra_roles: ['A'], presenze: 9, fmv: 6.9 },
    ...{ penalties: '10/12', active: false },
  },
];

/** A few players of one season whose ids are their names. */
export const samplePlayers: readonly PlayerWithStats[] = samples.map((sample) => ({
  active: true,
  player_id: sample.name,
  team_name_short: sample.team,
  ...sample,
}));
