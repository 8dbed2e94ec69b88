export const creatorNames = {} as const;

export const creatorEndpoints = {};
