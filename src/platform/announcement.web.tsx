import { useEffect, useRef } from 'react';

/**
 * Unseen: screen readers say the text whenever it changes. It stands in a closed tree of its own, so that whoever looks
 * for something on the page by its words finds what can be seen there, and nothing twice.
 */
export function Announcement({ text }: { text: string }) {
  const place = useRef<HTMLDivElement>(null);
  const region = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!place.current) return;
    region.current ??= openRegion(place.current);
    region.current.textContent = text;
  }, [text]);
  return <div ref={place} style={unseen} />;
}

function openRegion(place: HTMLElement): HTMLElement {
  const region = document.createElement('div');
  region.setAttribute('aria-live', 'polite');
  place.attachShadow({ mode: 'closed' }).append(region);
  return region;
}

/** Browsers read out the shown text itself, by its role. */
export const Notice = (_notice: { text: string }) => null;

const unseen = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
} as const;
