import type { PayloadAction } from '@reduxjs/toolkit';

/** Case reducers that store what they are given; each action keeps the type of the member that it sets. */
export function settersOf<State extends object>() {
  /** Without the "absent" of a member that is missing at first. */
  type Members = Required<State>;

  return {
    /** The payload becomes the member. */
    set:
      <Key extends keyof State>(key: Key) =>
      (state: State, action: PayloadAction<Members[Key]>) => {
        state[key] = action.payload;
      },

    /** The payload is a record that holds the new value under the member's own name. */
    setNamed:
      <Key extends keyof State>(key: Key) =>
      (state: State, action: PayloadAction<Pick<Members, Key>>) => {
        state[key] = action.payload[key];
      },
  };
}
