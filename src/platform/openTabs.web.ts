const own = new Set<string>();

/** The lock is free again as soon as the tab is gone, however it went. */
export function nameTab(name: string): void {
  if (own.has(name)) return;
  own.add(name);
  navigator.locks?.request(name, () => new Promise(() => {}));
}

/** Old browsers, and all of them on a page without TLS, don't know of any. */
export async function findOpenTabs(): Promise<ReadonlySet<string>> {
  const { held = [] } = (await navigator.locks?.query()) ?? {};
  return new Set(held.flatMap(({ name }) => name ?? []));
}
