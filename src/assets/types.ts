/** So on phones; in the browser it is a record, which the kit's pictures take just as well. */
export type Picture = number;

/** An animation in the Lottie format. */
export interface AnimationDocument {
  v: string;
  nm?: string;
  /** Frames per second. */
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
}

/** Animations are large: each is fetched when it is to be played. */
export type Animation = () => Promise<{ default: AnimationDocument }>;
