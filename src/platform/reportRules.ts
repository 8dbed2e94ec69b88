import type { Breadcrumb, ErrorEvent } from '@sentry/react-native';

/** E-mail addresses, tokens, and the ids that open an invitation. */
const secrets = /[^\s"'<>:]+@[^\s"'<>]+|\beyJ[\w.-]+|\b[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}\b/gi;

const withoutSecrets = <Part>(part: Part): Part =>
  part && JSON.parse(JSON.stringify(part).replace(secrets, '…'));

/** What a report may take along: of the console's lines the text, but not the records written there whole. */
export const reportFilters = {
  beforeBreadcrumb({ data: { arguments: _, ...data } = {}, ...line }: Breadcrumb): Breadcrumb {
    return withoutSecrets({ ...line, data });
  },
  beforeSend(event: ErrorEvent): ErrorEvent {
    return { ...event, exception: withoutSecrets(event.exception) };
  },
};

/** How requests say that nobody could be reached. */
const outOfReach =
  /^(FETCH_ERROR|TIMEOUT_ERROR|AbortError)|(Network request|fetch) failed|Failed to fetch$|Load failed|NetworkError/;

/** The error to report; nothing when the device was merely offline. */
export function reportedError(what: string, error: unknown): Error | undefined {
  const reason = reasonOf(error);
  if (outOfReach.test(reason)) return undefined;
  return error instanceof Error ? error : new Error(`${what}: ${reason}`);
}

/** Failed queries reject with plain records. */
function reasonOf(error: unknown): string {
  if (error instanceof Error) return String(error);
  const { status, message } = Object(error);
  return String(status ?? message ?? error);
}
