type Fields = Record<string, unknown>;

/** What the app reported since the start, for checks to read. */
export function createObservations() {
  return {
    events: [] as Fields[],
    /** The last report of each signed-in user about himself, by account id. */
    userProperties: {} as Record<string, Fields>,
    attributionLogs: [] as Fields[],
    /** Where the next installation is said to come from. */
    attribution: {} as Fields,
  };
}

export type Observations = ReturnType<typeof createObservations>;
