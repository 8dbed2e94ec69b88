import { expect, type Page } from '@playwright/test';
import type { Control } from './control';

/** The table's rows on the screen, which players' ids name. */
export const plannedPlayers = (page: Page) => page.getByTestId(/^player-[\da-f]{8}-/);

export const plannedPrice = (page: Page, player: string) =>
  page.getByTestId(player).getByRole('button', { name: 'Prezzo' });

export async function openPlanner(page: Page, sandbox: Control) {
  await expect(page.getByTestId('Home-btn-MTB')).toBeInViewport();
  await sandbox.push({ type: 'navigate', where: 'Strategia', text: 'Prepara l’asta' });
  await expect(plannedPlayers(page).first()).toBeVisible();
}

/** The dearest goalkeeper's row, whoever he is. */
export async function readFirstPlayer(page: Page): Promise<string> {
  return (await plannedPlayers(page).first().getAttribute('data-testid')) ?? '';
}

/** Into the price editor, which is open. */
export async function enterPrice(page: Page, credits: number) {
  const dialog = page.getByRole('dialog', { name: 'Scegli Prezzo' });
  await dialog.getByRole('button', { name: /^\d+$/ }).click();
  await dialog.getByTestId('value-dialog-amount').fill(String(credits));
  await dialog.getByTestId('dialog-action-btn').click();
  await expect(dialog).toBeHidden();
}
