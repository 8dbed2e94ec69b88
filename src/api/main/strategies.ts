export const strategyNames = {} as const;

export const strategyEndpoints = {};
