/** Lets the app's other tabs know of this one, by a name that nobody else has. A phone has one. */
export function nameTab(_name: string): void {}

/** The names of the tabs that are open. */
export const findOpenTabs = async (): Promise<ReadonlySet<string>> => new Set();
