/*
 * Checks the ranking and the list of players: their filters, search, sorting and columns, and what
 * the list shows while ownership is unknown. openList switches over from the statistics page, so
 * openRanking or a tap on its tab has to come first. Rows in both views have test ids that begin
 * with "row-", which is why they are sought inside the container of their view.
 */
import type { Locator, Page } from '@playwright/test';
import type { SeasonTeam } from '@/store/records/seasons';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const TEAMS = '/main/season/teams';

const ranking = (page: Page) => page.getByTestId('ranking');
const list = (page: Page) => page.getByTestId('list-players');
const rankedRows = (page: Page) => ranking(page).getByTestId(/^row-/);
const listedRows = (page: Page) => list(page).getByTestId(/^row-/);

/**
 * A row's text begins with its place. The non-digit after it keeps place 1 from matching 10 or 12
 * as well.
 */
const placed = (page: Page, place: number) =>
  rankedRows(page).filter({ hasText: new RegExp(`^${place}\\D`) });

async function openRanking(page: Page) {
  await openSignedIn(page);
  await page.getByTestId('home-data_label').click();
  await expect(rankedRows(page).first()).toBeInViewport();
}

async function openList(page: Page) {
  await page.getByTestId('Listone-btn-MTB').click();
  await expect(listedRows(page).first()).toBeInViewport();
}

/** Opens the filters' sheet, which tells the lists when it goes down. */
async function filter(page: Page, from: string, ...choices: string[]) {
  await page.getByTestId(from).click();
  for (const choice of choices) await page.getByTestId(choice).click();
  await page.getByTestId('filter-dialog-page-close').click();
  await expect(page.getByTestId('filter-dialog-page')).toHaveCount(0);
}

test('the ranking goes by what one chooses, and its figures are those of the player’s sheet', async ({
  page,
}) => {
  await openRanking(page);
  const statistic = page.getByTestId('ranking-statistic');
  await expect(statistic).toHaveText(/^FMV/);
  const leader = await placed(page, 1).innerText();
  await statistic.click();
  await page.getByTestId('Gol Totali-chip-SS').click();
  await expect(statistic).toHaveText(/^Gol Totali/);
  await expect(page.getByTestId('stats-selector')).toHaveCount(0);
  await expect(placed(page, 1)).not.toHaveText(leader);

  await filter(page, 'ranking-filters', 'INT-stats-list', 'C-stats-list');
  await expect(placed(page, 1)).toContainText('Inter');
  await expect(rankedRows(page).filter({ hasNotText: 'Inter' })).toHaveCount(0);
  // The row's text has one item to a line: the fourth is taken as the name and the sixth as the
  // goals.
  const [, , , name = '', , goals = ''] = (await placed(page, 2).innerText()).split('\n');
  await placed(page, 2).click();
  const sheet = page.getByTestId('player-sheet');
  await expect(sheet.getByText(name)).toBeInViewport();
  // Reads the label's parent as a whole, so the figure has to stand right beside its label: 7
  // goals give "7Gol Totali".
  await expect(sheet.getByText('Gol Totali', { exact: true }).locator('..')).toHaveText(`${goals}Gol Totali`);
  await page.getByTestId('player-sheet-close').click();

  await page.getByTestId('ranking-filters').click();
  await page.getByTestId('search-filter').click();
  await page.getByTestId('search-player-CTM').fill(name);
  await page.getByTestId('bottom-modal-CTM').getByTestId(/^row-/).filter({ hasText: name }).click();
  await expect(page.getByTestId('filter-dialog-page').getByTestId(/-chip$/)).toBeVisible();
  await page.getByTestId('filter-dialog-page-close').click();
  // The filters still apply, so the pinned player keeps the second place that he had among those
  // rows.
  await expect(page.getByTestId('ranking-pinned').getByTestId(/^row-/)).toHaveText(/^2\D/);
  await expect(page.getByTestId('ranking-pinned')).toContainText(name, { ignoreCase: true });
});

test('the list is searched and sorted, and keeps the columns that one chose', async ({ page }) => {
  await openRanking(page);
  await openList(page);
  const search = page.getByTestId('list-players-search');
  await search.fill('ARE');
  await expect(listedRows(page).filter({ hasNotText: /are/i })).toHaveCount(0);
  await search.fill('nessuno si chiama così');
  await expect(list(page).getByText('Nessun giocatore')).toBeInViewport();
  await page.getByTestId('Ranking-btn-MTB').click();
  await page.getByTestId('Listone-btn-MTB').click();
  await expect(search).toHaveValue('nessuno si chiama così');
  // Clears the search, or no rows would be left for the sorting below.
  await search.fill('');

  const column = (name: string) => list(page).getByRole('button', { name, exact: true });
  await expect(column('Mv')).toBeInViewport();
  await page.getByTestId('filter-stats-btn-FS').click();
  await page.getByTestId('mv-stat').click();
  await page.getByTestId('multi-selection').getByRole('button', { name: 'Conferma' }).click();
  await expect(column('Mv')).toHaveCount(0);
  await column('Fmv').click();
  const best = await listedRows(page).first().innerText();
  // A second tap on the same heading turns the order round, so another row comes first.
  await column('Fmv').click();
  await expect(listedRows(page).first()).not.toHaveText(best);

  await page.reload();
  await page.getByTestId('home-data_label').click();
  await openList(page);
  await expect(column('Fmv')).toBeInViewport();
  await expect(column('Mv')).toHaveCount(0);
});

test('nobody passes for a free player before it is known who is owned', async ({ page, expectedErrors }) => {
  expectedErrors.push(/status of 400/);
  let isRefused = true;
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Reads isRefused anew for each request: first it answers with 400, later it holds the request
  // until answer is called.
  await page.route(`**${TEAMS}`, async (route) => {
    if (isRefused) return route.fulfill({ status: 400, json: {} });
    await answered;
    await route.continue();
  });
  await openRanking(page);
  await openList(page);
  await filter(page, 'list-players-filters', 'released');
  const retry = list(page).getByTestId('load-retry');
  await expect(retry).toBeVisible();
  // Without the teams nobody can be told to be free, so the list offers a retry and no rows.
  await expect(listedRows(page)).toHaveCount(0);

  isRefused = false;
  // Not awaited yet: the route holds the request until answer is called, so waiting here would
  // never end.
  const reply = page.waitForResponse(`**${TEAMS}`);
  await retry.click();
  await expect(list(page).getByRole('progressbar')).toBeVisible();
  await expect(listedRows(page)).toHaveCount(0);
  answer();
  const teams: SeasonTeam[] = await (await reply).json();
  const owned = new Set(
    teams.flatMap(({ season_team_players }) =>
      season_team_players.map(({ player_id }) => `row-${player_id}`),
    ),
  );
  // The inner function runs in the browser and cannot see the test's variables, so the ids are
  // handed over, as an array.
  const ownedAmong = (rows: Locator) =>
    rows.evaluateAll(
      (shown, ids) => shown.filter((row) => ids.includes(row.dataset.testid ?? '')).length,
      [...owned],
    );
  await expect(listedRows(page).first()).toBeInViewport();
  expect(await ownedAmong(listedRows(page))).toBe(0);
  await filter(page, 'list-players-filters', 'all');
  // Proves that the count can find owned players at all. Otherwise the 0 above might only mean
  // that the ids never match.
  await expect.poll(() => ownedAmong(listedRows(page))).toBeGreaterThan(0);
});
