import type { ComponentProps, ComponentType } from 'react';
import { View } from 'react-native';
import type { OldSemantics } from './semantics';

/** The platform's own box, which counts in pixels: for cells and layers drawn by the hundred. */
export const PlatformView: ComponentType<Omit<ComponentProps<typeof View>, OldSemantics>> = View;
export type PlatformView = View;
