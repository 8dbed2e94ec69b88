import type { Page } from '@playwright/test';
import type { ClassicRole } from '@/store/records/players';
import { worldPlayers } from '../sandbox/world/players';
import { lastDay } from '../sandbox/world/season';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const ofRole = (role: ClassicRole) =>
  worldPlayers
    .filter((player) => player.role === role && player.lastDay === lastDay)
    .sort((one, other) => one.fvm - other.fvm);
const keepers = ofRole('P');
const defenders = ofRole('D');
const midfielders = ofRole('C');
const forwards = ofRole('A');
/** Together they cost more than a manager has. */
const stars = forwards.slice(-4);
const [reserve] = keepers.slice(9);

/** A 4-3-3 that lacks the last forward. */
const begun = [
  ...[keepers[0], ...defenders.slice(0, 4), ...midfielders.slice(0, 3), ...stars.slice(0, 3)],
  ...[...keepers.slice(1, 3), ...defenders.slice(4, 8), ...midfielders.slice(3, 8), stars[3], forwards[0]],
].map((player) => player?.player_id);

/** The app finds the team when it starts again; it would write over what it is given while it runs. */
async function restartWith(page: Page, brvTeam: unknown[]) {
  await page.addInitScript((team) => {
    const root = JSON.parse(localStorage.getItem('root') ?? '{}');
    const persisted = {
      ...JSON.parse(root.persisted ?? '{}'),
      brvTeam: team,
      notificationModalShow: Date.now(),
    };
    localStorage.setItem('root', JSON.stringify({ ...root, persisted: JSON.stringify(persisted) }));
  }, brvTeam);
  await page.reload();
}

async function pick(page: Page, place: string, player = reserve) {
  await page.getByTestId(place).click();
  await page.getByTestId('search-player-CTM').fill(player?.name ?? '');
  await page
    .getByTestId(`row-${player?.player_id}`)
    .getByText(player?.name ?? '', { exact: false })
    .click();
  await expect(page.getByTestId('CTM')).toHaveCount(0);
}

test('a new manager finishes the team that he had begun, and keeps it although the reply is lost', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/save-brv-team/);
  await openSignedIn(page);
  await restartWith(page, begun);
  await page.getByTestId('BRV-btn-MTB').click();
  const goOn = page.getByTestId('manager-onboarding-forward');
  for (const title of ['Benvenuto Coach!', 'Classifica', 'Medaglie dei', 'Costruisci', 'Rinnova']) {
    await expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
    await goOn.click();
  }

  await pick(page, 'A-2-BR', forwards[1]);
  await expect(page.getByText(/^-\d+$/)).toBeVisible();
  await expect(goOn).toBeDisabled();
  await page.getByTestId('player-index-10').click();
  await expect(page.getByText(/^-\d+$/)).toHaveCount(0);
  await expect(goOn).toBeDisabled();
  await pick(page, 'player-index-10', forwards[2]);
  await page.getByTestId('team-formation').click();
  await page.getByText('3-5-2', { exact: true }).click();
  await expect(page.getByTestId('player-index-4')).toContainText('C');

  await sandbox.planReply('/game/save-brv-team', { breakOff: 'reply' });
  await goOn.click();
  await expect(page.getByRole('timer')).toBeInViewport();
  expect((await sandbox.countCalls())['/game/save-brv-team']).toBe(1);

  await sandbox.push({ type: 'navigate', where: 'BRV Crea', text: '' });
  const confirm = page.getByTestId('confirm-roster');
  await expect(page.getByTestId('team-formation')).toContainText('3-5-2');
  await expect(confirm).toBeDisabled();
  await page.getByTestId('player-index-0').click();
  await pick(page, 'player-index-0');
  await sandbox.setKickOff(0, 1);
  await confirm.click();
  await expect(page.getByText('La rosa si cambia ormai solo con il mercato')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('player-index-0')).toContainText(reserve?.name ?? '', { ignoreCase: true });
});
