export const emptyStrategies = () => ({});
