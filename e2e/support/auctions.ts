import { expect, type Page } from '@playwright/test';
import { settings } from '../../sandbox/settings';
import { signIn } from './signIn';

/** In the order of their teams in "Asta degli amici"; the first runs it. */
export const friends = ['demo', 'ornella.bravetti', 'tullio.gaspardi', 'fulvia.marenzoni'].map((name) => ({
  email: `${name}@brivolo.example`,
  password: settings.demo.password,
}));

const room = (page: Page) => expect(page.getByTestId('room-tab-strategy')).toBeInViewport();

/** From the list of auctions. */
export async function enterRoom(page: Page, auction: string) {
  await page.getByRole('button', { name: auction }).click();
  await room(page);
}

/** From the app's start. The first of the friends has a strategy; the others make one on their way in. */
export async function enterRoomAs(page: Page, friend = friends[0]) {
  await page.goto('/');
  await signIn(page, friend);
  await page.getByTestId('home-auction_tab').click();
  await page.getByRole('button', { name: 'Asta degli amici' }).click();
  if (friend !== friends[0]) await createStrategy(page);
  await room(page);
}

export async function createStrategy(page: Page) {
  await page.getByTestId('no-strategy-action-btn').click();
  await page.getByTestId('new-strategy-name').fill('Per stasera');
  await page.getByTestId('confirm-new-strategy').click();
}
