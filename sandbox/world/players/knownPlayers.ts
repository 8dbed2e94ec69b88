import { playerOverridable } from '@/store/records/playerOverridable';
import type { ClassicRole } from '@/store/records/players';
import { seededRandom, shuffled } from '../random';
import { clubs } from './clubs';
import { squadPlaces } from './squadPlaces';

/** Those whom the app buys for the teams of a new person's first league, each the first choice of his club. */
const demoPurchases: [player_id: string, name: string, role: ClassicRole, club: string][] = [
  ['1bef666d-d305-4795-af71-2e946eb6ab0e', 'CORNALVESI', 'C', 'Napoli'],
  ['577f57ff-e7d2-4e89-b64f-44777eaa54e2', 'VELTURNI', 'P', 'Inter'],
  ['e8f602c5-a7bc-4d3a-a98b-a317bc211efa', 'BASTIANERI', 'C', 'Milan'],
  ['0d6a0457-3960-4978-9ac1-bb4d171755eb', 'MONTERVASI', 'D', 'Inter'],
  ['36aefe1e-18af-4824-9091-ef98f30c9778', 'SARPELLINI', 'C', 'Roma'],
  ['749247cd-79ed-44d6-a376-50afab6e25a0', 'OLTREVALLI', 'A', 'Fiorentina'],
  ['00e56d59-48b5-4952-8df4-895bc7f1049e', 'GRANSASSI', 'A', 'Inter'],
  ['5962a9f4-ed65-4dcd-9fee-75cc293bc475', 'LIDORENSI', 'P', 'Roma'],
];

/** Whom the app compares as an example, with their places as above. */
const comparedExamples: typeof demoPurchases = [
  ['1b0d7ac9-3030-4864-96a8-20aa778d0c8a', 'MONTALDERI', 'A', 'Napoli'],
  ['40110c6d-390f-4b3f-8437-8904dba504b0', 'VALGHISIO', 'A', 'Milan'],
];

interface KnownPlayer {
  player_id: string;
  name: string;
  /** His place in the squad, by `squadPlaces`, and his club's, by `clubs`. */
  place: number;
  club: number;
}

/** The players whom the app knows by their ids. Who can switch roles gets a place that leaves both open. */
export function placeKnownPlayers(): KnownPlayer[] {
  const stars = [...demoPurchases, ...comparedExamples].map(([player_id, name, role, club]) => ({
    player_id,
    name,
    place: squadPlaces.findIndex((place) => place.role === role && place.rank === 1),
    club: clubs.indexOf(club),
  }));
  const free = shuffled(
    squadPlaces.flatMap((_, place) => clubs.map((_, club) => ({ place, club }))),
    seededRandom('known players'),
  );
  const switchable = Object.values(playerOverridable).flatMap(({ player_id, name, role, change }) => {
    const found = free.findIndex(({ place }) => {
      const taken = squadPlaces[place];
      return taken?.role === role && taken.change === change;
    });
    return free.splice(found, 1).map((taken) => ({ player_id, name, ...taken }));
  });
  return [...stars, ...switchable];
}
