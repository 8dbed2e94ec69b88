type Button = HTMLButtonElement | null;

function markBusy(button: Button) {
  button?.setAttribute('aria-disabled', 'true');
}

function markFree(button: Button) {
  if (!button?.disabled) button?.removeAttribute('aria-disabled');
}

/** Browsers take the focus from a disabled button, and whoever uses keys would have to find it again. */
export const busyButton = (isBusy: boolean): object => ({ ref: isBusy ? markBusy : markFree });
