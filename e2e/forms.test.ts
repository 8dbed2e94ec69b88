import type { Locator, Page } from '@playwright/test';
import { enterRoomAs } from './support/auctions';
import type { Control } from './support/control';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

interface Form {
  name: string;
  /** From the app's start to where the way back out of the form leads. */
  start: (page: Page) => Promise<unknown>;
  open: (page: Page, sandbox: Control) => Promise<unknown>;
  change: (page: Page) => Promise<unknown>;
  /** There as long as the change stands. */
  changed: (page: Page) => Locator;
}

const openMenu = async (page: Page) => {
  await enterRoomAs(page);
  await page.getByTestId('settings-btn-asta-AV').click();
};

const forms: Form[] = [
  {
    name: 'a new auction',
    start: openSignedIn,
    open: (_, sandbox) => sandbox.push({ type: 'navigate', where: 'Crea Asta Da Zero' }),
    change: (page) => page.getByTestId('team-name-2').fill('Lampare FC'),
    changed: (page) => page.locator('[value="Lampare FC"]'),
  },
  {
    name: "the teams' names",
    start: openMenu,
    open: (page) => page.getByTestId('auction-menu-names').click(),
    change: (page) => page.getByTestId('team-name-2').fill('Lampare FC'),
    changed: (page) => page.locator('[value="Lampare FC"]'),
  },
];

const question = (page: Page) => page.getByText('Sei sicuro di voler chiudere senza salvare?');
const otherPage = (page: Page) => page.getByText('Domande Frequenti');
/** Nobody can wait for a way back that is held up. */
const goBack = (page: Page) => void page.goBack().catch(() => {});

for (const { name, start, open, change, changed } of forms) {
  test(`${name}: a change outlasts a notification, and the way back asks before it is lost`, async ({
    page,
    sandbox,
  }) => {
    await start(page);
    await open(page, sandbox);
    await change(page);
    await expect(changed(page)).toBeVisible();

    await sandbox.push({ type: 'navigate', where: 'Contattaci' });
    await expect(otherPage(page)).toBeInViewport();
    await expect(page.getByTestId('auction-menu')).toHaveCount(0);
    await expect(question(page)).toBeHidden();
    goBack(page);
    await expect(otherPage(page)).toBeHidden();
    await expect(changed(page)).toBeVisible();

    goBack(page);
    await expect(question(page)).toBeVisible();
    // The way back leads out of the question first.
    goBack(page);
    await expect(question(page)).toBeHidden();
    await expect(changed(page)).toBeVisible();

    goBack(page);
    await page.getByText('Non salvare').click();
    await expect(changed(page)).toBeHidden();
    await expect(question(page)).toBeHidden();
  });
}
