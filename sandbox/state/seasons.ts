export const emptySeasons = () => ({});
