import { EventEmitter } from 'node:events';
import type { Realtime } from '../../../../../sandbox/realtime';
import type { Device, VirtualTime } from './virtualTime';

/** In ms, each way. The server's own delays come on top. */
const trip = 3;

/** The evening that is being played: one at a time in a process. */
let world: { time: VirtualTime; realtime: Realtime } | null = null;

export function connectSocketsTo(next: typeof world): void {
  world = next;
}

/** A client's web socket that leads to the evening's server, in virtual time and without a network. */
export class VirtualSocket {
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (message: { data: string }) => void;
  readonly #far = new EventEmitter();
  readonly #device: Device | null;
  #isOpen = true;

  constructor(address: string) {
    this.#device = world?.time.current() ?? null;
    const hangUp = () => this.#toClient(() => this.#end());
    const far = Object.assign(this.#far, {
      send: (data: string) => this.#toClient(() => this.onmessage?.({ data })),
      ping: () => this.#toClient(() => this.#toServer(() => this.#far.emit('pong'))),
      close: hangUp,
      terminate: hangUp,
    });
    this.#toServer(() => {
      if (world?.realtime.accept(address, far)) this.#toClient(() => this.onopen?.());
      else hangUp();
    });
  }

  send(frame: string): void {
    this.#toServer(() => this.#far.emit('message', frame));
  }

  close(): void {
    if (!this.#isOpen) return;
    this.#isOpen = false;
    this.#toServer(() => this.#far.emit('close'));
  }

  #end(): void {
    this.#isOpen = false;
    this.onclose?.();
  }

  #toServer(run: () => void): void {
    world?.time.after(trip, null, run);
  }

  #toClient(run: () => void): void {
    world?.time.after(trip, this.#device, () => this.#isOpen && run());
  }
}
