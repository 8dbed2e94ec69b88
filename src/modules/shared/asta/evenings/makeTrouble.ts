import type { Realtime } from '../../../../../sandbox/realtime';
import type { Dice } from './planEvening';
import type { Device } from './virtualTime';

interface Victim {
  /** Of its connections at the server. */
  client: string;
  device: Device;
  realtime: Realtime;
  dice: Dice;
  now(): number;
  note(what: string): void;
  /** Ends the app without a goodbye, or with one, and opens it again. */
  restart(isSudden: boolean): void;
}

/** What a phone goes through in a pocket, a lift or a bad network: one thing at a time. */
export function makeTrouble({ client, device, realtime, dice, now, note, restart }: Victim): void {
  const seconds = (least: number, most: number) => dice.whole(least * 1000, most * 1000);
  switch (dice.whole(0, 5)) {
    case 0: {
      const ms = dice.whole(200, 4000);
      note(`has a line that takes ${ms} ms`);
      realtime.delay({ client, ms });
      setTimeout(() => realtime.delay({ client, ms: dice.whole(0, 150) }), seconds(2, 20));
      break;
    }
    case 1:
    case 2: {
      const forMs = dice.chance(0.5) ? 0 : seconds(0, 25);
      note(`loses the connection for ${forMs} ms`);
      realtime.cut({ client, forMs });
      break;
    }
    case 3: {
      const ms = seconds(1, 60);
      note(`sleeps for ${ms} ms`);
      device.asleepUntil = now() + ms;
      break;
    }
    case 4:
      note('leaves the room for a moment');
      restart(false);
      break;
    default:
      note('dies and starts again');
      restart(true);
  }
}
