/** Lets the app's other tabs know of this one, by a name that nobody else has. A phone has one. */
export function nameTab(_name: string): void {}

/** Whether the tab of that name is gone. */
export const isTabClosed = async (_name: string): Promise<boolean> => true;
