import { settings } from '../sandbox/settings';
import type { Account } from './enter';
import type { Way } from './wander';

interface Person extends Account {
  /** Further ways, taken before the pages are opened. */
  ways: Way[];
  /** What somebody else does before. */
  asked?: { email: string; way: Way };
}

export const creator = 'radiorigorino@brivolo.example';

export const people: Person[] = [
  // Somebody who has just come.
  { email: 'nuova@brivolo.example', isNew: true, ways: [['Gestione Aste', 'Lega Demo']] },
  // With plans, auctions, and a creator's index.
  {
    email: settings.demo.email,
    ways: [
      ['AllCreators', 'expert-index-0-AC'],
      ['Strategia', 'cerca'],
      ['Gestione Aste', 'Asta degli amici', 'room-tab-chat'],
      ['Consigli', 'Chiedi in Privato', 'advice-type-formazione', 'create-advice-action-btn', 'advice-entry'],
    ],
  },
  // Plays the manager game.
  { email: 'ornella.bravetti@brivolo.example', ways: [] },
  // Has a question to answer.
  {
    email: creator,
    ways: [['Consigli', 'Pubbliche', 'advice-entry']],
    asked: {
      email: settings.demo.email,
      way: ['Consigli', 'ask-everybody-btn', 'advice-type-ballottaggio', 'create-advice-action-btn'],
    },
  },
];
