/*
 * Tests the season team page against the sandbox server: changes to the roster whose requests
 * fail, leagues with squads of their own, the best eleven by index and criterion, and leagues made
 * elsewhere. The page is used as a person would, while direct calls, planned replies, pushes and a
 * moved clock change the server behind it. The results are read from the number of roster rows and
 * from the figures of the recap. A league that a test needs from the start is added before the
 * page signs in.
 */
import type { Page } from '@playwright/test';
import type { Season, SeasonTeam } from '@/store/records/seasons';
import { settings } from '../sandbox/settings';
import { worldPlayers } from '../sandbox/world/players';
import type { Control } from './support/control';
import { post } from './support/evening';
import { openSignedIn, register } from './support/signIn';
import { expect, test } from './support/test';

const CHANGE = '/main/season/team-player/update';
const changeRefused = /^Modifica non salvata/;

/** In ms. */
const YEAR = 365 * 24 * 3_600_000;

/**
 * The search is limited to this page because the player picker and the players page also have test
 * ids that begin with `row-`.
 */
const roster = (page: Page) => page.getByTestId('optimize-page').getByTestId(/^row-/);
const removals = (page: Page) => page.getByRole('button', { name: /^Rimuovi il giocatore/ });
/** What the recap says of the eleven on the pitch. */
const promised = async (page: Page, value: string) =>
  Number.parseFloat(await page.getByTestId(`recap-${value}`).innerText());

/** From another app. */
const comeBack = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));

async function openTeam(page: Page) {
  await page.getByTestId('home-optimiser').click();
  await expect(roster(page).first()).toBeVisible();
}

/** Gives the demo account a second league, in which it has the squad of a rival. */
async function addMantraLeague(sandbox: Control): Promise<void> {
  // This sign-in is separate from the browser's, and its token goes with the three calls below.
  const { id_token } = await post(sandbox, '/gateway/prod/auth/email/login', settings.demo);
  const call = (path: string, body: object) => post(sandbox, `/main/${path}`, body, id_token);
  const [{ season_id }]: [Season] = await call('seasons', {});
  const teams: SeasonTeam[] = await call('season/teams', { season_id });
  // A team without a `user_id` belongs to a rival. If there were none, `players` would be
  // undefined.
  const players = teams.find(({ user_id }) => !user_id)?.season_team_players.map((place) => place.player_id);
  await call('season/create', {
    name: 'Lega dei Navigli',
    type: 'mantra',
    fantateam_name: 'Darsena',
    players,
  });
}

test('a roster is what the server has, whatever becomes of the requests and on every phone', async ({
  page,
  sandbox,
  newPhone,
  expectedErrors,
}) => {
  // The lost reply shows up as an `ERR_` message in the console, the refused changes as status
  // 409.
  expectedErrors.push(/ERR_|status of 409/);
  await openSignedIn(page);
  await openTeam(page);
  await expect(roster(page)).toHaveCount(25);

  // The server carries out this removal, but the page never gets the answer. It has to find out by
  // reading the teams again, and must not report a failure.
  await sandbox.planReply(CHANGE, { breakOff: 'reply' });
  // Taken before the click, since afterwards the first button belongs to another player. Of a
  // label such as "Rimuovi il giocatore A B" the last word, "B", is kept for the search further
  // down.
  const name = (await removals(page).first().getAttribute('aria-label'))?.split(' ').at(-1) ?? '';
  await removals(page).first().click();
  await expect(roster(page)).toHaveCount(24);
  // The message about a failed change is looked for only after the teams have been read a third
  // time; an earlier look could come before the page had made up its mind.
  await expect.poll(async () => (await sandbox.countCalls())['/main/season/teams']).toBeGreaterThan(2);
  await expect(page.getByText(changeRefused)).toBeHidden();

  // Planned three times, so that a repeated request would be refused as well. The row that was
  // removed has to come back, which leaves the count at 24.
  await sandbox.planReply(CHANGE, { status: 409, times: 3 });
  await removals(page).first().click();
  await expect(page.getByText(changeRefused)).toBeVisible();
  await expect(roster(page)).toHaveCount(24);

  const other = await newPhone();
  await openSignedIn(other);
  await openTeam(other);
  await expect(roster(other)).toHaveCount(24);
  // The last player goes here, while the first page removed its first one, so the two phones
  // change different places. The server now has 23 players.
  await removals(other).last().click();
  await expect(roster(other)).toHaveCount(23);

  await page.getByTestId('add-player-team-aut-btn').click();
  await page.getByPlaceholder('Cerca giocatore', { exact: true }).fill(name);
  await page.getByTestId('bottom-modal-CTM').getByTestId(/^row-/).first().click();
  // His removal on the other phone stands.
  await expect(roster(page).filter({ hasText: new RegExp(name, 'i') })).toHaveCount(1);
  // The 23 players that the other phone left and the one added here make 24. Had the page sent its
  // own 24 with the new one, there would be 25.
  await expect(roster(page)).toHaveCount(24);
});

test('each league has its own squad, and each index and criterion its own best eleven', async ({
  page,
  sandbox,
}) => {
  await addMantraLeague(sandbox);
  await openSignedIn(page);
  await openTeam(page);
  // A player of the squad that is shown first serves as its mark: once the other league is chosen,
  // his button has to be gone.
  const rival = await removals(page).first().getAttribute('aria-label');
  await page.getByTestId('league-chip-1-CF').click();
  await expect(page.getByRole('button', { name: rival ?? '', exact: true })).toHaveCount(0);
  await expect(roster(page)).toHaveCount(25);

  // Both figures of the starting criterion are kept, as the later steps are measured against them.
  const byScore = { fmv: await promised(page, 'fmv'), deployability: await promised(page, 'deployability') };
  await page.getByRole('button', { name: 'Ottimizza Modulo' }).click();
  await page.getByRole('button', { name: 'Fanta Media Voto', exact: true }).click();
  // Choosing by average has to raise this figure and lower the other one. The poll waits until the
  // recap has changed, so that the value read next belongs to the new eleven.
  await expect.poll(() => promised(page, 'fmv')).toBeGreaterThan(byScore.fmv);
  const byAverage = await promised(page, 'deployability');
  expect(byAverage).toBeLessThan(byScore.deployability);

  // Whoever comes back to an index finds its best eleven, not the one that he had put together last.
  await page.getByTestId('index-chip-1-CF').click();
  await expect.poll(() => promised(page, 'deployability')).not.toBe(byAverage);
  await page.getByTestId('index-chip-0-CF').click();
  // Back at the first index the figure has to be exactly the one from the start, and not the one
  // that choosing by average had left.
  await expect.poll(() => promised(page, 'deployability')).toBe(byScore.deployability);
});

test('a mantra league’s pages list mantra roles, and its lineup goes by what is known when it is opened', async ({
  page,
  sandbox,
}) => {
  // The clock has to be in place before the app loads, so that the app's timers and dates follow
  // it from the beginning.
  await page.clock.install();
  await addMantraLeague(sandbox);
  await openSignedIn(page);
  await openTeam(page);
  await page.getByRole('button', { name: 'Lega dei Navigli' }).click();
  // A path that has not been called yet has no count, which stands for zero here.
  const readings = async () => (await sandbox.countCalls())['/main/exp-lineups'] ?? 0;
  const before = await readings();
  await page.goBack();
  // This is one minute and one second. The passing of time away from the page must cause no new
  // reading; opening the page again must cause exactly one.
  await page.clock.fastForward('01:01');
  expect(await readings()).toBe(before);
  await openTeam(page);
  await expect.poll(readings).toBe(before + 1);

  await sandbox.push({ type: 'navigate', where: 'Stagione', text: 'La tua lega' });
  await page.getByTestId('Giocatori-btn-MTB').click();
  const ranking = page.getByTestId('players-page').getByTestId(/^row-/);
  await expect(ranking.filter({ hasText: 'Pc' }).first()).toBeVisible();
});

test('nobody is recommended without an index or a match to come', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  // A sign-in has to be renewed after a year.
  expectedErrors.push(/status of 401/);
  await openSignedIn(page);
  await openTeam(page);
  // Planned when the page is already open, so that the change of index below is what meets the
  // empty answer.
  await sandbox.planReply('/main/deployability', { body: [], times: 10 });
  await page.getByTestId('index-chip-1-CF').click();
  await expect(page.getByText('non ha ancora pubblicato il suo indice')).toBeVisible();
  await expect(page.getByTestId('recap-fmv')).toBeHidden();
  await page.getByTestId('index-chip-0-CF').click();
  await expect(page.getByTestId('recap-fmv')).toBeVisible();

  // A year of 365 days, 31,536,000,000 ms, leads past the matches that the sandbox knows. The open
  // page notices nothing by itself until `comeBack` makes it look again.
  await sandbox.setClock(Date.now() + YEAR);
  await comeBack(page);
  await expect(page.getByText('Non sono ancora presenti le probabili formazioni.')).toBeVisible();
  await expect(page.getByTestId('recap-fmv')).toBeHidden();
  // The recap goes, but the squad does not depend on matches and stays complete.
  await expect(roster(page)).toHaveCount(25);
});

test('a league made on another phone is there when the person comes back', async ({ page, sandbox }) => {
  const newcomer = { email: 'due.telefoni@brivolo.example', password: 'forza-brivolo' };
  await page.goto('/');
  await register(page, newcomer);
  await page.getByTestId('home-optimiser').click();
  await expect(page.getByTestId('create-league')).toBeVisible();

  const { id_token } = await post(sandbox, '/gateway/prod/auth/email/login', newcomer);
  // Three players are enough to tell this league apart: the page has to show three rows in the
  // end.
  const players = worldPlayers.slice(0, 3).map(({ player_id }) => player_id);
  const league = { name: 'Lega del Treno', type: 'classic', fantateam_name: 'Capotreni', players };
  await post(sandbox, '/main/season/create', league, id_token);
  // The page has been open since before the league existed, and is not reloaded. The event has to
  // be enough to make it ask for the leagues again.
  await comeBack(page);
  await expect(roster(page)).toHaveCount(3);
  await expect(page.getByTestId('create-league')).toBeHidden();
});

test('who follows no league is shown where to make one, and can look around without', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await register(page, { email: 'nuova.arrivata@brivolo.example', password: 'forza-brivolo' });
  await expect(page.getByTestId('home-optimiser')).toBeVisible();
  // The push asks for the season page, but without a league the form for making one has to appear
  // in its place.
  await sandbox.push({ type: 'navigate', where: 'Stagione', text: 'La tua lega' });
  await expect(page.getByPlaceholder('Inserisci il nome della tua lega')).toBeVisible();

  await page.goBack();
  await page.getByTestId('open-my-team').click();
  await expect(page.getByTestId('create-league')).toBeVisible();
  await page.getByTestId('close-my-team').click();
  await page.getByTestId('Giocatori-btn-MTB').click();
  await expect(page.getByTestId('players-page').getByTestId(/^row-/).first()).toBeInViewport();
});
