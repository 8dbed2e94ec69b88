/*
 * Tests the match pages, the standings and the calendar while the sandbox moves its match day on.
 * A test sets how many minutes ago one match kicked off, then compares the page with what the
 * sandbox itself says at that moment, read by a direct request or from the realtime record.
 * Expected scores, names and standings are therefore not written down here, and have to be read
 * after the clock is set.
 */
import type { Page } from '@playwright/test';
import type { NextMatches } from '@/api/main/calendar';
import type { LiveMatchRecord, LivePlayerEntry, StandingsRow } from '@/store/records/matches';
import type { Control } from './support/control';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Goes straight to the server and not through the page. The caller names the type of the reply, as
 * the JSON is taken as it comes.
 */
async function ask<Reply>({ address }: Control, path: string): Promise<Reply> {
  const reply = await fetch(`${address}/main/${path}`, { method: 'POST', body: '{}' });
  return reply.json();
}

const nextDay = (sandbox: Control) => ask<NextMatches>(sandbox, 'calendario/next-matches');

async function openSerieA(page: Page) {
  await openSignedIn(page);
  await page.getByTestId('home-serie_a_title').click();
}

test('a match is followed from the first whistle to the last, and the standings count it', async ({
  page,
  sandbox,
}) => {
  const { day, nextMatches } = await nextDay(sandbox);
  const [match] = nextMatches;
  if (!match) throw new Error('The match day has no matches');
  const { home_team, away_team } = match;
  const live = async () =>
    (await sandbox.readRealtime(`day-matches/2024/${day}/${home_team}-${away_team}`, {
      instance: 'brivolo-match',
    })) as LiveMatchRecord;
  const standing = async () => {
    const rows = await ask<StandingsRow[]>(sandbox, 'standings');
    const club = rows.find(({ name }) => name === home_team);
    if (!club) throw new Error(`${home_team} has no place`);
    // The order of the list below is that of the table's columns, because the values are joined
    // and compared with the text of the whole row. A club X in place 3 with 20 points from 10
    // matches (6, 2, 2) and goals 15 to 9 gives "3X20106221596", the last 6 being the difference.
    const { position, points, matches, wins, draws, losses, scores_for, scores_against } = club;
    const difference = scores_for - scores_against;
    return [
      position,
      home_team,
      points,
      matches,
      wins,
      draws,
      losses,
      scores_for,
      scores_against,
      difference,
    ];
  };

  await openSerieA(page);
  const row = page.getByTestId(/^row-\d+$/).filter({ hasText: home_team });
  const before = await standing();
  await expect(row).toHaveText(before.join(''), { ignoreCase: true });
  await expect(page.getByTestId('live-matches')).toBeHidden();

  // Fifty minutes after the kick-off the match is in its half-time break, which the header has to
  // say between the two names.
  await sandbox.setKickOff(0, 50);
  await page.getByTestId('live-matches').click();
  const header = page.getByTestId(`match-${home_team}`);
  const { goalHome, goalAway } = await live();
  await expect(header).toHaveText(`${home_team}${goalHome}-${goalAway}Intervallo${away_team}`);
  await header.click();

  // One minute before the end that is set further down, so the match still runs and its
  // substitutions can be looked up.
  await sandbox.setKickOff(0, 109);
  const { playersHome = [], playersAway = [] } = await live();
  const changes = [...playersHome, ...playersAway].flatMap(lastChange);
  // Without this the loop would also pass if nobody had been substituted.
  expect(changes).not.toEqual([]);
  for (const { name, minute } of changes) {
    const entry = page.getByTestId(`minute-${minute}`);
    await expect(entry).toContainText(name, { ignoreCase: true });
  }

  await sandbox.setKickOff(0, 110);
  await expect(page.getByText('- FT -')).toBeVisible();
  // The first click leads from the match to the list, the second to the standings. More than one
  // such button can be in the document, hence the last one.
  await page.getByRole('button', { name: 'Indietro' }).last().click();
  await page.getByRole('button', { name: 'Indietro' }).last().click();
  const after = await standing();
  // The match has to have changed the standings, otherwise a table that stood still would pass the
  // next check.
  expect(after).not.toEqual(before);
  await expect(row).toHaveText(after.join(''), { ignoreCase: true });
});

/** When a player came on; nothing for the others. */
function lastChange({ name, events = [], eventsMinutes = [] }: LivePlayerEntry) {
  const cameOn = 15;
  // The two arrays belong together by place. With events [3, 15] and minutes [10, -60], the second
  // place matches and gives minute 60; the first adds nothing.
  return events.flatMap((code, place) =>
    code === cameOn ? { name, minute: Math.abs(eventsMinutes[place] ?? 0) } : [],
  );
}

test('the next match day begins while the app is open', async ({ page, sandbox }) => {
  const { nextMatches } = await nextDay(sandbox);
  await openSerieA(page);
  // The day ends with its last match. While that one runs, the others are listed as finished; when
  // it is over, the page has to move on to the next day.
  const last = nextMatches.length - 1;
  await sandbox.setKickOff(last, 30);
  await page.getByTestId('live-matches').click();
  await expect(page.getByText('Terminate')).toBeVisible();

  await sandbox.setKickOff(last, 110);
  await expect(page.getByText('Terminate')).toBeHidden();
  const { nextMatches: following } = await nextDay(sandbox);
  const names = following.map(({ home_team }) => `match-${home_team}`);
  const shown = () =>
    page.getByTestId(/^match-/).evaluateAll((entries) => entries.map((entry) => entry.dataset.testid));
  // The order of the matches counts as well. The poll gives the page time to change by itself, as
  // nothing is clicked here.
  await expect.poll(shown).toEqual(names);

  // Its first match is heard of, too.
  await sandbox.setKickOff(0, 1);
  // One minute after the kick-off the second minute is being played.
  await expect(page.getByTestId(names[0] ?? '')).toContainText("2'");
});

test('a calendar that could not be had can be asked for again', async ({ page, sandbox, expectedErrors }) => {
  expectedErrors.push(/calendar\/all/);
  await openSignedIn(page);
  // Planned after the sign-in and limited to three, so that the page fails to get the calendar at
  // first and the retry button can succeed.
  await sandbox.planReply('/main/calendar/all', { status: 400, times: 3 });
  await page.getByTestId('home-serie_a_title').click();
  await page.getByTestId('load-retry').click();
  await page.getByRole('button', { name: 'Giornata 2' }).click();
  await expect(page.getByTestId(/^calendar-match-/)).toHaveCount(10);
});

test('a notification about live matches that names none shows those of the day', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'LiveMatch', text: 'Si gioca' });
  await expect(page.getByRole('heading', { name: 'Da Giocare' })).toBeVisible();
  await page.getByTestId('match-Roma').click();
  await expect(page.getByText('Partita non ancora iniziata')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Da Giocare' })).toBeVisible();
});
