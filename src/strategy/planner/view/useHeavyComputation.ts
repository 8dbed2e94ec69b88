import { useEffect, useState } from 'react';

/** What `compute` makes of its input; null the first time, so that the component can show that it is working. */
export function useHeavyComputation<Input, Result>(
  compute: (input: Input) => Result,
  input: Input,
): Result | null {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => setIsShown(true), []);
  return isShown ? compute(input) : null;
}
