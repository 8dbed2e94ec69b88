export const emptyGame = () => ({});
