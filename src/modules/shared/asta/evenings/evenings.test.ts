/** @jest-environment node */
import { playEvening } from './playEvening';

// The client's own web sockets would wait for a network.
jest.mock('faye-websocket', () => ({
  get Client() {
    return (require('./VirtualSocket') as typeof import('./VirtualSocket')).VirtualSocket;
  },
}));
jest.mock('@/analytics', () => ({ trackEvent: jest.fn(), mixpanel_events: {} }));
jest.mock('@/i18n', () => ({ translation: { t: (key: string) => key } }));

/** `npm run evenings` sets both. */
const { FIRST_SEED = '1', SEEDS = '6' } = process.env;
/** Lines of the log before the first fault, which mostly show its cause. */
const shown = 60;

beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const seeds = Array.from({ length: Number(SEEDS) }, (_, index) => Number(FIRST_SEED) + index);

test.each(seeds)(
  'evening %i',
  async (seed) => {
    const { log, faults } = await playEvening(seed);
    if (faults.length === 0) return;
    const first = log.findIndex((line) => line.includes('FAULT'));
    const story = log.slice(Math.max(0, first - shown), first + 1);
    throw new Error([`Evening ${seed}:`, ...faults, '', ...story].join('\n'));
  },
  120_000,
);
