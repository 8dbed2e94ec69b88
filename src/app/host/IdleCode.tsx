import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { Guard } from '@/components/layout/Guard';
import { useCode } from '@/components/layout/useCode';
import { whenIdle } from '@/platform/idle';

interface IdleCodeProps {
  /** For reports. */
  name: string;
  /** Of a component that draws nothing and keeps data up to date. Has to stay the same function. */
  load: () => Promise<ComponentType>;
}

/** In ms. Pages would wait for ever for what is kept up to date here. */
const RETRY_PAUSE = 30_000;

/** Runs code that is no part of the app's first script, once the first page is drawn. */
export function IdleCode({ name, load }: IdleCodeProps) {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => setIsIdle(true)), []);
  return (
    <Guard name={name} fallback={() => null}>
      {isIdle ? <LoadedCode load={load} /> : null}
    </Guard>
  );
}

function LoadedCode({ load }: Pick<IdleCodeProps, 'load'>) {
  const { Code, hasFailed, retry } = useCode(load);
  const tryAgain = useEffectEvent(retry);
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => tryAgain(), RETRY_PAUSE);
    return () => clearTimeout(timer);
  }, [hasFailed]);
  return Code ? <Code /> : null;
}
