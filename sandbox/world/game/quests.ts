/*
 * Defines the quests that managers can work on: what each one asks, what its levels give and how
 * far a manager has come. Progress is worked out anew from the manager's own state, with no
 * counter kept for it, so it can also fall, for instance when a roster shrinks. The list is
 * written with short names, which are turned into ids at the end.
 */
import type { Manager } from '../../state/game';
import { creatorCount } from '../creators';
import { seededId } from '../random';
import { lastDay } from '../season';
import { badges } from './catalogue';
import type { Subject } from './scenePictures';
import { structureLevels } from './structureLevels';

interface QuestLevel {
  stack_required: number;
  reward_quantity: number;
  difficulty: number;
}

export interface Quest {
  id: string;
  title: string;
  description: string;
  picture: Subject;
  reward_type: 'player_pack' | 'skin_pack';
  levels: readonly QuestLevel[];
  /** How far somebody has come who has won so many matches. */
  progress: (manager: Manager, wins: number) => number;
  /** As far as anybody can come; absent where there is always more. */
  most?: number;
}

/**
 * Difficulty rises by one with each step: levels(2, [3, 1], [10, 2]) asks for 3 at difficulty 2
 * and gives 1, then asks for 10 at difficulty 3 and gives 2.
 */
const levels = (difficulty: number, ...steps: readonly [stack: number, quantity: number][]): QuestLevel[] =>
  steps.map(([stack_required, reward_quantity], place) => ({
    stack_required,
    reward_quantity,
    difficulty: difficulty + place,
  }));

/**
 * Level 1 of a structure counts as nothing bought, so owned levels of 3, 1 and 2 make 2 + 0 + 1 =
 * 3. A new manager has no ownedLevels yet and gets 0.
 */
const boughtLevels = ({ ownedLevels = {} }: Manager) =>
  Object.values(ownedLevels).reduce((sum, level) => sum + level - 1, 0);

/**
 * The name serves only as the seed of the id and is left out of the finished quest. Changing it
 * gives the quest another id; changing a title or a text does not.
 */
const all: readonly (Omit<Quest, 'id'> & { name: string })[] = [
  {
    name: 'squad',
    title: 'Si parte in <highlight>25</highlight>',
    description: 'Metti insieme una rosa di <highlight>25 giocatori</highlight>.',
    picture: 'team',
    reward_type: 'player_pack',
    levels: levels(1, [25, 1]),
    progress: ({ roster }) => roster.length,
    most: 25,
  },
  {
    name: 'album',
    title: 'Riempi <highlight>l’album</highlight>',
    description: 'Trova carte con gli osservatori e nei <highlight>pacchetti</highlight>.',
    picture: 'cards',
    reward_type: 'player_pack',
    levels: levels(1, [10, 2], [30, 2], [80, 3]),
    // New managers start without this list, and without transfers, choices and renewals; the
    // defaults here and below make that a progress of 0.
    progress: ({ unlockedPlayers = [] }) => unlockedPlayers.length,
  },
  {
    name: 'medals',
    title: 'A caccia di <highlight>medaglie</highlight>',
    description: 'Batti i <highlight>capi palestra</highlight> che ancora ti mancano.',
    picture: 'medal',
    reward_type: 'skin_pack',
    levels: levels(2, [2, 1], [6, 2]),
    progress: ({ medals }) => medals.length,
    most: creatorCount,
  },
  {
    name: 'builder',
    title: 'Cantiere <highlight>aperto</highlight>',
    description: 'Compra nuovi livelli delle tue <highlight>strutture</highlight>.',
    picture: 'crane',
    reward_type: 'skin_pack',
    levels: levels(1, [1, 1], [4, 1]),
    progress: boughtLevels,
    most: Object.values(structureLevels).reduce((sum, structure) => sum + structure.levels.length - 1, 0),
  },
  {
    name: 'trader',
    title: 'Re del <highlight>mercato</highlight>',
    description: 'Porta a termine degli <highlight>scambi</highlight> di mercato.',
    picture: 'market',
    reward_type: 'player_pack',
    levels: levels(1, [1, 1], [6, 2]),
    progress: ({ transfers = [] }) => transfers.length,
  },
  {
    name: 'winner',
    title: 'Abituati a <highlight>vincere</highlight>',
    description: 'Vinci le partite di giornata, <highlight>amichevoli</highlight> comprese.',
    picture: 'trophy',
    reward_type: 'player_pack',
    levels: levels(3, [20, 2], [60, 3]),
    // The one quest that the manager's state cannot answer: whoever asks for progress has to count
    // the wins and pass them in.
    progress: (_manager, wins) => wins,
  },
  {
    name: 'decider',
    title: 'Decidi <highlight>tu</highlight>',
    description: 'Prendi le <highlight>scelte manageriali</highlight> di ogni giornata.',
    picture: 'signpost',
    reward_type: 'player_pack',
    levels: levels(2, [3, 1], [10, 2]),
    // Counts the keys, so a choice that is replaced under the same key still counts once.
    progress: ({ choices = {} }) => Object.keys(choices).length,
    most: lastDay,
  },
  {
    name: 'badges',
    title: 'Stemmi <highlight>rari</highlight>',
    description: 'Trova stemmi nuovi nelle <highlight>ricompense</highlight>.',
    picture: 'badge',
    reward_type: 'skin_pack',
    levels: levels(2, [2, 1], [4, 2]),
    // The most is the number of hidden badges, as a new manager's own badge is drawn from the
    // others.
    progress: ({ foundBadges }) => foundBadges.length,
    most: badges.filter(({ isHidden }) => isHidden).length,
  },
  {
    name: 'keeper',
    title: 'Pensa al <highlight>futuro</highlight>',
    description: 'Scegli le <highlight>riconferme</highlight> per la prossima stagione.',
    picture: 'contract',
    reward_type: 'skin_pack',
    levels: levels(1, [3, 1]),
    // Empty places in the list do not count: two names and a gap make 2.
    progress: ({ renewals = [] }) => renewals.filter(Boolean).length,
    most: 3,
  },
  {
    name: 'climber',
    title: 'Scala la <highlight>classifica</highlight>',
    description: 'Raccogli <highlight>punti ranking</highlight>.',
    picture: 'podium',
    reward_type: 'skin_pack',
    levels: levels(3, [200, 2]),
    // Points below zero show as no progress at all.
    progress: ({ points }) => Math.max(0, points),
  },
];

/** Managers start with the first ones; the others take the place of those that they give up. */
export const quests: readonly Quest[] = all.map(({ name, ...quest }) => ({
  id: seededId(`quest/${name}`),
  ...quest,
}));
/**
 * Of the ten quests above, four are left to move up.
 */
export const questsAtOnce = 6;
