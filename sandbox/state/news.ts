export const emptyNews = () => ({});
