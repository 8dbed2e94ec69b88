import { useLayoutEffect, useState } from 'react';

/**
 * A value as it is once React has carried out the drawing that brought it, for what cannot stand a drawing that is
 * given up half-way. FlashList is such: it forgets the measures of rows that are left out, and throws when they stay
 * after all. The value has to keep its identity as long as nothing in it changes.
 */
export function useSettled<Value>(value: Value): Value {
  const [settled, setSettled] = useState(() => value);
  useLayoutEffect(() => setSettled(() => value), [value]);
  return settled;
}
