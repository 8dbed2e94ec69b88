import { setTimeout as wait } from 'node:timers/promises';
import type { Call } from '../http/call';
import { RawReply, Refusal } from '../http/replies';

interface Plan {
  callsLeft: number;
  waitMs: number;
  /** "request": the call never arrives. "reply": it is carried out, and the caller never hears of it. */
  breakOff?: 'request' | 'reply';
  reply?: RawReply;
}

/** What tests have in store for the next calls of a path. */
export function createPlannedReplies() {
  const plans = new Map<string, Plan[]>();

  return {
    add(call: Call) {
      const { times = 1, waitMs = 0, breakOff, status = 200, body = {}, text } = call.fields;
      if (typeof times !== 'number' || typeof waitMs !== 'number' || typeof status !== 'number') {
        throw new Refusal(400, '"times", "waitMs" and "status" are numbers');
      }
      if (breakOff !== undefined && breakOff !== 'request' && breakOff !== 'reply') {
        throw new Refusal(400, '"breakOff" is "request" or "reply"');
      }
      const path = call.requiredText('path');
      if (!path.startsWith('/')) throw new Refusal(400, '"path" is a whole path, such as "/main/user"');
      const plan: Plan = { callsLeft: times, waitMs, breakOff };
      if (typeof text === 'string') plan.reply = new RawReply(status, 'text/plain', text);
      else if ('status' in call.fields || 'body' in call.fields) {
        plan.reply = new RawReply(status, 'application/json', JSON.stringify(body));
      }
      plans.set(path, [...(plans.get(path) ?? []), plan]);
    },

    /** The plan for this call, after its wait. */
    async next(path: string): Promise<Plan | undefined> {
      const [plan, ...later] = plans.get(path) ?? [];
      if (!plan) return undefined;
      plan.callsLeft -= 1;
      if (plan.callsLeft <= 0) plans.set(path, later);
      await wait(plan.waitMs);
      return plan;
    },

    clear: () => plans.clear(),
  };
}

export type PlannedReplies = ReturnType<typeof createPlannedReplies>;
