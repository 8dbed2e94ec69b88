import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

export interface PageBoxProps {
  /** False while another page covers this one. */
  isOpen: boolean;
  /** What screen readers say when the page opens. */
  title?: string;
  children: ReactNode;
}

/** Phones keep a covered page as it is, and tell screen readers of a new one. */
export const PageBox = ({ children }: PageBoxProps) => children;

/** What the navigators need for it. */
export const pageBoxOptions: NativeStackNavigationOptions = {};
