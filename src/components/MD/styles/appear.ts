import { css } from 'react-native-reanimated';

/** The fade of whatever comes into view; each control sets its own duration. */
export const appear = css.keyframes({ from: { opacity: 0 }, to: { opacity: 1 } });
