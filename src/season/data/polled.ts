/** For what changes in the hours before a match day, and is another day's after a night. */
export const polled = {
  /** In ms. */
  pollingInterval: 600_000,
  skipPollingIfUnfocused: true,
  refetchOnFocus: true,
  /** In seconds: what the start has just read is not read again. */
  refetchOnMountOrArgChange: 60,
} as const;
