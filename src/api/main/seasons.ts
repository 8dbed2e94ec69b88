export const seasonNames = {} as const;

export const seasonEndpoints = {};
