/*
 * Runs one HTTP server that sorts requests by path: control calls first, then service calls, then
 * links that redirect into an app, and whatever is left goes to the web app. The state, clock,
 * season and realtime server are shared through one context, so a load or a reset changes them in
 * place and does not swap them. Control and service calls both end by scheduling a save. A failure
 * on any of these ways ends in `refuse`, while upgraded connections bypass them and are offered to
 * the realtime server and the open apps.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Context } from './context';
import { type Controls, control } from './control/control';
import { mayControl } from './control/guard';
import { createMatchDayPlayer } from './control/matchDayPlayer';
import { createOpenApps } from './control/openApps';
import { createPlannedReplies } from './control/plannedReplies';
import { createSpareMode } from './control/spareMode';
import { Call } from './http/call';
import { allowOrigin, asReply, jsonReply, Refusal, readText, send } from './http/replies';
import { createWebApp } from './http/webApp';
import { createLiveFeed } from './liveFeed';
import { createRealtime } from './realtime';
import { createDirectory } from './services/directory';
import { createObservations } from './services/observations';
import { services } from './services/services';
import { appOpenedBy } from './services/smartLinks';
import { settings } from './settings';
import { createSaves } from './state/saves';
import { emptyState, isReadable } from './state/state';
import { createClock } from './world/clock';
import { addDemoWorld } from './world/demo';
import { addPeople } from './world/people';
import { firstRealtimeValues } from './world/realtimeValues';
import { createSeason } from './world/season';

export interface SandboxOptions {
  port?: number;
  host?: string;
  webFolder?: string;
  /**
   * Read once at the start and written by every save, so a later run on the same folder carries on
   * from there.
   */
  dataFolder?: string;
  /** Forgets what an earlier run has saved. */
  fresh?: boolean;
  log?: (line: string) => void;
}

export async function startSandbox({
  port = settings.port,
  host = settings.host,
  webFolder = settings.webFolder,
  dataFolder = settings.dataFolder,
  fresh = false,
  log = console.log,
}: SandboxOptions = {}) {
  const clock = createClock();
  const season = createSeason(clock);
  const state = emptyState();
  // The callback uses `saves`, which is declared on the next line, so realtime must not report a
  // change while it is being created.
  const realtime = createRealtime({ now: clock.now, onChange: () => saves.saveSoon() });
  // The snapshot is a function, so that each save sees the state of that moment and not the empty
  // one from the start.
  const saves = createSaves(dataFolder, () => ({ ...state, realtime: realtime.snapshot() }), log);
  const context: Context = { state, clock, season, realtime, observations: createObservations() };

  const found = fresh ? undefined : await saves.load();
  const saved = found && isReadable(found) ? found : undefined;
  // Unreadable data counts as no data from here on: the demo world is added just as on a first
  // run.
  if (found && !saved) log('The saved state is of an earlier version: the sandbox begins anew.');
  const { realtime: savedRealtime, ...savedState } = saved ?? {};
  // Copied into the existing object because `context` and the save function already hold it. The
  // realtime part is split off first, as it belongs to the realtime server.
  Object.assign(state, savedState);
  await addPeople(state);
  if (!saved) addDemoWorld(context);
  const firstRealtime = savedRealtime ?? firstRealtimeValues(state, clock);

  const directory = createDirectory(services);
  const liveFeed = createLiveFeed(context);
  const controls: Controls = {
    matchDayPlayer: createMatchDayPlayer(season, liveFeed.update),
    plannedReplies: createPlannedReplies(),
    openApps: createOpenApps(),
    spareMode: createSpareMode(directory),
    callCounts: new Map(),
    // People are added to a separate state, because other requests may be served during that
    // await. From the assignment on nothing is awaited, so no request meets the new state before
    // its demo world is there.
    async reset() {
      controls.matchDayPlayer.stop();
      clock.set();
      season.setNextDay(settings.matchDay);
      controls.plannedReplies.clear();
      controls.spareMode.set(false);
      controls.callCounts.clear();
      realtime.delay({ ms: 0 });
      Object.assign(context.observations, createObservations());
      const newState = emptyState();
      await addPeople(newState);
      Object.assign(state, newState);
      addDemoWorld(context);
      realtime.restore(firstRealtimeValues(state, clock));
      liveFeed.startAnew();
    },
  };
  const serveWebApp = createWebApp(webFolder);

  async function serveControl(url: URL, request: IncomingMessage, response: ServerResponse) {
    // Checked before the body is read or an origin allowed, so a refused caller gets neither.
    if (!mayControl(request)) throw new Refusal(403, 'Only this machine may use the control door');
    if (request.headers.origin) allowOrigin(request, response, request.headers.origin);
    const reply = await control(new Call(context, request, url, await readText(request)), controls);
    liveFeed.update();
    saves.saveSoon();
    return send(response, asReply(reply));
  }

  async function serveCall(url: URL, request: IncomingMessage, response: ServerResponse) {
    allowOrigin(request, response);
    // A browser's preflight ends here, so it neither raises the count nor uses up a planned reply.
    if (request.method === 'OPTIONS') return response.writeHead(204).end();

    const path = url.pathname;
    controls.callCounts.set(path, (controls.callCounts.get(path) ?? 0) + 1);
    const call = new Call(context, request, url, await readText(request));
    const plan = await controls.plannedReplies.next(path);
    // Breaking off here means that the service never ran; breaking off at 'reply' below comes
    // after it, so its changes stay although the caller hears nothing.
    if (plan?.breakOff === 'request') return response.destroy();

    // A planned reply takes the place of the service, which is then not asked and changes nothing.
    const reply = plan?.reply ?? controls.spareMode.applied(path, await directory.answer(call));
    saves.saveSoon();
    if (plan?.breakOff === 'reply') return response.destroy();
    return send(response, asReply(reply));
  }

  async function serve(request: IncomingMessage, response: ServerResponse) {
    // `request.url` has only path and query, so a made-up host completes it. If parsing throws,
    // the async function rejects and the error still reaches `refuse`.
    const url = new URL(`http://sandbox${request.url}`);
    if (url.pathname.startsWith('/control/')) return serveControl(url, request, response);
    if (directory.isServicePath(url.pathname)) return serveCall(url, request, response);
    const opened = appOpenedBy(url.pathname);
    if (opened) return response.writeHead(302, { Location: opened }).end();
    return serveWebApp(url.pathname, request, response);
  }

  function refuse(error: unknown, request: IncomingMessage, response: ServerResponse) {
    // The caller left before its body had fully arrived, so nobody is there to answer.
    if (request.destroyed && !request.complete) return;
    const refusal = error instanceof Refusal ? error : new Refusal(500, 'The sandbox failed');
    log(`${refusal.status} ${request.method} ${request.url?.split('?')[0]}: ${refusal.message}`);
    // Only unexpected errors differ from `refusal`; their stack goes to the log, while the caller
    // reads just the general message.
    if (refusal !== error) log(error instanceof Error ? String(error.stack) : String(error));
    // Once the headers are out the status cannot change, so cutting the connection is the only way
    // to show the failure.
    if (response.headersSent) response.destroy();
    else send(response, jsonReply(refusal.status, { message: refusal.message }));
  }

  const server = createServer((request, response) => {
    // A browser silently repeats a call that breaks off on a connection used before; tests want it broken.
    response.shouldKeepAlive = false;
    serve(request, response).catch((error) => refuse(error, request, response));
  });
  server.on('upgrade', (request, socket, head) => {
    // `some` stops at the first server that takes the connection, so realtime is asked first.
    const taken = [realtime, controls.openApps].some((server) => server.handleUpgrade(request, socket, head));
    if (!taken) socket.destroy();
  });
  // A port that cannot be opened, for instance because it is taken, rejects the start.
  await new Promise<void>((listening, failed) => {
    server.once('error', failed);
    server.listen(port, host, listening);
  });
  // Not before the port is ours: the sandbox that has it may be using the same file.
  realtime.restore(firstRealtime);
  liveFeed.run();
  await saves.saveNow();

  // Read back from the server, since port 0 lets the system choose one.
  const { port: openPort } = server.address() as AddressInfo;
  return {
    address: `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${openPort}`,
    async close() {
      controls.matchDayPlayer.stop();
      liveFeed.stop();
      realtime.close();
      controls.openApps.close();
      // `close` waits for open connections to end, so they are cut after it is called and before
      // it is awaited. Upgraded ones are not among those cut, hence the separate closing of
      // realtime and open apps.
      const closed = new Promise((done) => server.close(done));
      server.closeAllConnections();
      await closed;
      await saves.saveNow();
    },
  };
}
