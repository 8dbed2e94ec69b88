import { hashPassword } from '../services/auth/passwords';
import { settings } from '../settings';
import { newUser, type State } from '../state/state';
import { seededId } from './random';

/** The accounts that exist before anybody registers. All sign in with the demo password. */
const people = [
  { email: settings.demo.email, username: 'MisterBrivolo' },
  { email: 'ornella.bravetti@brivolo.example', username: 'OrnellaBravetti' },
  { email: 'tullio.gaspardi@brivolo.example', username: 'TullioGaspardi' },
  { email: 'fulvia.marenzoni@brivolo.example', username: 'FulviaMarenzoni' },
  { email: 'ivo.soldarelli@brivolo.example', username: 'IvoSoldarelli' },
];

/** At every start: the password in force is the one that the settings name now. */
export async function addPeople(state: State) {
  const password = await hashPassword(settings.demo.password);
  for (const { email, username } of people) {
    const id = seededId(`account/${email}`);
    state.accounts[id] = { id, email, password };
    state.users[id] ??= newUser(id, { username });
  }
}
