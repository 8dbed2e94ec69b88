import { createContext } from 'react';
import type { AnimatedRef } from 'react-native-reanimated';
import type { ScrollView } from '@/platform/scrollers';

/** What scrolls the body of the dialog around, where the dialog does that. */
export const DialogScroller = createContext<AnimatedRef<ScrollView> | undefined>(undefined);
