import { useWindowDimensions } from 'react-native';

/** In px. */
const NARROW = 380;

/** Whether a ranking's columns have to leave the names some of their room. */
export const useIsNarrow = () => useWindowDimensions().width < NARROW;
