import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { leaveFocus } from './leaveFocus.web';

interface InertProps {
  when: boolean;
  children: ReactNode;
}

/** Keeps keys, presses and screen readers out of its children, which are laid out as if it were not there. */
export function Inert({ when, children }: InertProps) {
  return (
    <div inert={when} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}

/** As long as it is mounted, whatever the page draws before it is out of reach. Then that has the focus again. */
export function Cover() {
  const mark = useRef<HTMLSpanElement>(null);
  const returnFocus = useRef<() => void>(undefined);
  // Before a field of what covers it takes it.
  useLayoutEffect(() => {
    returnFocus.current = leaveFocus();
  }, []);
  useEffect(() => {
    const below = drawnBefore(mark.current);
    for (const element of below) addCovers(element, 1);
    return () => {
      for (const element of below) addCovers(element, -1);
      returnFocus.current?.();
    };
  }, []);
  return <span hidden ref={mark} />;
}

function drawnBefore(mark: Element | null): Element[] {
  const found: Element[] = [];
  for (let place = mark; place && place !== document.body; place = place.parentElement) {
    for (let other = place.previousElementSibling; other; other = other.previousElementSibling) {
      found.push(other);
    }
  }
  return found;
}

/** How many lie over each element: one sheet may close under another. */
const covers = new WeakMap<Element, number>();

function addCovers(element: Element, added: 1 | -1) {
  const count = (covers.get(element) ?? 0) + added;
  covers.set(element, count);
  element.toggleAttribute('inert', count > 0);
}
