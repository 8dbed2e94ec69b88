/*
 * Makes sure that an unsaved change in a form survives a notification that opens another page, and
 * that it is lost only after the user has agreed. The forms are described as data, with functions
 * that reach, open and change them and a locator that proves the change is still there. A first
 * loop runs the same round for each form: change, notification, way back, question, discard. A
 * second loop takes some of these forms and leaves them through pages that lead on to somewhere
 * else, once keeping the change and once dropping it.
 */
import type { Locator, Page } from '@playwright/test';
import { enterRoomAs, friends } from './support/auctions';
import type { Control } from './support/control';
import { openPlanner, readFirstPlayer } from './support/planner';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

interface Form {
  /**
   * Goes into the test title and is also the key by which the leads further down choose their
   * forms. Whoever renames a form must rename it there too, because the filter drops an unknown
   * name without an error.
   */
  name: string;
  /** From the app's start to where the way back out of the form leads. */
  start: (page: Page, sandbox: Control) => Promise<unknown>;
  open: (page: Page, sandbox: Control) => Promise<unknown>;
  change: (page: Page) => Promise<unknown>;
  /** What has to be opened again in the form after the notification. */
  comeBack?: (page: Page) => Promise<unknown>;
  /** The way back leads through earlier steps first. */
  stepsBack?: number;
  /** There as long as the change stands. */
  changed: (page: Page) => Locator;
}

const openMenu = async (page: Page) => {
  await enterRoomAs(page);
  await page.getByTestId('settings-btn-asta-AV').click();
};

/**
 * Serves as the last step of opening the roster editor and, alone, as the way back into it: after
 * the notification the list of teams is still open, but the team is not.
 */
const openTeam = (page: Page) =>
  page
    .getByTestId(/^edit-team-/)
    .first()
    .click();
const openEditor = async (page: Page) => {
  await page.getByTestId('auction-menu-releases').click();
  await page.getByTestId('release-rules-action-btn').click();
  await openTeam(page);
};

/**
 * Starts from the planner and looks the first player up anew, so it can both open the note and
 * open it again later.
 */
const openNote = async (page: Page) => {
  await page
    .getByTestId(await readFirstPlayer(page))
    .getByRole('button')
    .nth(1)
    .click();
  await page.getByTestId('player-comment').click();
};

const openQuestion = async (page: Page) => {
  await page.getByTestId('ask-everybody-btn').click();
  await page.getByTestId('advice-type-ballottaggio').click();
};

/**
 * The notification only leads to the page with the link; the wizard itself is one click further.
 */
const openWizard = async (page: Page, sandbox: Control) => {
  await sandbox.push({ type: 'navigate', where: 'Crea Lega' });
  await page.getByTestId('new-league-link').click();
};

const signInAsManager = async (page: Page) => {
  await page.goto('/');
  await signIn(page, friends[1]);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
};

const forms: Form[] = [
  {
    name: 'a new auction',
    start: openSignedIn,
    open: (_, sandbox) => sandbox.push({ type: 'navigate', where: 'Crea Asta Da Zero' }),
    change: (page) => page.getByTestId('team-name-2').fill('Lampare FC'),
    // Matches the value attribute of the field, so it finds the new name wherever the form shows
    // it as a field's value.
    changed: (page) => page.locator('[value="Lampare FC"]'),
  },
  {
    name: "the teams' names",
    start: openMenu,
    open: (page) => page.getByTestId('auction-menu-names').click(),
    change: (page) => page.getByTestId('team-name-2').fill('Lampare FC'),
    changed: (page) => page.locator('[value="Lampare FC"]'),
  },
  {
    name: 'corrected rosters',
    start: openMenu,
    open: openEditor,
    change: (page) =>
      page
        .getByTestId(/^credits-left-/)
        .first()
        .fill('477'),
    changed: (page) => page.locator('[value="477"]'),
    comeBack: openTeam,
  },
  {
    name: 'the rules of an auction',
    start: openMenu,
    open: (page) => page.getByTestId('auction-menu-settings').click(),
    change: (page) => page.getByTestId('roster-A').fill('9'),
    // Both conditions must hold for one element, as a 9 in another field would prove nothing about
    // this one.
    changed: (page) => page.getByTestId('roster-A').and(page.locator('[value="9"]')),
  },
  {
    name: 'a league from scratch',
    start: openSignedIn,
    open: openWizard,
    change: async (page) => {
      await page.getByTestId('type-name-CL').fill('Lega del Bar');
      await page.getByTestId('type-team-CL').fill('Spritz');
    },
    // The league's name stands on a later step of the wizard. Going back one step hides it without
    // a question, which is why this form sets stepsBack to 1.
    changed: (page) => page.locator('[value="Lega del Bar"]'),
    stepsBack: 1,
  },
  {
    name: 'a note about a player',
    start: async (page, sandbox) => {
      await openSignedIn(page);
      await openPlanner(page, sandbox);
    },
    open: openNote,
    change: (page) => page.getByRole('dialog').getByRole('textbox').fill('Solo se resta'),
    changed: (page) => page.getByRole('dialog').getByText('Solo se resta'),
    comeBack: openNote,
  },
  {
    name: 'a question to all creators',
    start: async (page) => {
      await openSignedIn(page);
      await page.getByText('Consigli', { exact: true }).click();
    },
    open: openQuestion,
    change: (page) => page.getByTestId('advice-comment').fill('Chi gioca?'),
    changed: (page) => page.getByTestId('advice-comment').filter({ hasText: 'Chi gioca?' }),
    // Only the dialog has to be reopened; the kind of question and the comment are expected to be
    // kept.
    comeBack: (page) => page.getByTestId('ask-everybody-btn').click(),
  },
  {
    name: "the game's lineup",
    start: signInAsManager,
    open: (_, sandbox) => sandbox.push({ type: 'navigate', where: 'BRV Formazione' }),
    change: (page) => page.getByTestId('player-index-10').click(),
    // The click changes the label of this place, so the locator finds the element only while the
    // change stands.
    changed: (page) => page.getByTestId('player-index-10').and(page.getByLabel(/^Seleziona giocatore/)),
  },
  {
    name: "the game's team",
    start: signInAsManager,
    open: (_, sandbox) => sandbox.push({ type: 'navigate', where: 'BRV Crea' }),
    change: (page) => page.getByTestId('player-index-10').click(),
    changed: (page) => page.getByTestId('player-index-10').and(page.getByLabel(/^Seleziona giocatore/)),
  },
  {
    name: "the game's market",
    start: signInAsManager,
    open: (_, sandbox) => sandbox.push({ type: 'navigate', where: 'Mercato' }),
    change: async (page) => {
      await page.getByTestId('transfer-0-old').click();
      // Takes the first text in the market that consists of digits alone, whichever player that
      // belongs to.
      await page.getByTestId('market-CTM').getByText(/^\d+$/).first().click();
    },
    // Any digit in the slot counts as the change, since the test does not know beforehand who will
    // be picked.
    changed: (page) => page.getByTestId('transfer-0-old').filter({ hasText: /\d/ }),
  },
];

const question = (page: Page) => page.getByText('Sei sicuro di voler chiudere senza salvare?');
const otherPage = (page: Page) => page.getByText('Domande Frequenti');
/** Nobody can wait for a way back that is held up. */
const goBack = (page: Page) => void page.goBack().catch(() => {});

for (const { name, start, open, change, changed, comeBack, stepsBack = 0 } of forms) {
  test(`${name}: a change outlasts a notification, and the way back asks before it is lost`, async ({
    page,
    sandbox,
  }) => {
    await start(page, sandbox);
    await open(page, sandbox);
    await change(page);
    await expect(changed(page)).toBeVisible();

    await sandbox.push({ type: 'navigate', where: 'Contattaci' });
    await expect(otherPage(page)).toBeInViewport();
    // Menus that were open above the room must not lie over the page that the notification opened.
    await expect(page.getByTestId('auction-menu')).toHaveCount(0);
    await expect(question(page)).toBeHidden();
    // Not awaited, because a navigation that the question holds up might never finish; the
    // expectations that follow do the waiting.
    goBack(page);
    await expect(otherPage(page)).toBeHidden();
    await comeBack?.(page);
    await expect(changed(page)).toBeVisible();

    // With stepsBack at 1, the first way back only hides the change by returning to the earlier
    // step, and the second one raises the question. With 0 the loop is skipped and the question
    // comes at once.
    for (let step = 0; step < stepsBack; step += 1) {
      goBack(page);
      await expect(changed(page)).toBeHidden();
    }
    goBack(page);
    await expect(question(page)).toBeVisible();
    // The way back leads out of the question first.
    goBack(page);
    await expect(question(page)).toBeHidden();
    // In a form with steps the change is on a later step and stays out of sight here, so it can be
    // looked for only where there are none.
    if (!stepsBack) await expect(changed(page)).toBeVisible();

    // Asks a second time, which shows that leaving the question did not use it up, and now gives
    // the change away.
    goBack(page);
    await page.getByText('Non salvare').click();
    await expect(changed(page)).toBeHidden();
    await expect(question(page)).toBeHidden();
  });
}

/** Pages from which the app goes on to a place that is not below them. */
const leads: {
  name: string;
  /**
   * Opened by a notification on top of the changed form; goOn then has to leave from there and
   * raise the question.
   */
  page: string;
  goOn: (page: Page, sandbox: Control) => Promise<unknown>;
  forms: string[];
}[] = [
  {
    name: 'to the game',
    page: 'Match Day',
    goOn: (page) => page.getByTestId('navigationID-hide-prev-page').click(),
    forms: ["the teams' names", "the game's lineup"],
  },
  {
    name: 'to the home, by one notification after the other',
    page: 'Contattaci',
    // A second notification arrives while the question is open: it replaces the question with its
    // own page and the change survives. The last one asks for the place already in question, and
    // the question must still be there afterwards.
    goOn: async (page, sandbox) => {
      await sandbox.push({ type: 'navigate', where: 'Home' });
      await expect(question(page)).toBeVisible();
      await sandbox.push({ type: 'navigate', where: 'Contattaci' });
      await expect(question(page)).toBeHidden();
      await expect(otherPage(page)).toBeInViewport();
      await sandbox.push({ type: 'navigate', where: 'Home' });
      await expect(question(page)).toBeVisible();
      await sandbox.push({ type: 'navigate', where: 'Home' });
    },
    forms: ["the teams' names", "the game's lineup"],
  },
  {
    name: "to another auction's room",
    page: 'Gestione Aste',
    goOn: (page) => page.getByRole('button', { name: 'Lega del Lunedì' }).click(),
    forms: ["the teams' names"],
  },
];

for (const lead of leads) {
  for (const { name, start, open, change, changed } of forms.filter((form) =>
    lead.forms.includes(form.name),
  )) {
    test(`${name}: a change is asked about on the way ${lead.name}`, async ({ page, sandbox }) => {
      await start(page, sandbox);
      await open(page, sandbox);
      await change(page);
      // The first pass backs out of the question, and the check at the start of the second proves
      // that the change is still there. The second pass takes the same way again and drops it.
      for (const isDropped of [false, true]) {
        await expect(changed(page)).toBeVisible();
        await sandbox.push({ type: 'navigate', where: lead.page });
        await expect(changed(page)).toBeHidden();
        await lead.goOn(page, sandbox);
        await expect(question(page)).toBeVisible();
        if (isDropped) await page.getByText('Non salvare').click();
        else goBack(page);
        await expect(question(page)).toBeHidden();
      }
      await expect(changed(page)).toBeHidden();
      await expect(otherPage(page)).toBeHidden();
      // Another auction's room brings its own settings button, so exactly one means that the
      // former room is gone. The other leads end outside any room and leave none.
      await expect(page.getByTestId('settings-btn-asta-AV')).toHaveCount(
        lead.page === 'Gestione Aste' ? 1 : 0,
      );
    });
  }
}
