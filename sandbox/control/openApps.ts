import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import { mayControl } from './guard';

/**
 * The apps in open browsers, to which links and push notifications are handed. A browser keeps only a
 * few plain connections to one address, so that a seventh tab would wait for ever; sockets it has plenty of.
 */
export function createOpenApps() {
  const server = new WebSocketServer({ noServer: true });

  return {
    /** Takes the upgrade when an app wants to listen; false leaves it to others. */
    handleUpgrade(request: IncomingMessage, socket: Duplex, head: Buffer): boolean {
      if (request.url !== '/control/events' || !mayControl(request)) return false;
      server.handleUpgrade(request, socket, head, (app) => app.on('error', () => app.terminate()));
      return true;
    },

    /** Tells how many apps were listening. */
    hand(type: 'link' | 'push', payload: unknown): number {
      for (const app of server.clients) app.send(JSON.stringify({ type, payload }));
      return server.clients.size;
    },

    close() {
      for (const app of server.clients) app.terminate();
    },
  };
}

export type OpenApps = ReturnType<typeof createOpenApps>;
