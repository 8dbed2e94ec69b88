import type { RuleSet } from '@/store/records/players';
import { seededId } from './random';
import { dealRosters, type RosterPlace } from './rosters';

interface OutsideTeam {
  team_id: string;
  name: string;
  shirt: string | null;
}

interface OutsideLeague {
  slug: string;
  legaId: string;
  legaName: string;
  season_type: RuleSet;
  competitions: { id: string; name: string; type: number; teams: OutsideTeam[] }[];
}

/** Why a league cannot be taken over, as the platform's lookup says it. */
interface Obstacle {
  noCompetitions?: true;
  listone?: true;
}

export const outsideCredits = 500;

function createLeague(
  legaName: string,
  season_type: RuleSet,
  names: string[],
  competitions = ['Campionato'],
): OutsideLeague {
  const slug = legaName.toLowerCase().replaceAll(' ', '-');
  const teams = names.map((name) => ({ team_id: seededId(`outside/${slug}/${name}`), name, shirt: null }));
  return {
    slug,
    legaId: seededId(`outside/${slug}`),
    legaName,
    season_type,
    competitions: competitions.map((name, place) => ({
      id: seededId(`outside/${slug}/${name}`),
      name,
      type: place + 1,
      teams,
    })),
  };
}

/** The leagues on the outside fantasy platform that can be imported. */
const outsideLeagues = [
  createLeague(
    'Lega dei cugini',
    'classic',
    [
      'Real Divano',
      'Atletico Ma Non Troppo',
      'Dinamo Tombola',
      'Nonna Marisa United',
      'Sporting Parcheggio',
      'Fuorigioco Cronico',
      'Borussia Salmone',
      'Virtus Aperitivo',
    ],
    ['Campionato', 'Coppa Panettone'],
  ),
  createLeague('Mantra del venerdì', 'mantra', [
    'Trequarti di Luna',
    'Braccetti Corti',
    'Quinti a Tutta Fascia',
    'Punta Unica',
    'Ali di Pollo',
    'Mezzala Mancina',
  ]),
];

const obstacles: Record<string, Obstacle> = {
  'lega-appena-nata': { noCompetitions: true },
  'lega-a-porte-chiuse': { listone: true },
};

export const findOutsideLeague = (slug: string) => outsideLeagues.find((league) => league.slug === slug);
export const findLeagueById = (legaId: string) => outsideLeagues.find((league) => league.legaId === legaId);
export const obstacleTo = (slug: string) => (Object.hasOwn(obstacles, slug) ? obstacles[slug] : undefined);

/** By `team_id`. The competitions of a league share their teams. With each trade one more player of every team moves on. */
export function outsideRosters(
  { slug, competitions }: OutsideLeague,
  trades = 0,
): Record<string, RosterPlace[]> {
  const teams = competitions[0]?.teams ?? [];
  const dealt = dealRosters(`outside/${slug}`, teams.length, outsideCredits);
  const rosterOf = (number: number) =>
    // Players of the same place have the same role.
    (dealt[number] ?? []).map(
      (own, place) => (place < trades ? dealt.at(number - 1)?.[place] : undefined) ?? own,
    );
  return Object.fromEntries(teams.map(({ team_id }, number) => [team_id, rosterOf(number)]));
}
