export const season = {};
