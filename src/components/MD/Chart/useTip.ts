import { useEffect, useState } from 'react';

/** The pressed element by its place in the data, and where it stands, in px of the chart. */
export interface Tip {
  index: number;
  x: number;
  y: number;
}

const TIP_TIME = 1500;

/** At most one tip, which goes by itself. Another press of the same element does not prolong it. */
export function useTip() {
  const [tip, setTip] = useState<Tip>();

  useEffect(() => {
    if (!tip) return;
    const timer = setTimeout(() => setTip(undefined), TIP_TIME);
    return () => clearTimeout(timer);
  }, [tip]);

  const showTip = (next: Tip) => setTip((current) => (current?.index === next.index ? current : next));
  return { tip, showTip };
}
