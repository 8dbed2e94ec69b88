/*
 * Draws creators, opens rewards and packs, and makes managerial choices, with refusals and lost
 * answers in between. Before each test the sandbox is set to a day without a special event, and
 * only then does the manager sign in. Pages are opened by pushed messages. A refusal must be shown
 * and change nothing, while a lost answer must lead to the same result as one that arrived.
 */
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { watchFailures } from './support/failures';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

/** Has a team, and has played. */
const ornella = { email: 'ornella.bravetti@brivolo.example', password: settings.demo.password };

/** Without a special event, whose invitation would come up over the pages. */
const quietDay = 25;

const openPage = (sandbox: Control, where: string) => sandbox.push({ type: 'navigate', where });

test.beforeEach(async ({ page, sandbox }) => {
  // Set before the page loads, so the app knows no other day.
  await sandbox.setMatchDay(quietDay);
  await page.goto('/');
  await signIn(page, ornella);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
});

test('a refused draw leads nowhere, one without an answer to the creator who was drawn', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  await openPage(sandbox, 'Scegli Creator');
  const draw = page.getByTestId('extract-creator');
  // Nothing can be drawn until a level has been chosen.
  await expect(draw).toBeDisabled();
  await page.getByTestId('creator-level-info-1').click();
  const list = page.getByRole('dialog', { name: 'Capi Palestra Fanta' });
  const creators = list.getByTestId(/^creator-/);
  // allInnerTexts does not wait, so the first creator must be there before the names are
  // collected.
  await expect(creators.first()).toBeVisible();
  const names = await creators.allInnerTexts();

  // The profile lies over the list, which is there again afterwards.
  await creators.first().click();
  await expect(list).toBeHidden();
  await page.goBack();
  await expect(list).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByTestId('creator-level-1').click();
  // The refusal must keep the manager on this page, where the same button is clicked again below.
  await sandbox.planReply('/game/extract-creator', {
    body: { errorCode: 'CLOSED', errorText: 'Estrazione sospesa' },
  });
  await draw.click();
  const problem = page.getByRole('dialog', { name: 'Errore' });
  await expect(problem).toContainText('Estrazione sospesa');
  await page.keyboard.press('Escape');

  // The draw takes place and its answer is lost. The app has to find out who was drawn instead of
  // showing an error.
  await sandbox.planReply('/game/extract-creator', { breakOff: 'reply' });
  await draw.click();
  await expect(page.getByRole('heading', { name: 'Capo Palestra Estratto' })).toBeVisible();
  const drawn = page.getByTestId('drawn-creator');
  await expect(drawn).toBeVisible();
  // The names come from the list of level 1, the level chosen for this draw.
  expect(names).toContain(await drawn.innerText());
});

test('a reward or pack that fails holds up none of the others, and a lost answer costs no card', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  const next = page.getByTestId('unpacking-next').last();
  const reward = page.getByTestId('reward-name');
  const problem = page.getByRole('dialog', { name: 'Errore' });
  const hasFailed = await watchFailures(page);

  await openPage(sandbox, 'Sbusta');
  await expect(next).toHaveText('Apri Prossimo');
  await sandbox.planReply('/game/open-reward', { breakOff: 'reply' });
  // How many rewards there are is not fixed: the loop runs until the button no longer offers
  // another one.
  do {
    const shown = await reward.innerText();
    await next.click();
    // Waits for the next reward by its name, which works as long as two in a row are named
    // differently.
    await expect(reward).not.toHaveText(shown);
    // The label is read right after this, so the button must have settled first.
    await expect(next).toBeEnabled();
  } while ((await next.textContent()) === 'Apri Prossimo');
  expect(await hasFailed()).toBe(false);

  // The last reward leads on to the packs, and so does the page for somebody with packs alone.
  await sandbox.planReply('/game/use-consumable', { breakOff: 'request', times: 2 });
  // Uses up the first of the two broken requests. The second meets the page when it is opened
  // again, where it asks for a pack without a click.
  await next.click();
  await expect(problem).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByText('Indietro').last().click();
  await openPage(sandbox, 'Sbusta');
  await expect(problem).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: "L'ora dello sbusto" })).toBeVisible();
  const cards = page.getByTestId('card-stack').locator('> *');
  // The failed request has brought no cards, and the button offers the pack again.
  await expect(cards).toHaveCount(0);
  await expect(next).toHaveText('Apri Prossimo Pacchetto');
  // The pack is opened on the server though the answer is lost, so its five cards must still
  // appear.
  await sandbox.planReply('/game/use-consumable', { breakOff: 'reply' });
  await next.click();
  const top = page.getByTestId('top-card');
  // Every double tap may remove one card only. If both taps counted, 5 would be followed by 3, and
  // the wait for 4 would fail.
  for (const left of [5, 4, 3, 2, 1]) {
    await expect(cards).toHaveCount(left);
    await expect(top).toBeVisible();
    // The second tap finds the same card.
    await top.dblclick();
  }
  // The last card gives way to the other pack.
  await expect(cards).toHaveCount(5);
  await expect(problem).toBeHidden();
});

test('the chest counts at once what a choice has brought: rewards and packs', async ({ page, sandbox }) => {
  const chest = page.getByTestId('game-rewards');
  // Takes the number at the end of the label. Without a label or a number the match is null, which
  // Number turns into 0.
  const unopened = async () => Number(/\d+$/.exec((await chest.getAttribute('aria-label')) ?? ''));
  await openPage(sandbox, 'Brivolo Manager');
  await expect(chest).toBeVisible();
  await openPage(sandbox, 'ManagerialChoices');
  // Day, option and what the chest gains by it: starting from 4, the first choice makes 5 and the
  // second 7.
  for (const [day, option, gain] of [
    [23, 'Un cimelio', 1],
    [25, 'Edicola', 2],
  ] as const) {
    await page.getByTestId(`choice-${day}`).click();
    await page.getByRole('radio', { name: option }).click();
    // Read before confirming, so each gain is measured against the count just before it.
    const before = await unopened();
    await page.getByTestId('confirm-choice').click();
    await expect.poll(unopened).toBe(before + gain);
  }
});
