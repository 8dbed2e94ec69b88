import type { ReactNode } from 'react';
import { type Load, retryOf } from '@/api/retryOf';
import { LazyLoading } from '@/components/MD';
import type { LazyLoadingProps } from '@/components/MD/LazyLoading/LazyLoading';
import { LoadFailure } from './LoadFailure';

type DataOf<Loads extends readonly Load[]> = {
  -readonly [Place in keyof Loads]: Exclude<Loads[Place][0], undefined>;
};

interface LoadedProps<Loads extends readonly Load[]>
  extends Pick<LazyLoadingProps, 'delay' | 'flex1' | 'minHeight'> {
  /** What the page's query hooks have given, each as it is. */
  of: Loads;
  /** Draws what has come. */
  children: (...data: DataOf<Loads>) => ReactNode;
}

/**
 * What was asked for, once all of it is there: before that a spinner, or the failure with another try. What is on the
 * screen stays there when it is read again in vain.
 */
export function Loaded<const Loads extends readonly Load[]>({ of, children, ...look }: LoadedProps<Loads>) {
  const retry = retryOf(...of);
  if (retry) return <LoadFailure onRetry={retry} />;
  const data = of.map(([reply]) => reply);
  const isReady = !data.includes(undefined);
  return (
    <LazyLoading ready={isReady} loading="circular" {...look}>
      {isReady ? children(...(data as DataOf<Loads>)) : null}
    </LazyLoading>
  );
}
