export const gameMethodsName = {} as const;

export const gameMethodsMap = {};
