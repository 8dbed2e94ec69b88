/** @jest-environment node */
import { playEvening } from './playEvening';

jest.mock('faye-websocket', () => ({
  get Client() {
    return (require('./VirtualSocket') as typeof import('./VirtualSocket')).VirtualSocket;
  },
}));
jest.mock('@/analytics', () => ({ trackEvent: jest.fn(), mixpanel_events: {} }));
jest.mock('@/i18n', () => ({ translation: { t: (key: string) => key } }));

const first = Number(process.env.SEED ?? 1);
const count = Number(process.env.EVENINGS ?? 8);

test('evenings', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const begin = process.hrtime.bigint();
  let failed = 0;
  for (let seed = first; seed < first + count; seed += 1) {
    const { log, faults, sales } = await playEvening(seed);
    if (faults.length) failed += 1;
    if (faults.length || count === 1)
      require('fs').writeFileSync(`/tmp/evenings/${seed}.log`, log.join('\n'));
    process.stdout.write(`${seed}: ${sales} sales, ${faults.slice(0, 3).join('; ')}\n`);
  }
  process.stdout.write(`${Number(process.hrtime.bigint() - begin) / 1e6 / count} ms each\n`);
  expect(failed).toBe(0);
}, 1000_000);
