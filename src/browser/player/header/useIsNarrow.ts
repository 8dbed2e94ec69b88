import { useViewport } from '@/components/MD';

/** In px. */
const NARROW = 360;

/** On such a phone half the width is too little for most names at their full size. */
export const useIsNarrow = () => useViewport().width < NARROW;
