import type { AuthTokens } from '@/api/tokenService';
import { crashReporter } from '@/platform/crashReporter';

interface AuthEvents {
  signIn: AuthTokens;
  /** The message that the person sees. */
  signIn_failure: string;
  signOut: undefined;
}

type EventName = keyof AuthEvents;
type Listener<Name extends EventName> = (data: AuthEvents[Name]) => unknown;

/** Tells whoever listens that somebody signed in or out; a failing listener never stops the next one. */
export class AuthEventService {
  private readonly listeners: { [Name in EventName]: Set<Listener<Name>> } = {
    signIn: new Set(),
    signIn_failure: new Set(),
    signOut: new Set(),
  };

  subscribe<Name extends EventName>(event: Name, callback: Listener<Name>) {
    this.listeners[event].add(callback);
  }

  unsubscribe<Name extends EventName>(event: Name, callback: Listener<Name>) {
    this.listeners[event].delete(callback);
  }

  emit<Name extends EventName>(
    event: Name,
    ...data: AuthEvents[Name] extends undefined ? [] : [AuthEvents[Name]]
  ) {
    for (const callback of this.listeners[event]) {
      try {
        callback(data[0] as AuthEvents[Name]);
      } catch (error) {
        crashReporter.report(`A listener to "${event}" failed`, error);
      }
    }
  }
}

export const authEventService = new AuthEventService();
