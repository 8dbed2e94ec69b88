/*
 * Measures how fast the web app draws and opens in a real browser, and prints each figure beside a
 * baseline and its limits. A bundled script is run in a blank page for the drawing figures; the
 * page figures come from the web app served by a sandbox. Both need the sandbox and the browser to
 * be up, and the bundle to be built before. The result is 1 as soon as one figure breaks a limit,
 * otherwise 0.
 */
import path from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from '@playwright/test';
import type { Measurement } from '../bench';
import { median } from '../bench/median';
import config from '../playwright.config';
import { startSandbox } from '../sandbox/sandbox';
import { needBrowser } from './lib/browser';
import { atEnd, runCommand } from './lib/command';
import { runExpo } from './lib/expo';
import { plannerTimes } from './lib/plannerTimes';
import { roomTime } from './lib/roomTime';
import { temporaryFolder } from './lib/temporaryFolder';
import { needWebApp, webFolder } from './lib/webApp';

/**
 * The empty page carries a button with this same id, so both pages are timed by the same wait.
 */
const firstControl = 'onboarding-forward-button';
const starts = 9;
/** The splash alone stays for 1500 ms. */
const mostStartMs = 3000;
const mostOpeningMs = 600;
const mostChangeMs = 300;
const mostRoomMs = 1500;

async function bundle(): Promise<string> {
  const file = path.join(temporaryFolder(), 'bench.js');
  const output = ['--bundle-output', file, '--dev', 'false', '--minify', 'true'];
  const entry = ['--platform', 'web', '--entry-file', 'bench/index.tsx'];
  // Like the web app it asks the sandbox that serves its page, whose port nobody knows yet.
  const settings = { EXPO_PUBLIC_DEVICE_EVENTS_URL: '/control/events' };
  const outcome = await runExpo(['export:embed', ...entry, ...output], { settings });
  // The bundler's own output goes into the error, as it says what went wrong.
  if (!outcome.succeeded) throw new Error(`${outcome.output}\nThe bench could not be bundled.`);
  return file;
}

/**
 * The browser context answers this path itself, so the request does not reach the sandbox. The
 * page still has the sandbox's origin, and relative addresses in its scripts lead there.
 */
function serve(context: BrowserContext, pathname: string, body: string) {
  const page = { contentType: 'text/html', body: `<!doctype html>${body}` };
  return context.route(`**${pathname}`, (route) => route.fulfill(page));
}

/** From the begin of the page's load until the control can be seen. */
async function startTime(page: Page, address: string): Promise<number> {
  await page.goto(address);
  await page.getByTestId(firstControl).waitFor();
  // The page's own clock starts with its navigation, so the time spent opening the tab is not
  // counted.
  return page.evaluate(() => performance.now());
}

async function measurePages(browser: Browser, address: string): Promise<Measurement[]> {
  const measured: number[] = [];
  const baseline: number[] = [];
  // A fresh context for each round starts without cache or storage from the one before. Taking
  // both times in the same round lets a slow spell of the machine touch both.
  for (let round = 0; round < starts; round += 1) {
    const context = await browser.newContext(config.use);
    await serve(context, '/empty', `<button data-testid="${firstControl}">…</button>`);
    baseline.push(await startTime(await context.newPage(), `${address}/empty`));
    measured.push(await startTime(await context.newPage(), address));
    await context.close();
  }
  const planner = await plannerTimes(browser, address);
  const figures = [
    { name: 'Page load to first page', measured: median(measured), mostMs: mostStartMs },
    { name: 'Home to planner', measured: planner.opening, mostMs: mostOpeningMs },
    { name: 'Another role in the planner', measured: planner.change, mostMs: mostChangeMs },
    { name: 'Home to auction room', measured: await roomTime(browser, address), mostMs: mostRoomMs },
  ];
  // All four figures share the baseline of the empty page, though only their absolute limits in ms
  // can break them.
  return figures.map((figure) => ({
    ...figure,
    name: `${figure.name}, against an empty page`,
    baseline: median(baseline),
  }));
}

async function measureDrawing(browser: Browser, address: string, script: string): Promise<Measurement[]> {
  const context = await browser.newContext(config.use);
  await serve(context, '/bench', '');
  const page = await context.newPage();
  await page.goto(`${address}/bench`);
  // The script must be in the page before the next line, which calls the global function it
  // brings.
  await page.addScriptTag({ path: script });
  return page.evaluate(() => measureFigures());
}

/**
 * A limit that is not given counts as Infinity and cannot be broken, and a figure exactly at its
 * limit passes. With 30 ms against a baseline of 10, a mostTimes of 2 is broken, since 30 is more
 * than 20.
 */
function isBroken({ measured, baseline, mostTimes = Infinity, mostMs = Infinity }: Measurement): boolean {
  return measured > mostMs || measured > mostTimes * baseline;
}

function printed(figure: Measurement): string {
  const { name, measured, baseline, mostTimes, mostMs } = figure;
  const ratio = (measured / baseline).toFixed(2);
  const limits = [mostTimes && `${mostTimes} times`, mostMs && `${mostMs} ms`].filter(Boolean);
  const verdict = limits.length
    ? `; ${isBroken(figure) ? 'BROKEN, ' : ''}at most ${limits.join(' and ')}`
    : '';
  return `${name}: ${measured.toFixed(1)} ms, ${ratio} times ${baseline.toFixed(1)} ms${verdict}`;
}

runCommand(async () => {
  await needWebApp();
  const executablePath = await needBrowser();
  const script = await bundle();
  // Port 0 lets the system choose a free one; the real one is known only from sandbox.address.
  const sandbox = await startSandbox({ port: 0, dataFolder: temporaryFolder(), webFolder, log: () => {} });
  atEnd(sandbox.close);
  // The arguments are taken out of the options so that the flag is added to them instead of
  // replacing them.
  const { args = [], ...options } = config.use?.launchOptions ?? {};
  // The page of the measurements is made up here: to the browser a stranger, who may not call this machine.
  const allowed = [...args, '--disable-features=LocalNetworkAccessChecks'];
  const browser = await chromium.launch({ ...options, args: allowed, executablePath });
  atEnd(() => browser.close());

  // One after the other, so that the two groups do not compete for the machine.
  const measurements = [
    ...(await measureDrawing(browser, sandbox.address, script)),
    ...(await measurePages(browser, sandbox.address)),
  ];
  for (const measurement of measurements) console.log(printed(measurement));
  return measurements.some(isBroken) ? 1 : 0;
});
