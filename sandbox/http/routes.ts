import type { Account } from '../state/state';
import type { Call } from './call';

type Answer = unknown | Promise<unknown>;

/** Answers a signed-in user. The returned value is sent as JSON; a `Refusal` is thrown. */
export type Endpoint = (call: Call, account: Account) => Answer;

interface OpenEndpoint {
  answerAnyone: (call: Call) => Answer;
}

/**
 * Path to endpoint, with or without a leading "/". A path that ends in "/*" stands for every last segment.
 * Calls without a valid bearer token are refused, except where `anyone` wraps the endpoint.
 */
export type Routes = Record<string, Endpoint | OpenEndpoint>;

export function anyone(answerAnyone: OpenEndpoint['answerAnyone']): OpenEndpoint {
  return { answerAnyone };
}
