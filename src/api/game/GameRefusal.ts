/** For whoever has to fail with a refusal: dialogs show its message to the person. */
export class GameRefusal extends Error {}
