/*
 * Brings the route tables of several services together and answers calls from them.
 * `createDirectory` joins each root with its paths once, and `answer` then looks up the call's
 * path, checks the sign-in where the route needs one and runs the handler. The endpoint tables
 * serve to tell an endpoint that is known but not built from a path nobody knows.
 */
import type { Call } from '../http/call';
import { Refusal } from '../http/replies';
import type { Routes } from '../http/routes';
import { bearerAccount } from './auth/tokens';

export interface Service {
  routes: Routes;
  /** The app's own table of this service: what is there and not in `routes` is still to be built. */
  endpoints?: Record<string, { url: string }>;
}

/** Finds the endpoint that a call is for. */
export function createDirectory(services: Record<string, Service>) {
  const routes = new Map<string, Routes[string]>();
  const endpoints = new Map<string, { service: string; name: string }>();
  for (const [root, service] of Object.entries(services)) {
    // One leading slash is dropped and nothing is put between the parts, so a root has to end in a
    // slash: `/game/` with `/get-brv-team` gives `/game/get-brv-team`.
    const fullPath = (path: string) => root + path.replace(/^\//, '');
    for (const [path, route] of Object.entries(service.routes)) routes.set(fullPath(path), route);
    for (const [name, { url }] of Object.entries(service.endpoints ?? {})) {
      endpoints.set(fullPath(url), { service: root, name });
    }
  }

  return {
    isServicePath: (path: string) => Object.keys(services).some((root) => path.startsWith(root)),

    /** As the app's tables have it. */
    endpointAt: (path: string) => endpoints.get(path),

    async answer(call: Call): Promise<unknown> {
      const path = call.url.pathname;
      const route = routes.get(path) ?? routes.get(path.replace(/[^/]*$/, '*'));
      if (!route) {
        const endpoint = endpoints.get(path);
        throw endpoint
          ? new Refusal(501, `THE SANDBOX HAS NO "${endpoint.name}" YET`)
          : new Refusal(404, 'No such endpoint');
      }
      // Open routes are objects and not functions. They are answered before the token is looked
      // at, so a missing or expired one does not matter to them.
      if (typeof route !== 'function') return route.answerAnyone(call);
      const account = bearerAccount(call.context, call.request.headers.authorization);
      if (!account) throw new Refusal(401, 'No valid sign-in');
      return route(call, account);
    },
  };
}

export type Directory = ReturnType<typeof createDirectory>;
