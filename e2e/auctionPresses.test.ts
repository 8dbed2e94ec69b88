/*
 * Taps at fixed points of the screen, as a finger does that keeps going while the buttons under it
 * change. The position of a control is measured once, then tapped through the end of a bidding or
 * through a change of step, at quick and slow paces. The room must take the taps that were meant
 * and ignore those that land on whatever has come up in the same spot.
 */
import type { Locator, Page } from '@playwright/test';
import { callPlayer, openEvening, playerOf } from './support/evening';
import { heard } from './support/heard';
import { expect, test } from './support/test';

/**
 * A point in the page's viewport, as the touchscreen expects it.
 */
interface Place {
  x: number;
  y: number;
}

async function placeOf(phone: Page, control: string): Promise<Place> {
  const button = phone.getByTestId(`asta-${control}`);
  // A trial click waits until the button is visible, still and enabled but does not press it, so
  // the measured place is the final one.
  await button.click({ trial: true });
  return middleOf(button);
}

async function middleOf(button: Locator): Promise<Place> {
  // Without a box the values fall back to 0 and the point becomes the top left corner. With x 20
  // and width 100 the middle is 70.
  const { x = 0, y = 0, width = 0, height = 0 } = (await button.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
}

/** In ms, from one tap to the next. */
const QUICK = 100;
const SLOW = 700;

/** Whatever is there by then. */
async function tap(phone: Page, { x, y }: Place, times: number, pause = QUICK) {
  for (let taps = 0; taps < times; taps += 1) {
    // Aims at coordinates and not at an element, so a button that has replaced the first one is
    // hit just the same.
    await phone.touchscreen.tap(x, y);
    // The pause also follows the last tap: five slow taps take at least 3.5 seconds.
    await phone.waitForTimeout(pause);
  }
}

for (const raise_mode of ['free', 'ordered'] as const) {
  test(`whoever taps on the bid too early bids with the next tap: ${raise_mode}`, async ({
    page,
    sandbox,
    newPhone,
  }) => {
    const phones = [page, await newPhone()] as const;
    const rules = { raise_mode, counter_time_first: 600, counter_time: 600 };
    const [, { phone }] = await openEvening(sandbox, phones, rules);
    await callPlayer(page, playerOf('P', 0));
    const bid = phone.getByTestId('asta-offer');
    await bid.waitFor();
    // Measured without waiting for the button to be enabled, since the first tap is meant to come
    // too early. The second follows 700 ms later and has to count.
    await tap(phone, await middleOf(bid), 2, SLOW);
    await expect(page.getByTestId('asta-raise-box')).toContainText('Real Ornella', { timeout: 3000 });
  });
}

test('a finger that bids on through the end of a bidding sells nobody', async ({
  page,
  sandbox,
  newPhone,
}) => {
  const phones = [page, await newPhone()] as const;
  const rules = { counter_time_first: 600, counter_time: 4 };
  const [, ornella] = await openEvening(sandbox, phones, rules);
  await callPlayer(page, playerOf('P', 0));
  await ornella.phone.getByText('2', { exact: true }).click();
  // A bid of 99 leaves hardly any room for a raise, as the teams hold 100 credits.
  await ornella.phone.getByTestId('asta-amount-entry').fill('99');
  const bid = ornella.phone.getByTestId('asta-offer');
  await expect(bid).toBeEnabled();
  // Bids from the keyboard, so the check below can also show that focus stays on the button after
  // the bid.
  await bid.press('Enter');
  await expect(page.getByTestId('asta-raise-box')).toContainText('Real Ornella');
  await expect.poll(() => heard(ornella.phone)).toContain('Real Ornella, 99 crediti');
  await expect(bid).toBeFocused();

  const offer = await placeOf(page, 'offer');
  const isOver = ornella.phone.getByText("Aspetta che l'amministratore confermi l'acquisto");
  // Keeps tapping until the bidding is over, so the end falls in the middle of the series.
  while (!(await isOver.isVisible())) await tap(page, offer, 1, SLOW);
  // More taps on the same spot, slow and then quick, must not confirm the sale. The notice would
  // go if one did, as it does after the deliberate press below.
  await tap(page, offer, 5, SLOW);
  await tap(page, offer, 10);
  await expect(isOver).toBeVisible();
  await page.getByTestId('asta-confirmPurchase').click();
  await expect(isOver).toBeHidden();
});

test('a finger that raises the amount through the end of a bidding sells nobody, at any pace', async ({
  page,
  sandbox,
  newPhone,
}) => {
  const phones = [page, await newPhone()] as const;
  const rules = { counter_time_first: 5, counter_time: 5 };
  const [, ornella] = await openEvening(sandbox, phones, rules);
  await callPlayer(page, playerOf('P', 0));
  await ornella.phone.getByTestId('asta-offer').click();
  const isOver = ornella.phone.getByText("Aspetta che l'amministratore confermi l'acquisto");
  // Each pace gets an ending of its own: the bidding is reopened after every round, and the place
  // is measured again because the layout has changed back.
  for (const pause of [350, 700, 1000, 1200]) {
    const more = await placeOf(page, 'amount-add');
    while (!(await isOver.isVisible())) await tap(page, more, 1, pause);
    await tap(page, more, 5, pause);
    // The text names the pace in the report if the check fails.
    await expect(isOver, `one tap every ${pause} ms`).toBeVisible();
    await page.getByTestId('asta-reopen').click();
    await expect(isOver).toBeHidden();
  }
});

test('in ordered bidding, a second tap on the bid folds nobody', async ({ page, sandbox, newPhone }) => {
  const phones = [page, await newPhone()] as const;
  const rules = { raise_mode: 'ordered', counter_time_first: 600, counter_time: 600 } as const;
  const [demo, ornella] = await openEvening(sandbox, phones, rules);
  await callPlayer(page, playerOf('P', 0));
  await ornella.phone.getByTestId('asta-offer').click();
  // These two teams have no phone, so their turns are skipped until it is the administrator's turn
  // to bid.
  for (const passed of ['Atletico Tullio', 'Fulviense']) {
    await page.getByRole('button', { name: `Salta turno ${passed}` }).click();
  }
  // The first tap bids and passes the turn to Ornella; the four that follow must not skip her.
  await tap(page, await placeOf(page, 'offer'), 5, SLOW);
  await expect(page.getByTestId('asta-raise-box')).toContainText(demo.team_name);
  // The button to skip her is still there and her own offer is enabled, so it is still her turn.
  await expect(page.getByRole('button', { name: 'Salta turno Real Ornella' })).toBeVisible();
  await expect(ornella.phone.getByTestId('asta-offer')).toBeEnabled();
});

test('in a drawn auction, a second tap calls, assigns and discards nobody', async ({
  page,
  sandbox,
  newPhone,
}) => {
  const phones = [page, await newPhone()] as const;
  const rules = { asta_mode: 'random', counter_time_first: 600, counter_time: 2 } as const;
  const [demo, ornella] = await openEvening(sandbox, phones, rules);
  // The first tap draws a player; the second, 100 ms later, falls on whatever has taken the
  // button's place.
  await tap(page, await placeOf(page, 'call'), 2);
  await ornella.phone.getByTestId('asta-offer').click();
  await page.getByTestId('asta-confirmPurchase').click();

  await tap(page, await placeOf(page, 'assign'), 2);
  const chips = page.getByTestId(/^assign-to-/);
  // At least one chip has to be visible first, or a count of 0 pressed chips would also hold while
  // none are shown.
  await expect(chips.first()).toBeVisible();
  await expect(chips.and(page.locator('[aria-pressed="true"]'))).toHaveCount(0);
  await page.getByTestId(`assign-to-${demo.fantateam_id}`).click();
  await tap(page, await placeOf(page, 'confirmAssignment'), 2);
  // One assignment at 1 credit takes 100 to 99, and the hidden bidding box shows that the second
  // tap has not called the next player.
  await expect(page.getByRole('button', { name: demo.team_name })).toContainText('99');
  await expect(page.getByTestId('asta-raise-box')).toBeHidden();
});
