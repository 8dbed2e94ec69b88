export const emptyCreators = () => ({});
