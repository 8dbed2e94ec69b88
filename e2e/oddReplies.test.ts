/*
 * Feeds the app answers of the wrong shape, empty answers or none of use, and checks that its
 * pages still open and say something fitting. The paths come from the app's own endpoint tables,
 * so a query added there is tested without a change here. Where the odd answer is meant for an app
 * in use, signing in comes first with ordinary replies and a reload then asks again.
 */
import type { EndpointTable } from '../src/api/endpoint';
import { gameMethodsMap } from '../src/api/game/gameMethodsMap';
import { methodsMap } from '../src/api/main/methodsMap';
import { lambdaMethodsMap } from '../src/api/serverless/lambdaMethodsMap';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Only reading endpoints are kept. One leading slash is removed because the root ends in one:
 * "/main/" and "/x" give "/main/x", not "/main//x".
 */
const queriesOf = (root: string, table: EndpointTable) =>
  Object.values(table)
    .filter(({ type }) => type === 'query')
    .map(({ url }) => root + url.replace(/^\//, ''));

/**
 * A set, so that a path listed twice is planned once.
 */
const queries = new Set([
  ...queriesOf('/main/', methodsMap),
  ...queriesOf('/game/', gameMethodsMap),
  ...queriesOf('/serverless/production/', lambdaMethodsMap),
]);

const notReached = /^Non riusciamo a raggiungere Brivolo/;

// Pairs an answer with what the inbox must then show. Null and plain objects are no list and count
// as a failed load; a list holding only null is a list without news.
for (const [body, inbox] of [
  [null, notReached],
  [{}, notReached],
  [{ message: 'Internal server error' }, notReached],
  [[null], 'Nessuna nuova news per i giocatori osservati'],
] as const) {
  test(`the app opens although every question is answered ${JSON.stringify(body)}`, async ({
    page,
    sandbox,
  }) => {
    await openSignedIn(page);
    // A thousand replies for each path outlast the repeated tries of a failed query.
    await Promise.all([...queries].map((path) => sandbox.planReply(path, { body, times: 1000 })));
    await page.reload();
    await expect(page.getByText('Cerca Giocatore')).toBeInViewport();
    await expect(page.getByText(inbox)).toBeVisible();
    await page.getByTestId('Profilo-btn-MTB').click();
    await expect(page.getByTestId('profile-email')).toBeInViewport();
  });
}

test('a null among the strategies hides none of them', async ({ page }) => {
  await page.route('**/v2/strategy', async (route) => {
    const response = await route.fetch();
    // The real strategies stay in the answer behind the null, so a list that gives up at the first
    // entry would show none of them.
    await route.fulfill({ response, json: [null, ...(await response.json())] });
  });
  await openSignedIn(page);
  await page.getByTestId('home-strategies').click();
  await expect(page.getByRole('button', { name: 'Lega degli amici' })).toBeInViewport();
});

test('between two seasons no page blames the connection', async ({ page, sandbox }) => {
  const none = { day: null, nextMatches: [] };
  // Planned before signing in, so the app never learns of a match day.
  await sandbox.planReply('/main/calendario/next-matches', { body: none, times: 1000 });
  await openSignedIn(page);
  for (const [where, text] of [
    ['Serie A', 'Classifica'],
    ['Consigli', 'Le Tue Richieste'],
    ['Probabili', 'Non sono ancora presenti le probabili formazioni.'],
  ] as const) {
    await sandbox.push({ type: 'navigate', where });
    await expect(page.getByText(text).first()).toBeInViewport();
  }
});

test('where no service lists the deployability indexes, those of the forecasters are offered', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/deployability\/creators/);
  const path = '/main/deployability/creators';
  await sandbox.planReply(path, { status: 404, times: 1000 });
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Leghe' });
  await expect(page.getByTestId('index-chip-1-CF')).toBeInViewport();
  let asked: number | undefined;
  // True once two readings in a row agree: counts of 3, 5 and 5 end the wait at the third. This
  // shows that the app stops asking for a list that is not there.
  const isQuiet = async () => {
    const before = asked;
    asked = (await sandbox.countCalls())[path];
    return asked === before;
  };
  // Readings a second apart; closer together, two could agree merely because the next try had not
  // yet begun.
  await expect.poll(isQuiet, { intervals: [1000] }).toBe(true);
});
