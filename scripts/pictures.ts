/*
 * Draws pages of the phone app as PNG files. It takes a given export or makes one, starts a
 * sandbox with a data folder of its own, opens the app's bundle against it and enters with an
 * e-mail address. Then it follows one way after another through the app, writes the phone's layers
 * as an HTML page and takes a screenshot of that in a browser.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { enter } from '../phone/enter';
import { KEYBOARD } from '../phone/keyboard';
import type { System } from '../phone/nativeModules';
import { openPhone } from '../phone/openPhone';
import { pictureOf } from '../phone/picture';
import { follow, pressAll, type Way } from '../phone/wander';
import { startSandbox } from '../sandbox/sandbox';
import { settings } from '../sandbox/settings';
import { screens } from '../src/app/navigation/screens';
import { needBrowser } from './lib/browser';
import { atEnd, runCommand } from './lib/command';
import { bundleOf, exportPhoneApp } from './lib/exportPhoneApp';
import { temporaryFolder } from './lib/temporaryFolder';

const folder = 'dist/pictures';

/**
 * `npm run pictures -- "Strategia, cerca"` draws what a phone shows once "cerca" was pressed on that page. Without a
 * page it draws all of them, with `--press` also whatever opens there.
 */
runCommand(async () => {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      width: { type: 'string', default: '390' },
      height: { type: 'string', default: '844' },
      system: { type: 'string', default: 'android' },
      email: { type: 'string', default: settings.demo.email },
      press: { type: 'boolean', default: false },
      /** An earlier export of the app, for another look at the same code. */
      app: { type: 'string' },
    },
  });
  const app = values.app ?? temporaryFolder();
  const system = values.system as System;
  const size = { width: Number(values.width), height: Number(values.height) };
  if (!values.app) {
    const { succeeded, output } = await exportPhoneApp(app, [system]);
    if (!succeeded) throw new Error(output);
  }
  // Port 0 lets the system choose a free one, so this can run beside another sandbox; the address
  // that comes back holds the real port.
  const { address } = await startSandbox({ port: 0, dataFolder: temporaryFolder(), log: () => {} });
  const browser = await chromium.launch({ executablePath: await needBrowser(), args: ['--no-sandbox'] });
  // Endings run in reverse order, so the browser is closed before the temporary folders that were
  // made earlier are deleted.
  atEnd(() => browser.close());
  const paper = await browser.newPage({ viewport: size, deviceScaleFactor: 2 });
  const phone = await openPhone({ bundle: bundleOf(app, system), system, address, size });
  mkdirSync(folder, { recursive: true });

  async function draw(way: Way) {
    // Letters of any alphabet, digits, commas, spaces and hyphens stay, and the rest becomes "_".
    // The way "Strategia", "cerca" at the default width gives "Strategia, cerca 390". The cut to
    // 100 characters comes before the width is added, so a long way cannot push the width out.
    const name = `${way
      .join(', ')
      .replace(/[^\p{L}\d, -]/gu, '_')
      .slice(0, 100)} ${values.width}`;
    const page = path.resolve(folder, `${name}.html`);
    const covered = phone.keyboard.isUp() ? KEYBOARD : 0;
    writeFileSync(page, pictureOf(phone.layers(), { placeOf: phone.placeOf, address, covered }));
    // The name holds spaces, which encodeURI escapes for the address. Waiting for a quiet network
    // gives pictures and fonts time to load before the screenshot.
    await paper.goto(`file://${encodeURI(page)}`, { waitUntil: 'networkidle' });
    await paper.screenshot({ path: path.join(folder, `${name}.png`) });
  }

  await enter(phone, { email: values.email });
  const ways =
    positionals.length > 0
      ? positionals.map((way) => way.split(', '))
      : Object.keys(screens).map((page) => [page]);
  // Shared by the ways, so that pressAll can know on a later page what was pressed on an earlier
  // one.
  const pressed = new Set<string>();
  for (const way of ways) {
    // A way that cannot be followed to its end is reported and still drawn, as far as the phone
    // got.
    if (!(await follow(phone, way))) console.log(`Not everything on this way is there: ${way.join(', ')}`);
    await draw(way);
    if (values.press) await pressAll(phone, way, pressed, draw);
  }
  console.log(`The pictures are in ${folder}/`);
  return 0;
});
