let open = 0;

/** Called when a dialog opens. Returns what is to be called when it has closed. */
export function countDialog() {
  open += 1;
  return () => {
    open -= 1;
  };
}

/** Whether a dialog's window covers the page, and all that is drawn over the page without a window of its own. */
export const isDialogOpen = () => open > 0;
