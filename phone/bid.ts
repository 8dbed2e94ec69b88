import { setTimeout } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { startSandbox } from '../sandbox/sandbox';
import { settings } from '../sandbox/settings';
import { worldPlayers } from '../sandbox/world/players';
import { runCommand } from '../scripts/lib/command';
import { temporaryFolder } from '../scripts/lib/temporaryFolder';
import { enter } from './enter';
import { DELETE } from './keyboard';
import type { System } from './nativeModules';
import { openPhone } from './openPhone';
import { textOf } from './tree';

/** One way, in ms: a line as people have it in a crowded room. */
const delays = [40, 400, 150, 270];

/** In tenths of a second. */
const PATIENCE = 50;

/** What somebody writes over the amount, the button that he presses then, and the price that comes of it. */
const presses = [
  { keys: `45${DELETE}${DELETE}30`, button: 'asta-call', meant: 30 },
  { keys: `150${DELETE}${DELETE}${DELETE}`, button: 'asta-offer', meant: 31 },
  { keys: '47', button: 'asta-offer', meant: 47 },
];

runCommand(async () => {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { system: { type: 'string', default: 'android' } },
  });
  const sandbox = await startSandbox({ port: 0, dataFolder: temporaryFolder(), log: () => {} });
  let sent = 0;
  const phone = await openPhone({
    bundle: positionals[0] ?? '',
    system: values.system as System,
    address: sandbox.address,
    delay: () => delays[sent++ % delays.length] ?? 0,
  });
  await enter(phone, { email: settings.demo.email });
  await phone.press('home-auction_tab');
  await phone.press('Asta degli amici');
  const player = worldPlayers.filter(({ role }) => role === 'A')[20];
  if (!player) throw new Error('Nobody is there to be called');
  await phone.press('call-player');
  await phone.type('search-player-CTM', player.name);
  await phone.press(`row-${player.player_id}`);

  const price = () => Number.parseInt(textOf(phone.find('asta-raise-box') ?? phone.front()), 10);
  /** The phone's time runs ahead of a busy machine's answers. */
  async function until(isDone: () => boolean) {
    for (let tries = 0; tries < PATIENCE && !(await phone.pass(50, isDone)); tries += 1)
      await setTimeout(100);
  }
  let shown = 1;
  for (const { keys, button, meant } of presses) {
    await phone.press(`Prezzo $${shown}`);
    await phone.write(keys);
    await phone.press(button);
    await until(() => price() === meant);
    if (price() !== meant)
      throw new Error(`after "${keys}" ${button} goes out at ${price()} in place of ${meant}`);
    shown = meant + 1;
    // The room shows a price before the services have answered, and takes no other one until then.
    for (let tries = 0; tries < 10; tries += 1) {
      await setTimeout(50);
      await phone.pass(200);
    }
  }
  phone.close();
  console.log(phone.problems.join('\n') || `${presses.length} prices typed on ${values.system}`);
  return phone.problems.length > 0 ? 1 : 0;
});
