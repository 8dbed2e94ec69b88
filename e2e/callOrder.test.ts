/*
 * Drags the first team of the call order to the lower edge of its list and checks that it can be
 * dropped in last place.
 */
import { enterRoomAs } from './support/auctions';
import { expect, test } from './support/test';

test('a team that is held at the edge of a long call order scrolls it', async ({ page }) => {
  // A low window makes the list longer than its view.
  await page.setViewportSize({ width: 390, height: 500 });
  await enterRoomAs(page);
  await page.getByTestId('settings-btn-asta-AV').click();
  await page.getByTestId('auction-menu-order').click();
  const rows = page.getByTestId(/^draggable-item-/);
  const first = (await rows.first().getAttribute('aria-label')) ?? '';
  await expect(rows.last()).not.toBeInViewport();

  const from = await rows.first().boundingBox();
  const save = await page.getByTestId('call-order-action-btn').boundingBox();
  if (!from || !save) throw new Error('The dialog is not there');
  await page.mouse.move(from.x + 40, from.y + 20);
  await page.mouse.down();
  await page.mouse.move(from.x + 40, save.y - 30, { steps: 10 });
  // The pointer rests here, still pressed, so the list must scroll by itself before the release.
  await expect(rows.last()).toBeInViewport({ ratio: 1 });
  await page.mouse.up();
  await expect(rows.last()).toContainText(first);
});
