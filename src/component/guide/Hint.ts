import type { Rect } from '@/engine';

/** The size of the words, which depends on how their lines break. */
export interface Shape {
  readonly width: number;
  readonly height: number;
}

export const NO_WORDS: Shape = { width: 0, height: 0 };

/** What a hint points at, the shapes that its words can take, from the widest on, and whether it has a hand. */
export interface Hint {
  readonly target: Rect;
  readonly shapes: readonly Shape[];
  readonly hasHand: boolean;
}
