/*
 * Starts a realtime server on a loopback port that the system picks, and returns its controls, its
 * address and a `close` to be awaited at the end of the test.
 */
import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { createRealtime } from './index';

/** A realtime server of a test's own on a free port; `now` is its clock, in ms. */
export async function openRealtimeServer(now: () => number = Date.now) {
  const realtime = createRealtime({ now });
  const sockets = new Set<Socket>();
  const server = createServer();
  server.on('upgrade', (request, socket, head) => {
    if (!realtime.handleUpgrade(request, socket, head)) socket.destroy();
  });
  server.on('connection', (socket) => sockets.add(socket));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  return {
    realtime,
    address: `ws://127.0.0.1:${(server.address() as AddressInfo).port}`,
    async close(): Promise<void> {
      realtime.close();
      // Upgraded sockets stay open by themselves, and `server.close` calls back only when none is
      // left.
      for (const socket of sockets) socket.destroy();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
