import { useWindowDimensions } from 'react-native';

/** In px. */
const NARROW = 380;

/** Whether the game's usual sizes would leave names and figures too little room. */
export const useIsNarrow = () => useWindowDimensions().width < NARROW;
