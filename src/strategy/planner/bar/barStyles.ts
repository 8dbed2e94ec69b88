import { StyleSheet } from 'react-native';

/** In px: a round button and the gap beside it. */
export const CIRCLE = 45;
export const GAP = 8;

export const barStyles = StyleSheet.create({
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
