import { expect, type Page } from '@playwright/test';
import { settings } from '../../sandbox/settings';
import { openSignedIn, signIn } from './signIn';

/** In the order of their teams in "Asta degli amici"; the first runs it. */
export const friends = ['demo', 'ornella.bravetti', 'tullio.gaspardi'].map((name) => ({
  email: `${name}@brivolo.example`,
  password: settings.demo.password,
}));

export async function enterRoom(page: Page, auction = 'Asta degli amici') {
  await page.getByTestId('home-auction_tab').click();
  await page.getByRole('button', { name: auction }).click();
  await expect(page.getByTestId('room-tab-strategy')).toBeInViewport();
}

/** From the app's start. */
export async function enterRoomAs(page: Page, friend: (typeof friends)[number] | undefined) {
  await page.goto('/');
  await signIn(page, friend);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await enterRoom(page);
}

export async function openOwnRoom(page: Page) {
  await openSignedIn(page);
  await enterRoom(page);
}
