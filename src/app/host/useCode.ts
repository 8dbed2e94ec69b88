/*
 * Fetches components on demand and remembers them for the whole run by their load function, so
 * callers must pass the same function each time to find them again.
 */
import { type ComponentType, useEffect, useState } from 'react';

type Load = () => Promise<ComponentType>;

const fetched = new Map<Load, ComponentType>();

export async function fetchCode(load: Load): Promise<ComponentType> {
  const Code = await load();
  fetched.set(load, Code);
  return Code;
}

/** A component whose code may still have to be fetched. */
export function useCode(load: Load): { Code?: ComponentType; hasFailed: boolean } {
  // A component may be a function itself, and React would call it here if it were passed bare.
  const [Code, setCode] = useState(() => fetched.get(load));
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (fetched.has(load)) return;
    fetchCode(load).then(
      (found) => setCode(() => found),
      (error) => {
        console.log('The code could not be loaded:', error);
        setHasFailed(true);
      },
    );
  }, [load]);

  return { Code, hasFailed };
}
