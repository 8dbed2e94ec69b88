import { RawReply } from '../http/replies';
import type { Directory } from '../services/directory';
import type { SpareReplies } from '../spare/spareReplies';

/** While it is on, the services send no more than they must. */
export function createSpareMode({ endpointAt }: Directory) {
  let isOn = false;
  let spareReplies: SpareReplies | undefined;

  return {
    /** The first time takes a second or two, since the app's types are read. */
    set(on: boolean) {
      if (on) spareReplies ??= loadSpareReplies();
      isOn = on;
    },

    applied(path: string, reply: unknown): unknown {
      const endpoint = endpointAt(path);
      if (!isOn || !spareReplies || !endpoint || reply instanceof RawReply) return reply;
      return spareReplies(endpoint.service, endpoint.name, reply);
    },
  };
}

/** The TypeScript compiler is large, and hardly anybody needs it here. */
function loadSpareReplies(): SpareReplies {
  const { createSpareReplies }: typeof import('../spare/spareReplies') = require('../spare/spareReplies');
  return createSpareReplies();
}

export type SpareMode = ReturnType<typeof createSpareMode>;
