const ids = new Set<string>();

/** The strategies that the person has deleted on this phone, also while the server is still being told. */
export const deletedStrategies = {
  add: (strategy_id: string) => ids.add(strategy_id),
  remove: (strategy_id: string) => ids.delete(strategy_id),
  has: ({ strategy_id }: { strategy_id: string }) => ids.has(strategy_id),
};
