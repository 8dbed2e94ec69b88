import path from 'node:path';

/** What a start of the sandbox can be told, with what it does when told nothing. */
export const settings = {
  port: Number(process.env.SANDBOX_PORT ?? 8090),
  host: '127.0.0.1',
  webFolder: path.join(__dirname, '../dist/web'),
  dataFolder: path.join(__dirname, '.data'),

  /** Short, so that every longer session exercises the app's token refresh. */
  idTokenSeconds: Number(process.env.SANDBOX_ID_TOKEN_SECONDS ?? 900),

  /** The password opens the seeded accounts, all of them. */
  demo: {
    email: 'demo@brivolo.example',
    password: process.env.SANDBOX_DEMO_PASSWORD ?? 'forza-brivolo',
  },

  /** Another seed gives other ids and another calendar. */
  worldSeed: 'brivolo',
  matchDay: 24,
  hoursToKickOff: 2,
};
