export const lambdaMethodsName = {} as const;

export const lambdaMethodsMap = {};
