/** Properties for a touchable that takes no press while it is busy: phones know the state by this name alone. */
export const busyButton = (isBusy: boolean): object =>
  isBusy ? { disabled: true, accessibilityState: { busy: true } } : {};
