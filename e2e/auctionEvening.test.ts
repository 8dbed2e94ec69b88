/*
 * Plays whole auction evenings with several browser phones in one room, the first of them being
 * the administrator's. Helpers seat the teams and call players, while the tests press the bidding
 * controls on whichever phone has to act. Results are read from the team buttons on the phones
 * and, for full evenings, from the exported roster file. Two further tests cut a phone off the
 * network and check what it and the others show.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { callPlayer, choosePlayer, openEvening, playerOf } from './support/evening';
import { expect, test } from './support/test';

/** In seconds: nobody can be late for a bidding that only the teams' own moves end. */
const endless = { counter_time_first: 600, counter_time: 600 };

const press = (phone: Page, control: string) => phone.getByTestId(`asta-${control}`).click();

/** What the teams hold in the end, as the administrator's file has it. */
async function exportRosters(administrator: Page) {
  await administrator.getByTestId('settings-btn-asta-AV').click();
  await administrator.getByTestId('auction-menu-export').click();
  // Listening starts before the export is pressed, so that a quick download is not missed; the
  // promise is awaited further down.
  const download = administrator.waitForEvent('download');
  await administrator.getByTestId('export-rosters').click();
  // Accepts both kinds of line end and drops the header row.
  const rows = (await readFile(await (await download).path(), 'utf8')).trim().split(/\r?\n/).slice(1);
  return rows.map((row) => {
    // A field is either a quoted text, commas included, or a run without commas. The first, second
    // and sixth fields are kept, so a row of team, player, three other fields and 3 becomes "team
    // player 3". The positions hold as long as the unquoted fields are not empty.
    const [team, player, , , , price] = row.match(/"[^"]*"|[^,]+/g) ?? [];
    return [team, player, price].join(' ').replaceAll('"', '');
  });
}

// Four phones start at once.
test.slow();

test('a free evening: four biddings and four assignments fill every roster, down to the exported file', async ({
  page,
  sandbox,
  newPhone,
}) => {
  const phones = [page, await newPhone(), await newPhone(), await newPhone()] as const;
  // The later key wins over the spread: the first count stays at 600 seconds, but after an offer
  // the bidding closes by itself in 3.
  const seats = await openEvening(sandbox, phones, { ...endless, raise_mode: 'free', counter_time: 3 });
  const [demo, ornella, tullio, fulvia] = seats;
  const rows: string[] = [];

  // The calls go round the teams in seating order and the buyer is the team after the caller, so
  // after four rounds each team has bought one player.
  for (const [caller, buyer, player] of [
    [demo, ornella, playerOf('P', 0)],
    [ornella, tullio, playerOf('D', 0)],
    [tullio, fulvia, playerOf('P', 1)],
    [fulvia, demo, playerOf('D', 1)],
  ] as const) {
    await callPlayer(caller.phone, player);
    // The call opens at 1 and the next offer would be 2; one step more makes it the 3 recorded
    // below.
    await press(buyer.phone, 'amount-add');
    await press(buyer.phone, 'offer');
    await press(page, 'confirmPurchase');
    rows.push(`${buyer.team_name} ${player.name} 3`);
  }
  // The second half fills the remaining place of each team: those who bought a D get a P and the
  // others a D, at 1 credit each.
  for (const [{ fantateam_id, team_name }, player] of [
    [demo, playerOf('P', 2)],
    [ornella, playerOf('D', 2)],
    [tullio, playerOf('P', 3)],
    [fulvia, playerOf('D', 3)],
  ] as const) {
    await choosePlayer(page, player);
    await press(page, 'assign');
    await page.getByTestId(`assign-to-${fantateam_id}`).click();
    await press(page, 'confirmAssignment');
    rows.push(`${team_name} ${player.name} 1`);
  }
  // From 100 credits, a purchase at 3 and an assignment at 1 leave 96, and each phone has to show
  // that for all four teams.
  for (const phone of phones) {
    for (const { team_name } of seats)
      await expect(phone.getByRole('button', { name: team_name })).toContainText('96');
  }
  // Both lists are sorted, so the order of the rows in the file does not matter.
  expect((await exportRosters(page)).sort()).toEqual(rows.sort());
});

test('an ordered evening on narrow phones: each bidding ends when everybody else has folded or has no place', async ({
  page,
  sandbox,
  newPhone,
}) => {
  const phones = [page, await newPhone(), await newPhone(), await newPhone()] as const;
  for (const phone of phones) await phone.setViewportSize({ width: 320, height: 568 });
  const seats = await openEvening(sandbox, phones, { ...endless, raise_mode: 'ordered' });
  const [demo, ornella, tullio, fulvia] = seats;

  // The caller holds the price at 1 and Ornella raises it to 2. Tullio folds, Fulvia's turn is
  // skipped from the administrator's phone and the caller folds, which leaves Ornella as the
  // buyer.
  await callPlayer(page, playerOf('P', 0));
  await press(ornella.phone, 'offer');
  await press(tullio.phone, 'fold');
  await page.getByText('Salta turno Fulviense').click();
  await press(page, 'fold');
  await press(page, 'confirmPurchase');

  // The third entry lists who still has to fold, in turn order. It shrinks as places fill up:
  // Ornella already has her P, so nobody waits for her when Tullio calls one, and the last P needs
  // no fold at all. After the first D round she is full and no longer calls.
  for (const [caller, player, others] of [
    [ornella, playerOf('D', 0), [tullio, fulvia, demo]],
    [tullio, playerOf('P', 1), [fulvia, demo]],
    [fulvia, playerOf('P', 2), [demo]],
    [demo, playerOf('P', 3), []],
    [tullio, playerOf('D', 1), [fulvia, demo]],
    [fulvia, playerOf('D', 2), [demo]],
    [demo, playerOf('D', 3), []],
  ] as const) {
    await callPlayer(caller.phone, player);
    for (const { phone } of others) await press(phone, 'fold');
    await press(page, 'confirmPurchase');
  }
  // Ornella paid 2 and 1, which leaves 97 of 100; the other three paid 1 twice and keep 98.
  for (const phone of phones) {
    await expect(phone.getByRole('button', { name: ornella.team_name })).toContainText('97');
    for (const { team_name } of [demo, tullio, fulvia])
      await expect(phone.getByRole('button', { name: team_name })).toContainText('98');
  }
  // Four teams with one P and one D each make eight rows.
  expect(await exportRosters(page)).toHaveLength(8);
});

test('a phone that was cut off in a call comes back to its own turn, at the price of now', async ({
  page,
  sandbox,
  newPhone,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_INTERNET_DISCONNECTED/);
  // Fulviense has no phone here, so the administrator has to skip its turn later on.
  const phones = [page, await newPhone(), await newPhone()] as const;
  const [, ornella, tullio] = await openEvening(sandbox, phones, { ...endless, raise_mode: 'ordered' });
  const price = tullio.phone.getByTestId('asta-raise-box');
  const isCut = tullio.phone.getByRole('alert').filter({ hasText: 'connessione' });

  await callPlayer(page, playerOf('P', 0));
  await expect(price).toContainText('Brivido Caldo');
  await tullio.phone.context().setOffline(true);
  await press(ornella.phone, 'offer');
  await expect(isCut).toBeVisible();
  // Waits until the turn has really passed to the phone that is cut off; its own screen must still
  // show the old bidder.
  await expect(page.getByText('Salta turno Atletico Tullio')).toBeVisible();
  await expect(price).toContainText('Brivido Caldo');

  await tullio.phone.context().setOffline(false);
  // The bid made during the cut has to appear without a reload before he bids, so that he raises
  // Ornella's 2 and not the opening 1.
  await expect(price).toContainText('Real Ornella');
  await expect(isCut).toBeHidden();
  await press(tullio.phone, 'offer');
  await page.getByText('Salta turno Fulviense').click();
  await press(page, 'fold');
  await press(ornella.phone, 'fold');
  await press(page, 'confirmPurchase');
  // The price went 1, 2, 3, and 100 less 3 leaves 97.
  for (const phone of phones)
    await expect(phone.getByRole('button', { name: 'Atletico Tullio' })).toContainText('97');
});

test('while the administrator is away, the others read what they wait for', async ({
  page,
  sandbox,
  newPhone,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_INTERNET_DISCONNECTED/);
  const phones = [page, await newPhone()] as const;
  const [, ornella] = await openEvening(sandbox, phones, { counter_time_first: 600, counter_time: 3 });
  const waiting = ornella.phone.getByText("Aspetta che l'amministratore confermi l'acquisto");
  await callPlayer(page, playerOf('P', 0));
  // The call has to reach her phone while the administrator is still connected; only then may his
  // line be cut.
  await expect(ornella.phone.getByTestId('asta-offer')).toBeEnabled();
  await page.context().setOffline(true);
  // With counter_time at 3 the bidding runs out shortly after this offer, while the administrator
  // cannot confirm it.
  await press(ornella.phone, 'offer');
  await expect(waiting).toBeVisible();
  await page.context().setOffline(false);
  await press(page, 'confirmPurchase');
  await expect(waiting).toBeHidden();

  await choosePlayer(page, playerOf('D', 0));
  await press(page, 'assign');
  await expect(ornella.phone.getByText("L'admin sta assegnando un giocatore")).toBeVisible();
  // The pause is set in the middle of an assignment, and its notice has to show on the other phone
  // even so.
  await page.getByTestId('settings-btn-asta-AV').click();
  await page.getByTestId('auction-menu-pause').click();
  await expect(ornella.phone.getByText("L'asta è in pausa")).toBeVisible();
});
