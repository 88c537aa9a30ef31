/**
 * A figure of flat parts that turn on their pins. Its place on the stage is its ground point: between the feet of
 * whoever stands. Lengths are units of the stage, angles degrees clockwise.
 */
export interface FigureFile {
  /** The atlas with the parts' pictures, beside this file and named after it: "lan.parts.json". */
  atlas: string;
  /** In the order of drawing, the hindmost first. A part may be pinned to one that is drawn after it. */
  parts: FigurePart[];
  /** By name: "stand", "attack" … The first one plays when an action is missing. */
  actions: Record<string, FigureAction>;
}

export interface FigurePart {
  name: string;
  /** Frame of the atlas. A part without a picture only carries others. */
  picture?: string;
  /** The part that it is pinned to and moves with. Left out: the ground point. */
  parent?: string;
  /** Where the pin sits, seen from the parent's pin. */
  x: number;
  y: number;
  /** Where the pin goes through this part's own untrimmed picture, from its left top corner. Left out: 0, 0. */
  pinX?: number;
  pinY?: number;
  /** How the part hangs at rest. */
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  alpha?: number;
}

export interface FigureAction {
  /** Length in ticks of 40 ms. A loop goes from the last key smoothly on only if it equals the first. */
  ticks: number;
  /** By part. Parts that aren't named stay at rest. */
  tracks: Record<string, FigureKey[]>;
  /** Marks in the course of the action, such as "hit": name → tick. The figure raises "label" with the name. */
  labels?: Record<string, number>;
}

/**
 * What a part does at a moment, **compared with its rest**: place and angle are added, scale and alpha multiplied. So
 * one action suits figures of different build. Values that are left out are those of the rest.
 */
export interface FigureKey {
  tick: number;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  alpha?: number;
  /** Another picture from here on: a closed eye, an open hand. */
  picture?: string;
  /** How it goes from here to the next key. Left out: "sine", soft at both ends. */
  ease?: 'sine' | 'linear' | 'in' | 'out' | 'hold';
}
