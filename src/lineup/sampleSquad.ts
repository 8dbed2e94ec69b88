/*
 * Builds a fixed squad and the bounds for its figures, without asking a server. Each sample tuple
 * gives name, roles, club and one average; the other figures follow from that average or from the
 * place in the list. Reordering the samples therefore changes scores, values and matches too.
 */
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole, MantraRole } from '@/store/records/players';
import { mapTeams } from '@/store/records/teams';
import type { BoundsByRole } from './card/figures';

/**
 * A null average stays null in the four averages and counts as 0 in both ratings. From 5.4 come mv
 * 5.7, fmv_5 5 and mv_5 5.5.
 */
type Sample = [name: string, role: ClassicRole, mantraRoles: MantraRole[], club: string, fmv: number | null];

/** The best of each role first. */
const samples: readonly Sample[] = [
  ['MALINORCZAK', 'P', ['Por'], 'ATA', 5.4],
  ['TORBI', 'P', ['Por'], 'LEC', 4.9],
  ['PALAZZESCHELLI', 'P', ['Por'], 'PIS', null],
  ['ALTIBRANDINI T.', 'D', ['Dc', 'Dd'], 'INT', 6.9],
  ['DE GRANDIS', 'D', ['Ds', 'E'], 'ROM', 6.6],
  ['OSTERVALD', 'D', ['Dc'], 'JUV', 6.3],
  ['SPAGNOLETTELLI', 'D', ['Dd'], 'BOL', 6.2],
  ['VUKASOVEC', 'D', ['B', 'Dc'], 'UDI', 6.1],
  ['MONTESECCO', 'D', ['Dc'], 'TOR', 6],
  ['N’DARBOU', 'D', ['Ds'], 'GEN', 5.8],
  ['CRESPANDINI F.', 'D', ['Dd', 'E'], 'VER', 5.6],
  ['LODIGIAROTTI C.', 'C', ['T'], 'NAP', 8.1],
  ['ORLANDINI-BAYE', 'C', ['E', 'W'], 'MIL', 7.4],
  ['HAUKEGAARD', 'C', ['M', 'C'], 'LAZ', 6.8],
  ['VASCONDELIM M.', 'C', ['W', 'T'], 'FIO', 6.7],
  ['SAMBO', 'C', ['C'], 'CAG', 6.4],
  ['ANDRADELIM', 'C', ['M'], 'COM', 6.2],
  ['EICHELHOFER E.', 'C', ['E'], 'PAR', 6.1],
  ['QUINTAVERA', 'C', ['C', 'T'], 'SAS', 5.9],
  ['TAGLIABOSCOTTI', 'A', ['Pc'], 'INT', 10.25],
  ['ADUNTI', 'A', ['A', 'Pc'], 'ATA', 8.3],
  ['MAMBOURANE T.', 'A', ['W', 'A'], 'NAP', 7.6],
  ['JASTRZEMEK', 'A', ['Pc'], 'CRE', 6.9],
  ['BESNIKARAJ', 'A', ['A'], 'LEC', 6.3],
  ['FALLOWWICK', 'A', ['Pc', 'A'], 'PIS', null],
];

/**
 * Dealt out by index modulo 7, so the eighth player gets '7.8' again. The dash and 'loading' bring
 * the cases without a number into the squad.
 */
const scores = ['7.8', '6.4', '-', '5.1', '6.9', 'loading', '8.2'];

/** A squad of 25 with what the pitch shows of them. */
export const sampleSquad: readonly PlayerTableRow[] = samples.map(
  ([name, role, mantra_roles, club, fmv], index) => ({
    player_id: `sample-${index}`,
    name,
    role,
    mantra_roles,
    team: club,
    team_name_short: club,
    fmv,
    mv: fmv && (fmv + 6) / 2,
    fmv_5: fmv && fmv - 0.4,
    mv_5: fmv && (fmv + 5.6) / 2,
    fvm: 40 - index,
    rating_classic: (fmv ?? 0) / 2.2,
    rating_mantra: (fmv ?? 0) / 2.2,
    deployability: scores[index % scores.length],
    trainedValue: index % 9 === 4 ? 0.5 : index % 9 === 7 ? -0.5 : 0,
    titolarita: Array.from({ length: 6 }, (_, source) => (source < index % 7 ? 'titolare' : 'riserva')),
    next_match_home_team: index === 5 ? undefined : mapTeams[club],
    next_match_away_team: club === 'BOL' ? 'Inter' : 'Bologna',
  }),
);

/**
 * Narrower than the samples: an fmv of 10.25 gives an mv of 8.125, above the 7 here, and 4.9 lies
 * below 5.5.
 */
const bounds = {
  min: { mv: 5.5, mv_5: 5.5, fmv: 5.5, fmv_5: 5.5 },
  max: { mv: 7, mv_5: 7, fmv: 8, fmv_5: 8 },
};

/**
 * All four roles share one object, so a change made through one role shows in the others.
 */
export const sampleBounds: BoundsByRole = { P: bounds, D: bounds, C: bounds, A: bounds };
