export const configTracking = {
  /** When false, neither events nor the user's record leave the app. */
  mixpanelEnabled: true,
};
