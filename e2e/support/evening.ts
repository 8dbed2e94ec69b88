import { randomUUID } from 'node:crypto';
import { expect, type Page } from '@playwright/test';
import type { Fantaleague } from '@/store/records/auctions';
import { worldPlayers } from '../../sandbox/world/players';
import { enterRoom, friends } from './auctions';
import type { Control } from './control';
import { signIn } from './signIn';

/** One of the friends at his phone. */
interface Seat {
  phone: Page;
  fantateam_id: string;
  team_name: string;
}

const teamNames = ['Brivido Caldo', 'Real Ornella', 'Atletico Tullio', 'Fulviense'];

type Player = (typeof worldPlayers)[number];

/** One of those who can be sold; each number is another one. */
export function playerOf(role: 'P' | 'D', number: number): Player {
  const player = worldPlayers.filter((one) => one.role === role)[number];
  if (!player) throw new Error(`There are no ${number + 1} players of the role ${role}`);
  return player;
}

const auctionName = 'Asta lampo';

/** Calls a service as an app does. */
export async function post({ address }: Control, path: string, body: object, token?: string) {
  const reply = await fetch(address + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
    body: JSON.stringify(body),
  });
  const text = await reply.text();
  expect(reply.status, `${path}: ${text}`).toBe(200);
  return JSON.parse(text || 'null');
}

/** Gives each of the friends a strategy and a team with room for one goalkeeper and one defender. */
async function arrange(sandbox: Control, rules: Partial<Fantaleague>) {
  const teams = teamNames.map((team_name) => ({ fantateam_id: randomUUID(), team_name }));
  const ids = { fantaleague_id: randomUUID(), invitation_id: randomUUID() };
  for (const [place, friend] of friends.entries()) {
    const { id_token } = await post(sandbox, '/gateway/prod/auth/email/login', friend);
    const call = (path: string, body: object) => post(sandbox, `/main/${path}`, body, id_token);
    await call('v2/strategy/create', { strategy_id: randomUUID(), strategy_name: 'Lampo', credits: 100 });
    if (place > 0) await call('fantaleague/join', { ...ids, fantateam_id: teams[place]?.fantateam_id });
    else {
      await call('fantaleague/create', {
        ...ids,
        fantaleague_name: auctionName,
        asta_type: 'classic',
        asta_mode: 'chiamata',
        auction_running: true,
        number_of_players_selection: 'static',
        players_settings_data: { P: 1, D: 1, C: 0, A: 0 },
        num_credits: 100,
        fanta_teams: teams,
        ...rules,
      });
    }
  }
  return teams;
}

/** Brings as many friends as there are phones into the room of an auction of their own. The first one runs it. */
export async function openEvening<Phones extends readonly Page[]>(
  sandbox: Control,
  phones: Phones,
  rules: Partial<Fantaleague>,
) {
  const teams = await arrange(sandbox, rules);
  const sitDown = async (phone: Page, place: number) => {
    await phone.goto('/');
    await signIn(phone, friends[place]);
    await phone.getByTestId('home-auction_tab').click();
    await enterRoom(phone, auctionName);
    return { phone, ...teams[place] };
  };
  return (await Promise.all(phones.map(sitDown))) as { [Place in keyof Phones]: Seat };
}

export async function choosePlayer(phone: Page, { name, player_id }: Player) {
  await phone.getByTestId('call-player').click();
  await phone.getByPlaceholder('Cerca giocatore', { exact: true }).fill(name);
  await phone.getByTestId(`row-${player_id}`).click();
}

export async function callPlayer(phone: Page, player: Player) {
  await expect(phone.getByText('È il tuo turno di chiamata')).toBeVisible();
  await choosePlayer(phone, player);
  await phone.getByTestId('asta-call').click();
}
