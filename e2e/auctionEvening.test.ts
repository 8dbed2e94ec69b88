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
  const download = administrator.waitForEvent('download');
  await administrator.getByTestId('export-rosters').click();
  const rows = (await readFile(await (await download).path(), 'utf8')).trim().split(/\r?\n/).slice(1);
  return rows.map((row) => {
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
  const seats = await openEvening(sandbox, phones, { ...endless, raise_mode: 'free', counter_time: 3 });
  const [demo, ornella, tullio, fulvia] = seats;
  const rows: string[] = [];

  for (const [caller, buyer, player] of [
    [demo, ornella, playerOf('P', 0)],
    [ornella, tullio, playerOf('D', 0)],
    [tullio, fulvia, playerOf('P', 1)],
    [fulvia, demo, playerOf('D', 1)],
  ] as const) {
    await callPlayer(caller.phone, player);
    await press(buyer.phone, 'amount-add');
    await press(buyer.phone, 'offer');
    await press(page, 'confirmPurchase');
    rows.push(`${buyer.team_name} ${player.name} 3`);
  }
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
  for (const phone of phones) {
    for (const { team_name } of seats)
      await expect(phone.getByRole('button', { name: team_name })).toContainText('96');
  }
  expect((await exportRosters(page)).sort()).toEqual(rows.sort());
});
