/** For what changes in the hours before a match day. The pause is in ms. */
export const polled = {
  pollingInterval: 600_000,
  skipPollingIfUnfocused: true,
  refetchOnMountOrArgChange: true,
} as const;
