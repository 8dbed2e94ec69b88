export const emptyAuctions = () => ({});
