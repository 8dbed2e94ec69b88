/** Lets the spinner appear before an answer makes a whole table draw itself again. */
export const spinnerShown = () => new Promise<void>((resolve) => setTimeout(resolve, 100));
