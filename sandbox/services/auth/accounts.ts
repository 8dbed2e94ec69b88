import { randomBytes, randomUUID } from 'node:crypto';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import type { Account, State } from '../../state/state';
import { hashPassword } from './passwords';

export type Provider = 'google' | 'apple';

/** One that Google or Apple vouches for; it shares nothing with the e-mail account of the same address. */
interface VouchedAccount extends Account {
  provider: Provider;
}

const providerOf = (account: Account | VouchedAccount) =>
  'provider' in account ? account.provider : undefined;

export function givenEmail(call: Call): string {
  const email = call.requiredText('email').trim().toLowerCase();
  if (!/^\S+@\S+\.\S+$/.test(email)) throw new Refusal(400, 'Indirizzo email non valido');
  return email;
}

export function accountOf(state: State, email: string, provider?: Provider): Account | undefined {
  return Object.values(state.accounts).find(
    (account) => account.email === email && providerOf(account) === provider,
  );
}

export function addAccount(state: State, given: Omit<Account, 'id'> | Omit<VouchedAccount, 'id'>): Account {
  const account = { ...given, id: randomUUID() };
  state.accounts[account.id] = account;
  return account;
}

/** Made at its first use, with a password that nobody knows. */
export async function vouchedAccount(state: State, email: string, provider: Provider): Promise<Account> {
  const password = await hashPassword(randomBytes(32).toString('hex'));
  return accountOf(state, email, provider) ?? addAccount(state, { email, password, provider });
}
