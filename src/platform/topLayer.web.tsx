import type { ReactNode } from 'react';

export function TopLayer({ children }: { children: ReactNode }) {
  return (
    <div popover="manual" ref={(layer) => layer?.showPopover()} style={wholeWindow}>
      {children}
    </div>
  );
}

const wholeWindow = {
  width: '100%',
  height: '100%',
  padding: 0,
  border: 0,
  background: 'none',
  pointerEvents: 'none',
} as const;
