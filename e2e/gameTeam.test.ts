/*
 * Plays the team game end to end against a sandbox that can lose replies, push navigation and play
 * a match day. Teams are cut from the sandbox's own players, sorted by price within each role, so
 * a slice from the front is cheap and one from the back is dear. Most tests write a team into the
 * app's saved state and restart the page; one builds it by taps through the player search. Order
 * matters throughout: a team is confirmed before kick-offs are moved or the live score is read.
 * The last test works out the score from raw statistics and compares it with the one on screen.
 */
import type { Page } from '@playwright/test';
import type { ClassicRole } from '@/store/records/players';
import { settings } from '../sandbox/settings';
import { worldPlayers } from '../sandbox/world/players';
import { playedSeason } from '../sandbox/world/players/playedSeason';
import { currentSeason } from '../sandbox/world/players/seasonCodes';
import { lastDay } from '../sandbox/world/season';
import { openSignedIn, register } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Sorting touches only the new array that filter returns, so worldPlayers keeps its order.
 * Ascending fvm gives the slices below their meaning: slice(0, 3) takes the three cheapest,
 * slice(-4) the four dearest.
 */
const ofRole = (role: ClassicRole) =>
  worldPlayers
    .filter((player) => player.role === role && player.lastDay === lastDay)
    .sort((one, other) => one.fvm - other.fvm);
const keepers = ofRole('P');
const defenders = ofRole('D');
const midfielders = ofRole('C');
const forwards = ofRole('A');
/** Together they cost more than a manager has. */
const stars = forwards.slice(-4);
/**
 * The tenth cheapest keeper. The prepared teams use keepers 0 to 2, so he is free to be swapped
 * in.
 */
const [reserve] = keepers.slice(9);

/** A 4-3-3 that lacks the last forward. */
const begun = [
  ...[keepers[0], ...defenders.slice(0, 4), ...midfielders.slice(0, 3), ...stars.slice(0, 3)],
  ...[...keepers.slice(1, 3), ...defenders.slice(4, 8), ...midfielders.slice(3, 8), stars[3], forwards[0]],
].map((player) => player?.player_id);

/** The app finds the team when it starts again; it would write over what it is given while it runs. */
async function restartWith(page: Page, brvTeam: unknown[]) {
  // An init script runs before the app's own code on every later load of this page, not just on
  // the reload below, so a further reload writes the same team again.
  await page.addInitScript((team) => {
    // The record is JSON whose entries are JSON strings themselves, so persisted is parsed and
    // stringified on its own. The spreads keep whatever else was saved, such as the sign-in.
    const root = JSON.parse(localStorage.getItem('root') ?? '{}');
    const persisted = {
      ...JSON.parse(root.persisted ?? '{}'),
      brvTeam: team,
      notificationModalShow: Date.now(),
    };
    localStorage.setItem('root', JSON.stringify({ ...root, persisted: JSON.stringify(persisted) }));
  }, brvTeam);
  await page.reload();
}

/**
 * Fills an empty place through the player search. An occupied place has to be emptied by a click
 * first, as the callers do. Passing undefined as the player falls back to the reserve, just like
 * leaving him out.
 */
async function pick(page: Page, place: string, player = reserve) {
  await page.getByTestId(place).click();
  await page.getByTestId('search-player-CTM').fill(player?.name ?? '');
  // The row is found by id because a search by name may list several players; the name inside it
  // is matched without regard to case.
  await page
    .getByTestId(`row-${player?.player_id}`)
    .getByText(player?.name ?? '', { exact: false })
    .click();
  // Waiting for the search to go away keeps the next click from landing on it.
  await expect(page.getByTestId('CTM')).toHaveCount(0);
}

test('a new manager finishes the team that he had begun, and keeps it although the reply is lost', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  // Both requests are made to fail below, so their errors must not fail the test.
  expectedErrors.push(/save-brv-team|get-brv-info/);
  await openSignedIn(page);
  await restartWith(page, begun);
  await page.getByTestId('BRV-btn-MTB').click();
  const goOn = page.getByTestId('manager-onboarding-forward');
  for (const title of ['Benvenuto Coach!', 'Classifica', 'Medaglie dei', 'Costruisci', 'Rinnova']) {
    // The ratio of 1 waits until the slide has come fully into view; a click during the movement
    // could count for the wrong slide.
    await expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
    await goOn.click();
  }

  // The bench already holds two forwards, the fourth star and the cheapest one, so place A-2 is
  // the gap. Filling it completes the team but takes the credits below zero, which blocks the
  // button.
  await pick(page, 'A-2-BR', forwards[1]);
  await expect(page.getByText(/^-\d+$/)).toBeVisible();
  await expect(goOn).toBeDisabled();
  // Place 10 is the last of the eleven starters and holds the third star. Without him the credits
  // are no longer negative, but the team is incomplete, so the button stays disabled for another
  // reason.
  await page.getByTestId('player-index-10').click();
  await expect(page.getByText(/^-\d+$/)).toHaveCount(0);
  await expect(goOn).toBeDisabled();
  await pick(page, 'player-index-10', forwards[2]);
  await page.getByTestId('team-formation').click();
  await page.getByText('3-5-2', { exact: true }).click();
  // Place 0 is the keeper. In a 4-3-3 places 1 to 4 are defenders, in a 3-5-2 only 1 to 3 are, so
  // place 4 turns from D to C.
  await expect(page.getByTestId('player-index-4')).toContainText('C');

  // The save loses its reply and the team cannot be fetched either, so the app has to go on with
  // what it knows itself.
  await sandbox.planReply('/game/save-brv-team', { breakOff: 'reply' });
  await sandbox.planReply('/game/get-brv-info', { status: 504, times: 8 });
  await goOn.click();
  await expect(page.getByRole('timer')).toBeInViewport();
  // One call proves that the lost reply did not make the app save a second time.
  expect((await sandbox.countCalls())['/game/save-brv-team']).toBe(1);

  await sandbox.push({ type: 'navigate', where: 'BRV Crea', text: '' });
  const confirm = page.getByTestId('confirm-roster');
  await expect(page.getByTestId('team-formation')).toContainText('3-5-2');
  // Nothing has been changed yet, so there is nothing to confirm.
  await expect(confirm).toBeDisabled();
  await page.getByTestId('player-index-0').click();
  await pick(page, 'player-index-0');
  // The kick-off moves after the new keeper is picked, so the refusal comes at the confirmation
  // and not earlier. The pick is still on screen afterwards.
  await sandbox.setKickOff(0, 1);
  await confirm.click();
  await expect(page.getByText('La rosa si cambia ormai solo con il mercato')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('player-index-0')).toContainText(reserve?.name ?? '', { ignoreCase: true });
});

test('a fresh account gets to a saved lineup and a live match day by taps alone', async ({
  page,
  sandbox,
}) => {
  test.slow();
  await page.goto('/');
  await register(page, { email: 'mister.nuovo@brivolo.example', password: settings.demo.password });
  await page.getByTestId('BRV-btn-MTB').click();
  const goOn = page.getByTestId('manager-onboarding-forward');
  for (const title of ['Benvenuto Coach!', 'Classifica', 'Medaglie dei', 'Costruisci', 'Rinnova']) {
    await expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
    await goOn.click();
  }

  const offered = {
    P: keepers.slice(0, 3),
    D: defenders.slice(0, 8),
    C: midfielders.slice(0, 8),
    A: forwards.slice(0, 6),
  };
  // Spreading the string gives one letter per place, from keeper 0 to forwards 8 to 10. Each pop
  // removes the dearest player left in that role: the defenders at 7, 6, 5 and 4 start, and 0 to 3
  // remain for the bench.
  for (const [place, role] of ([...'PDDDDCCCAAA'] as ClassicRole[]).entries()) {
    await pick(page, `player-index-${place}`, offered[role].pop());
  }
  // The pops above have left 2, 4, 5 and 3 players, which are the 14 places of the bench.
  for (const [role, players] of Object.entries(offered)) {
    for (const [place, player] of players.entries()) await pick(page, `${role}-${place}-BR`, player);
  }
  await goOn.click();
  await page.getByRole('dialog').getByRole('textbox').fill('Mister Nuovo');
  await page.getByTestId('manager-username-action-btn').click();
  await expect(page.getByTestId('ranking-preview')).toContainText('Mister Nuovo');

  await page.getByTestId('open-lineup').click();
  await page.getByTestId('save-formation-LV').click();
  await page.getByTestId('creator-level-1').click();
  await page.getByTestId('extract-creator').click();
  await expect(page.getByTestId('drawn-creator')).toBeVisible();
  await page.getByTestId('unpacking-next').click();
  await page.getByRole('button', { name: 'Chiudi' }).click();
  await expect(page.getByTestId('open-lineup')).toHaveText(/^Modifica Formazione/);

  await sandbox.playMatchDay();
  await page.getByTestId('open-live').click();
  // Votes arrive after the page opens, so this waits for at least one timer among the starters.
  await expect(page.getByTestId('votes-starters').getByRole('timer')).not.toHaveCount(0);
  await expect(page.getByTestId('match-result')).toBeVisible();
});

test('two phones never undo each other’s team, and the home of each shows what the other has done', async ({
  page,
  newPhone,
  sandbox,
}) => {
  test.slow();
  const team = [...begun.slice(0, 8), ...forwards.slice(0, 3).map(({ player_id }) => player_id)];
  // The range 11 to 23 leaves out the last entry of begun, forwards[0], who already starts. That
  // gives 12 players, and the three forwards added make 15, so the final slice drops one to reach
  // 14.
  const bench = [...begun.slice(11, 23), ...forwards.slice(3, 6).map(({ player_id }) => player_id)].slice(
    0,
    14,
  );
  await openSignedIn(page);
  await restartWith(page, [...team, ...bench]);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'BRV Crea', text: '' });
  await page.getByTestId('confirm-roster').click();
  const credits = (phone: Page) => phone.getByTestId('game-credits');
  await expect(credits(page)).toBeInViewport();

  const other = await newPhone();
  await openSignedIn(other);
  await other.getByTestId('BRV-btn-MTB').click();
  const before = await credits(other).innerText();
  // Both phones open the editor before either saves, so the second one works on a team that is
  // about to be outdated.
  for (const phone of [page, other]) {
    await phone.getByTestId('tile-edit_team_label').click();
    await expect(phone.getByTestId('player-index-0')).toContainText(keepers[0]?.name ?? '', {
      ignoreCase: true,
    });
  }

  const [dear] = keepers.slice(-1);
  await page.getByTestId('player-index-0').click();
  await pick(page, 'player-index-0', dear);
  await page.getByTestId('confirm-roster').click();
  await expect(credits(page)).toBeInViewport();

  await other.getByTestId('player-index-0').click();
  await pick(other, 'player-index-0', reserve);
  await other.getByTestId('confirm-roster').click();
  await expect(other.getByRole('dialog', { name: 'Errore' })).toContainText('su un altro dispositivo');
  await other.keyboard.press('Escape');
  // The refused phone now shows the keeper chosen on the first one, its own pick is gone, and
  // there is nothing left to confirm.
  await expect(other.getByTestId('player-index-0')).toContainText(dear?.name ?? '', { ignoreCase: true });
  await expect(other.getByTestId('confirm-roster')).toBeDisabled();
  await other.goBack();
  await expect(credits(other)).not.toHaveText(before);
  await expect(credits(other)).toHaveText(await credits(page).innerText());

  // The same swap goes through now, because this phone starts from the current team.
  await other.getByTestId('tile-edit_team_label').click();
  await other.getByTestId('player-index-0').click();
  await pick(other, 'player-index-0', reserve);
  await other.getByTestId('confirm-roster').click();
  await expect(credits(other)).toBeInViewport();
  // Stands in for the first phone coming back to the foreground, which is when its home fetches
  // the credits anew.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await expect(credits(page)).toHaveText(await credits(other).innerText());
});

/** What a player's match day is worth, by his statistics. */
function statisticsOf(player_id = '') {
  const performance = playedSeason(currentSeason).performances.get(player_id)?.[settings.matchDay];
  if (!performance?.vote) return undefined;
  const { vote, ass, amm, esp, autogol, gol_subiti, gol_fatti, rigori_fatti, ...penalties } = performance;
  const good = 3 * (gol_fatti + rigori_fatti + penalties.rigori_parati) + ass;
  const bad = 3 * penalties.rigori_sbagliati + 2 * autogol + gol_subiti + 0.5 * amm + esp;
  return { vote, points: vote + good - bad, isScorer: gol_fatti > 0, isClean: gol_subiti === 0 };
}

test('the points of a first match day are those that the players’ statistics add up to', async ({
  page,
  sandbox,
}) => {
  const [P, D, C, A] = [keepers, defenders, midfielders, forwards].map((players) => {
    // Players without a vote are dropped, so no starter has to be replaced from the bench and the
    // sum stays simple.
    const rated = players.flatMap(({ player_id }) => (statisticsOf(player_id) ? player_id : []));
    const scores = (id: string) => Number(statisticsOf(id)?.isScorer);
    // Scorers come first, which lifts the total. The sort is stable, so players who are equal in
    // this stay in order of price.
    return rated.sort((one, other) => scores(other) - scores(one));
  }) as [string[], string[], string[], string[]];
  const starters = [...P.slice(0, 1), ...D.slice(0, 4), ...C.slice(0, 3), ...A.slice(0, 3)];
  const bench = [...P.slice(1, 3), ...D.slice(4, 8), ...C.slice(3, 8), ...A.slice(3, 6)];

  const [keeper, ...others] = starters.map(statisticsOf);
  const votes = others.slice(0, 4).map((defender) => defender?.vote ?? 0);
  // The mean of the keeper and the best three of four defenders. With defenders at 6, 6, 6.5 and 7
  // and a keeper at 6 it is (25.5 - 6 + 6) / 4 = 6.375, which earns 1 point.
  const mean = (votes.reduce((sum, vote) => sum + vote) - Math.min(...votes) + (keeper?.vote ?? 0)) / 4;
  const defence = mean < 6 ? 0 : mean < 6.5 ? 1 : mean < 7 ? 3 : 6;
  const players = [keeper, ...others].reduce((sum, player) => sum + (player?.points ?? 0), 0);
  const points = players + defence + (keeper?.isClean ? 0.5 : 0);
  // The first goal needs 66 points and each further one 6 more: 65.5 gives 0, 71.5 gives 1 and 72
  // gives 2. Below 60 the quotient is negative, hence the lower bound.
  const goals = Math.max(0, Math.floor((points - 60) / 6));

  await openSignedIn(page);
  await restartWith(page, [...starters, ...bench]);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'BRV Crea', text: '' });
  await page.getByTestId('confirm-roster').click();
  await expect(page.getByRole('timer')).toBeInViewport();

  // The last match is about to end.
  await sandbox.setKickOff(9, 107);
  await page.reload();
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager', text: '' });
  // Goals and total stand next to each other, perhaps with white space between them. The anchor at
  // the end ensures that no further digit follows the total.
  await expect(page.getByTestId('live-score')).toHaveText(new RegExp(`${goals}\\s*${points}$`));
});
