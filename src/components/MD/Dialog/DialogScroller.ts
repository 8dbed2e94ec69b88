import { createContext } from 'react';
import type { ScrollView } from 'react-native';
import type { AnimatedRef } from 'react-native-reanimated';

/** What scrolls the body of the dialog around, where the dialog does that. */
export const DialogScroller = createContext<AnimatedRef<ScrollView> | undefined>(undefined);
