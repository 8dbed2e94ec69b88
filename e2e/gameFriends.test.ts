/*
 * Follows managers who deal with each other in the game: becoming friends, agreeing on a match,
 * joining rooms and scrolling through a very long list of friends. Several steps lose the server's
 * answer on purpose, and the page must still reach the right state without showing a failure.
 * Notifications are pushed through the sandbox and reach all open phones, so one call moves both
 * managers to the same page. Failure watchers are started before the critical clicks and
 * questioned at the end.
 */
import type { Page } from '@playwright/test';
import { friends } from './support/auctions';
import { watchFailures } from './support/failures';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * The first friend is skipped; the second and third are the two managers of these tests.
 */
const [, ornella, tullio] = friends;

async function start(page: Page, person: typeof ornella) {
  await page.goto('/');
  await signIn(page, person);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
}

test('two managers become friends by link, agree on a match and find its result', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  // The pattern covers both match requests, whose answers are broken off or refused below.
  expectedErrors.push(/(update|request)-friend-match/);
  await sandbox.setMatchDay(25);
  const other = await newPhone();
  await Promise.all([start(page, ornella), start(other, tullio)]);
  const open = (where: string) => sandbox.push({ type: 'navigate', where });

  await open('Amici');
  await other.goto(await page.getByTestId('friend-link').innerText());
  await expect(other.getByText('Amicizia accettata!')).toBeVisible();

  await open('Match Amici');
  // Watching begins before the first lost answer; the returned function is called only at the end
  // and tells whether a failure was seen in between.
  const hasFailed = await watchFailures(page);
  await sandbox.planReply('/game/request-friend-match', { breakOff: 'reply' });
  await page.getByTestId('challenge-friend').click();
  await expect(page.getByText('Richiesta Inviata')).toBeVisible();

  // The friendship link took this phone to another address, so it loads the app again before the
  // notification opens the matches.
  await other.reload();
  await expect(other.getByTestId('Home-btn-MTB')).toBeVisible();
  await open('Match Amici');
  const hasOtherFailed = await watchFailures(other);
  await other.getByTestId('challenge-friend').click();
  await expect(other.getByText('Richiesta Inviata')).toBeVisible();
  await page.getByTestId('close-friendly').click();
  // Opens the page afresh on both phones, so each now has the other's challenge to accept.
  await open('Match Amici');
  const acceptance = page.getByTestId('accept-challenge');
  // The button must be ready here before the other manager accepts. This page then still offers an
  // acceptance that has become superfluous.
  await expect(acceptance).toBeEnabled();
  await sandbox.planReply('/game/update-friend-match', { breakOff: 'reply' });
  await other.getByTestId('accept-challenge').click();
  // The s flag lets the dot match line breaks too, as the two names may stand on separate lines.
  const agreed = /OrnellaBravetti.*TullioGaspardi/s;
  await expect(other.getByTestId('friendly-match')).toContainText(agreed);
  await expect(other.getByTestId('accept-challenge')).toHaveCount(0);
  // The game refuses the second acceptance: there is the match already.
  await acceptance.click();
  await expect(page.getByTestId('friendly-match')).toContainText(agreed);
  await expect(acceptance).toHaveCount(0);
  // The refused acceptance must end in the agreed match and not in an error dialog.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect([await hasFailed(), await hasOtherFailed()]).toEqual([false, false]);

  // Moving on from match day 25 to 26 lets the agreed match be played, and the reloads fetch its
  // result.
  await sandbox.setMatchDay(26);
  for (const phone of [page, other]) {
    await phone.reload();
    await expect(phone.getByTestId('Home-btn-MTB')).toBeVisible();
  }
  await open('Brivolo Manager');
  const result = (phone: Page) => phone.getByTestId('previous-results').getByTestId('match-prev-1');
  await expect(result(page)).toHaveAttribute('aria-label', 'TullioGaspardi');
  const goals = /\d+ - \d+/;
  await expect(result(page)).toHaveText(goals);
  // Cuts the bare score, such as "2 - 1", out of the text. The expectation above has already
  // waited for one, so the pattern finds it, and the other phone must show the same score.
  const [end = ''] = goals.exec(await result(page).innerText()) ?? [];
  await expect(result(other)).toHaveAttribute('aria-label', 'OrnellaBravetti');
  await expect(result(other)).toContainText(end);
});

test('a room that has begun invites nobody, one that refuses stays open, one that was joined shows its ranking', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/join-prize-room/);
  await sandbox.setMatchDay(25);
  await start(page, ornella);
  await sandbox.push({ type: 'navigate', where: 'Rooms' });
  // The same locator serves all three rooms, since it is looked up again each time it is used.
  const join = page.getByTestId('join-room');

  await expect(page.getByTestId('room-Torneo dei Maestri')).toContainText('iniziata');
  await page.getByTestId('room-Torneo dei Maestri').click();
  await expect(join).toHaveText(/Competizione già iniziata/i);
  await expect(join).toBeDisabled();
  await page.goBack();

  await page.getByTestId('room-Notte dei Capi').click();
  // The refusal travels in the body of the answer; the page has to show its text and keep the
  // button usable for another attempt.
  await sandbox.planReply('/game/join-prize-room', { body: { errorCode: 'FULL', errorText: 'Al completo' } });
  await join.click();
  await expect(page.getByText('Al completo')).toBeVisible();
  await page.getByTestId('problem-x-close-btn').click();
  await expect(join).toBeEnabled();
  const hasFailed = await watchFailures(page);
  // Joining goes through although its answer is lost, so the ranking with the manager's name must
  // appear instead of a problem.
  await sandbox.planReply('/game/join-prize-room', { breakOff: 'reply' });
  await join.click();
  await expect(page.getByTestId('room-ranking')).toContainText('OrnellaBravetti');
  expect(await hasFailed()).toBe(false);
  await page.goBack();

  // The filter makes sure that this room has not begun yet, so the button is disabled because of
  // the earlier registration and not because of the start.
  await page.getByTestId('room-Sfida alla Palestra').filter({ hasText: 'inizia tra' }).click();
  await expect(join).toHaveText(/Sei già iscritto/i);
  await expect(join).toBeDisabled();
});

test('people from the leagues become friends although no answer reaches either of them', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/friend-request/);
  const other = await newPhone();
  await Promise.all([start(page, ornella), start(other, tullio)]);
  await sandbox.push({ type: 'navigate', where: 'Amici' });
  const phones = [page, other];
  // Each phone has its own watcher, started before either request loses its answer.
  const failures = await Promise.all(phones.map(watchFailures));

  await sandbox.planReply('/game/create-friend-request', { breakOff: 'reply' });
  await page.getByTestId('add-TullioGaspardi').click();
  // Planned only after the request was sent from the first phone, since it concerns the second
  // manager's acceptance.
  await sandbox.planReply('/game/respond-friend-request', { breakOff: 'reply' });
  await other.getByTestId('accept-friend').click();
  // Both sides must show the friendship, although neither the request nor the acceptance was
  // answered.
  for (const phone of phones) await expect(phone.getByTestId('remove-friend')).toBeVisible();
  await expect(other.getByTestId('friend-OrnellaBravetti')).toBeVisible();
  await expect(page.getByTestId('friend-TullioGaspardi')).toBeVisible();
  for (const hasFailed of failures) expect(await hasFailed()).toBe(false);
});

test('hundreds of friends stay within reach below as many requests, whatever is odd among the suggestions', async ({
  page,
  sandbox,
}) => {
  // Builds friendships between numbered strangers and the signed-in manager. The status becomes
  // part of id and name, so crowd('pending', 100) runs from "pending 0" to "pending 99" and cannot
  // collide with the accepted ones.
  const crowd = (status: string, count: number) =>
    Array.from({ length: count }, (_, place) => ({
      friendship_id: `${status}-${place}`,
      user_one: `${status}-${place}`,
      user_two: 'ornella',
      status,
      user_one_info: { user_id: `${status}-${place}`, username: `${status} ${place}` },
    }));
  const friendships = [...crowd('pending', 100), ...crowd('accepted', 400)];
  // The high number of repetitions keeps the crowd in place however often the page asks for the
  // list again.
  await sandbox.planReply('/game/get-friendships-new', { body: friendships, times: 1000 });
  const suggestions = [
    {},
    { username: 'Senza numero' },
    { user_id: 'a' },
    { user_id: 'b', username: 'Berta' },
  ];
  await sandbox.planReply('/game/recommended-friends', { body: suggestions });
  await start(page, ornella);
  await sandbox.push({ type: 'navigate', where: 'Amici' });
  await expect(page.getByTestId('add-Berta')).toBeVisible();
  // Two of the four suggestions carry a user_id and can be added, one of them even without a
  // username. The empty one and the one with only a name are left out.
  await expect(page.getByTestId(/^add-/)).toHaveCount(2);

  // The wheel scrolls whatever lies below the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 400);
  await expect(page.getByTestId('friend-accepted 0')).toBeInViewport();
  await page.getByTestId('friend-requests-more').click();
  await expect(page.getByTestId('friend-pending 4')).toBeVisible();
  // One turn of the wheel may not reach the end, so scrolling is repeated until the last of the
  // 400 friends, number 399, is in view. The short timeout keeps each attempt from waiting long
  // before the next turn.
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(page.getByTestId('friend-accepted 399')).toBeInViewport({ timeout: 100 });
  }).toPass();
  // Of 500 friendships fewer than 50 elements may exist at once: rows out of view must not stay in
  // the document.
  expect(await page.getByTestId(/^friend-/).count()).toBeLessThan(50);
});
