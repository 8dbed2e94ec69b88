import { WebSocket } from 'ws';
import type { Clock } from './clock';

export interface Answer {
  status: number;
  statusText: string;
  headers: [string, string][];
  body: ArrayBuffer;
}

/** The phone's own time rests for as long as somebody waits for an answer; a socket's may never come. In ms. */
const SOCKET_PATIENCE = 40;

/** The services' address in the bundle, which is made before they are started. */
export const SERVICES = 'http://localhost:1';

interface Line {
  /** Of the services. */
  address: string;
  clock: Clock;
  /** How long something takes one way, in ms. */
  delay: () => number;
}

/** Real requests and sockets behind a phone whose own time does not pass by itself. */
export function createNetwork({ address, clock, delay }: Line) {
  const real = (url: string) =>
    url.replace(/^(http|ws):\/\/localhost:1(?=\/)/, address.replace(/^http/, '$1'));
  const sockets = new Map<number, WebSocket>();
  let open = 0;
  let quietAt = 0;

  /** Lets things travel one way in the phone's time, in their order. */
  function createWay() {
    let lastAt = 0;
    return (arrive: () => void) => {
      const now = clock.now();
      lastAt = Math.max(lastAt, now + delay());
      if (lastAt > now) clock.later(arrive, lastAt - now);
      else arrive();
    };
  }
  const travel = () => new Promise<void>(createWay());

  function awaitSocket() {
    quietAt = Date.now() + SOCKET_PATIENCE;
  }

  async function ask(
    method: string,
    url: string,
    headers: [string, string][],
    body?: Uint8Array | null,
  ): Promise<Answer> {
    open += 1;
    try {
      const hasBody = body && body.length > 0 && method !== 'GET' && method !== 'HEAD';
      const answer = await fetch(real(url), {
        method,
        headers,
        body: hasBody ? Buffer.from(body) : undefined,
      });
      const { status, statusText } = answer;
      return { status, statusText, headers: [...answer.headers], body: await answer.arrayBuffer() };
    } finally {
      open -= 1;
    }
  }

  return {
    isBusy: () => open > 0 || Date.now() < quietAt,

    async request(...asked: Parameters<typeof ask>): Promise<Answer> {
      await travel();
      const answer = await ask(...asked);
      await travel();
      return answer;
    },

    /** The module that React Native's own sockets talk to; `tell` hands on what happens to them. */
    sockets(emit: (event: string, content: object) => void) {
      const [up, down] = [createWay(), createWay()];
      const tell = (event: string, content: object) => down(() => emit(event, content));
      const end = (id: number, event: string, content: object) => {
        if (sockets.delete(id)) tell(event, { id, ...content });
      };
      return {
        connect(url: string, _protocols: unknown, _options: unknown, id: number) {
          const socket = new WebSocket(real(url));
          sockets.set(id, socket);
          awaitSocket();
          socket.on('open', () => tell('websocketOpen', { id, protocol: '' }));
          socket.on('message', (data) => {
            quietAt = 0;
            tell('websocketMessage', { id, type: 'text', data: data.toString() });
          });
          socket.on('close', (code, reason) => end(id, 'websocketClosed', { code, reason: String(reason) }));
          socket.on('error', ({ message }) => end(id, 'websocketFailed', { message }));
        },
        send(text: string, id: number) {
          up(() => {
            awaitSocket();
            sockets.get(id)?.send(text);
          });
        },
        close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
        ping() {},
        addListener() {},
        removeListeners() {},
      };
    },

    close() {
      for (const socket of sockets.values()) socket.terminate();
    },
  };
}

export type Network = ReturnType<typeof createNetwork>;
