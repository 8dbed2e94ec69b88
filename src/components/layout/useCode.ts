import { type ComponentType, useEffect, useState } from 'react';
import { crashReporter } from '@/platform/crashReporter';

type Load<Props> = () => Promise<ComponentType<Props>>;

/** By the function that has loaded them. */
const fetched = new Map<unknown, unknown>();

const codeOf = <Props>(load: Load<Props>) => fetched.get(load) as ComponentType<Props> | undefined;

export async function fetchCode<Props>(load: Load<Props>): Promise<ComponentType<Props>> {
  const Code = await load();
  fetched.set(load, Code);
  return Code;
}

/** A component whose code may still have to be fetched. */
export function useCode<Props>(load: Load<Props>) {
  const [Code, setCode] = useState(() => codeOf(load));
  const [hasFailed, setHasFailed] = useState(false);

  async function fetch() {
    setHasFailed(false);
    try {
      const found = await fetchCode(load);
      setCode(() => found);
    } catch (error) {
      crashReporter.report('The code of a page or dialog could not be had', error);
      setHasFailed(true);
    }
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once; what follows a failure is decided elsewhere
  useEffect(() => {
    if (!Code) fetch();
  }, []);

  return { Code, hasFailed, retry: fetch };
}
