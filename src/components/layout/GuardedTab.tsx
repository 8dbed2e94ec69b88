import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Inert } from '@/platform/inert';
import { Guard } from './Guard';

/** The content of one of a page's tabs. The others stand beside the open one, out of sight. */
export function GuardedTab({ name, children }: { name: string; children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <Inert when={!isFocused}>
      <Guard name={`The tab "${name}"`}>{children}</Guard>
    </Inert>
  );
}
