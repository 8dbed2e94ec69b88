/** Phones look after the focus themselves. */
export const leaveFocus = () => () => {};
