/*
 * Walks through the guide to the clubs, first from the home and then inside an auction room. The
 * small helpers find a club's heading and its players by the club's code. The first test starts
 * with refused requests and goes on to a player's details; the second writes a purchase straight
 * into the realtime data and watches the guide react.
 */
import type { Page } from '@playwright/test';
import { seededId } from '../sandbox/world/random';
import { enterRoomAs } from './support/auctions';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const clubs = { ATA: 'Atalanta', VER: 'Verona' };
const club = (page: Page, code: keyof typeof clubs) => page.getByRole('heading', { name: clubs[code] });
/**
 * The search is confined to one club's section, since the sections of several clubs can be on the
 * page at once.
 */
const players = (page: Page, code: keyof typeof clubs) =>
  page.getByTestId(`guide-${code}`).getByTestId(/^guide-player-/);

test('the guide opens after a refused request, and leads from club to club and to a player', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/main\/guida/);
  await openSignedIn(page);
  // The guide is refused three times, so the page offers a retry instead of the clubs.
  await sandbox.planReply('/main/guida', { status: 400, times: 3 });
  await page.getByRole('button', { name: 'Guida Asta' }).click();
  await page.getByTestId('load-retry').click();
  await expect(club(page, 'ATA')).toBeInViewport();

  await page.getByTestId('guide-VER-btn-MTB').click();
  await expect(club(page, 'VER')).toBeInViewport();
  await expect(club(page, 'ATA')).not.toBeInViewport();
  // The tab that was pressed must itself be wholly in view, not cut off at the edge of the row.
  await expect(page.getByTestId('guide-VER-btn-MTB')).toBeInViewport({ ratio: 1 });

  const reason = page.getByText('Costa poco e può partire dall’inizio già alla prima giornata.');
  await page.getByTestId('guide-VER').getByTestId('guide-hidden').click();
  await expect(reason.first()).toBeVisible();

  const player = players(page, 'VER').first();
  // The name comes from the row itself, so the test depends on no particular player. The sheet may
  // write it in other capitals, hence the flag i.
  const name = (await player.getAttribute('aria-label')) ?? '';
  await player.click();
  await expect(page.getByTestId('player-sheet')).toContainText(new RegExp(name, 'i'));
});

test('in the auction room a player is dimmed as soon as somebody buys him', async ({ page, sandbox }) => {
  await enterRoomAs(page);
  await page.getByTestId('room-tab-guida').click();
  await expect(club(page, 'ATA')).toBeInViewport();
  const [first, second] = [players(page, 'ATA').first(), players(page, 'ATA').nth(1)];
  // Full opacity is checked before the sale; otherwise a player who was dimmed from the start
  // would pass as well.
  await expect(first).toHaveCSS('opacity', '1');

  // The ids are derived from seeds, so the same text gives the league that the sandbox has
  // created, and the team's seed contains the league's id.
  const fantaleague_id = seededId('league/demo');
  const sold = {
    purchase_id: 'sale',
    player_id: (await first.getAttribute('data-testid'))?.replace('guide-player-', ''),
    fantaleague_id,
    fantateam_id: seededId(`team/${fantaleague_id}/1`),
    price: 20,
    created_at: Date.parse('2025-09-01T21:30:00+02:00'),
  };
  // Nobody in this page buys anything; the sale arrives as if from another participant. The last
  // segment of the path is the purchase_id.
  await sandbox.writeRealtime(`purchases/${fantaleague_id}/sale`, sold, { instance: 'brivolo-asta-0' });
  await expect(first).toHaveCSS('opacity', '0.4');
  // The neighbour stays as he was, so the sale dims one player and not the whole club.
  await expect(second).toHaveCSS('opacity', '1');
});
