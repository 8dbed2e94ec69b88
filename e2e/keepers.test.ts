/*
 * Checks the page that pairs goalkeepers by club: choosing and clearing clubs, reading the wide
 * table of pairs, asking again after a failed load, and waiting for the release. The small
 * locators at the top are shared by the tests, and a club's accessible name serves as the record
 * of what is chosen in its row. Planned replies and the fake clock are set up before the page is
 * opened, since it asks for its data on opening.
 */
import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const GUIDE = '/main/guida';

const openKeepers = (page: Page) => page.getByRole('button', { name: 'Abbinamenti', exact: true }).click();
const club = (page: Page, row: number) => page.getByTestId(`keeper-club-${row}`);
const retry = (page: Page) => page.getByTestId('load-retry');

/**
 * A string must match the whole name, so the bare label proves that the row is empty.
 */
const expectClub = (page: Page, row: number, name?: string) =>
  expect(club(page, row)).toHaveAccessibleName(name ? `Scegli Squadra: ${name}` : 'Scegli Squadra');

async function choose(page: Page, row: number, name: string) {
  await club(page, row).click();
  const dialog = page.getByRole('dialog', { name: 'Scegli Squadra' });
  // Clubs are radios while "Svuota Campo" is a button; or() takes whichever of the two exists
  // under that name.
  await dialog.getByRole('radio', { name }).or(dialog.getByRole('button', { name })).click();
  await expect(dialog).toBeHidden();
}

test('a person pairs goalkeepers, reads the pairs of all clubs, and finds the choice again', async ({
  page,
}) => {
  await openSignedIn(page);
  await openKeepers(page);
  await expectClub(page, 1, 'Atalanta');
  await expectClub(page, 2, 'Bologna');
  const index = page.getByTestId('matchingIndex');
  await expect(index).toContainText('/100');
  // Kept so that adding a third club can be seen to change the index.
  const ofTwo = await index.innerText();

  await choose(page, 3, 'Juventus');
  await expectClub(page, 3, 'Juventus');
  await expect(index).not.toHaveText(ofTwo);
  await choose(page, 1, 'Svuota Campo');
  await expectClub(page, 1);

  const pairs = page.getByTestId('keeper-pairs');
  const lastRow = pairs.getByRole('button', { name: 'Verona' });
  // Scrolling down to the last row leaves its namesake column out of sight to the right, which
  // gives the sideways scroll something to reveal.
  await lastRow.scrollIntoViewIfNeeded();
  const heading = page.getByTestId('keeper-partners').getByRole('button', { name: 'Verona' });
  await expect(heading).not.toBeInViewport();
  // The wheel acts on whatever lies under the mouse, so the pointer must be over the table first.
  await lastRow.hover();
  await page.mouse.wheel(3000, 0);
  await expect(heading).toBeInViewport({ ratio: 1 });
  // The row's own button has to stay in view while the columns move sideways.
  await expect(lastRow).toBeInViewport({ ratio: 0.6 });

  await page.getByRole('button', { name: 'Indietro' }).click();
  await openKeepers(page);
  await expectClub(page, 3, 'Juventus');
  await page.reload();
  await openKeepers(page);
  // The cleared row must stay empty after a reload and not fall back to Atalanta, with which it
  // started.
  await expectClub(page, 1);
  await expectClub(page, 2, 'Bologna');
  await expectClub(page, 3, 'Juventus');
});

test('a guide that is not out yet, or out of reach, can be asked for again', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 502/);
  await openSignedIn(page);
  // Plans are used up in order: opening gets the empty list, the first retry gets the 502, and the
  // second retry finds no plan left and loads normally.
  await sandbox.planReply(GUIDE, { body: [] });
  await sandbox.planReply(GUIDE, { status: 502 });
  await openKeepers(page);
  await expect(page.getByText(/non sono ancora usciti/)).toBeVisible();
  await expect(club(page, 1)).toHaveCount(0);
  await retry(page).click();
  await expect(page.getByText(/^Non riusciamo a raggiungere Brivolo/)).toBeVisible();
  await retry(page).click();
  await expect(club(page, 1)).toBeVisible();
});

test('the page counts down to its release and opens by itself', async ({ page, sandbox }) => {
  const release = new Date(Date.now() + 90 * 60_000);
  // The Swedish format gives "YYYY-MM-DD HH:MM:SS"; with a T for the space it becomes a Roman
  // wall-clock time without a zone.
  const inRome = release.toLocaleString('sv-SE', { timeZone: 'Europe/Rome' }).replace(' ', 'T');
  await sandbox.planReply('/remote-config/', { body: { goalkeeper_release_date: inRome }, times: 5 });
  // Must precede the first load, so that the app's timers run on the clock that fastForward moves.
  await page.clock.install();
  await openSignedIn(page);
  await openKeepers(page);
  await expect(page.getByText('La griglia dei portieri sarà disponibile tra')).toBeVisible();
  // Just under 90 minutes are left, so the second number is 1. After 60 minutes it is 0, and after
  // 31 more, 91 in total, the release has passed.
  await expect(page.getByRole('timer')).toContainText(/^0\D+1\D/);

  await page.clock.fastForward('01:00:00');
  await expect(page.getByRole('timer')).toContainText(/^0\D+0\D/);
  await page.clock.fastForward('00:31:00');
  await expect(club(page, 1)).toBeVisible();
  await expect(page.getByRole('timer')).toHaveCount(0);
});
