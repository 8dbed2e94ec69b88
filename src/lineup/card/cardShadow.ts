import { boxShadow } from '@/components/MD';

/** Lifts filled and empty cards alike from what they lie on. */
export const cardShadow = boxShadow([0, 2], [10, 0], '#000', 0.45);
