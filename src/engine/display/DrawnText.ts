import type { TextStyle } from '../text/TextStyle';
import type { Texture } from '../texture/Texture';

/** A part of a text: a whole short text, one of its lines, or a single digit. */
export interface TextQuad {
  texture: Texture;
  x: number;
  y: number;
  width: number;
  height: number;
  /** Colour to multiply with, as `parseColor` gives it. */
  tint: number;
}

/** A text that `Graphics` can place. It is measured at once, but takes room in a texture only while it shows. */
export interface DrawnText {
  readonly width: number;
  readonly height: number;
  /**
   * The text's pictures, from the top left corner of its box. Asked for in each frame in which the text shows;
   * another list than last time says that they lie elsewhere now.
   */
  show(): readonly TextQuad[];
  /** Asks for the letters that it lacks. True: it shows as soon as they are here, or without them after so many ms. */
  awaitsLetters(patience?: number): boolean;
}

const NOTHING: DrawnText = { width: 0, height: 0, show: () => [], awaitsLetters: () => false };

/** Where texts come from. The text cache takes this place when it is loaded. */
export const textSource: { get(text: string, style: TextStyle): DrawnText } = { get: () => NOTHING };
