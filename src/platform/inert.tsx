import type { ReactNode } from 'react';

interface InertProps {
  when: boolean;
  children: ReactNode;
}

/** Phones have no Tab key, and hide the pages beside the open tab from screen readers by themselves. */
export const Inert = ({ children }: InertProps) => children;

export const Cover = () => null;
