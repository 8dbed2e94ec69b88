/*
 * Starts the sandbox for trying the app by hand: it first makes sure that the web build is
 * current, then serves it and prints where and how to sign in.
 */
import { parseArgs } from 'node:util';
import { runCommand } from './lib/command';
import { startUsualSandbox } from './lib/sandbox';
import { needWebApp } from './lib/webApp';

runCommand(async () => {
  const { values } = parseArgs({ options: { fresh: { type: 'boolean' } } });
  await needWebApp();
  const { address, demo } = await startUsualSandbox({ fresh: values.fresh });
  console.log(`
  The app         ${address}
  E-mail          ${demo.email}
  Password        ${demo.password}
  Notifications   ${address}/control/notifications (a phone's list of them, for the open app)
  A match day     curl -X POST ${address}/control/match-day/play (the next one, live, in a minute)
  Manager game    tap "BRV" in the app, put a team together, then play a match day

  Ctrl-C ends it. "npm start -- --fresh" forgets what was done in it.`);
  // Without an exit code runCommand leaves the process running; a number here would end the
  // sandbox at once.
  return undefined;
});
