/** For what changes in the hours before a match day. */
export const polled = {
  /** In ms. */
  pollingInterval: 600_000,
  skipPollingIfUnfocused: true,
  /** In seconds: what the start has just read is not read again. */
  refetchOnMountOrArgChange: 60,
} as const;
