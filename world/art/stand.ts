/** What stands in a scene to walk in. Things are drawn from the far ones to the near ones; nobody walks where one is drawn. */

import { between, type Point, type Random } from './draw';
import type { Mood } from './scene';
import { bamboo, fence, house, lamp, pine, plum, stone } from './scenery';
import { box, type Patch } from './walkable';

export interface Footprint {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A piece of the painting and how far it reaches. */
export interface Piece {
  left: number;
  right: number;
  top: number;
  bottom: number;
  body: string;
}

export interface Scene {
  width: number;
  height: number;
  /** From the ground up. */
  pieces: Piece[];
  ground: Patch[];
  /** Areas that are laid by hand, beside those cut from the ground. */
  squares?: Point[][];
  /** Where those like to be who walk about by themselves. */
  wayPoints?: Point[];
}

/** Ground that is free from a line down, but for some footprints. */
export const groundBelow = (top: number, width: number, height: number, blocked: Footprint[]): Patch[] => [
  { outline: box(0, top, width, height), free: true },
  ...blocked.map((b) => {
    const [left, upper, right, lower] = [b.x, b.y, b.x + b.width, b.y + b.height].map(Math.round);
    return { outline: box(left, upper, right, lower), free: false };
  }),
];

export const everywhere = (body: string): Piece => ({ left: 0, right: 1e5, top: 0, bottom: 1e5, body });

/** Half a walker's width: he doesn't lean against walls. */
const ELBOWS = 16;

/** Where each thing is drawn at size 1, as seen from its foot: left, top, width, height. */
const outlines = {
  house1: [[-88, -116, 176, 126]],
  house2: [[-88, -170, 176, 180]],
  house3: [[-88, -226, 176, 236]],
  // Below the crown one can pass beside the trunk.
  pine: [
    [-58, -166, 116, 110],
    [-12, -56, 24, 62],
  ],
  plum: [
    [-60, -146, 120, 96],
    [-10, -50, 20, 56],
  ],
  bamboo: [[-46, -176, 92, 182]],
  stone: [[-34, -44, 68, 50]],
  fence: [[-88, -38, 176, 42]],
  lamp: [],
} satisfies Record<string, number[][]>;

export type Thing = keyof typeof outlines;

export class Stand {
  readonly blocked: Footprint[] = [];
  private readonly things: (Piece & { y: number })[] = [];

  constructor(
    private readonly mood: Mood,
    private readonly r: Random,
    private readonly lit: boolean,
  ) {}

  /** Draws one of the usual things with its foot there. */
  put(kind: Thing, x: number, y: number, size: number, sign?: string): void {
    this.add(x, y, this.draw(kind, x, y, size, sign), this.outline(kind, x, y, size));
  }

  add(x: number, y: number, body: string, blocked: Footprint[]): void {
    this.things.push({ y, left: x - 260, right: x + 260, top: y - 560, bottom: y + 60, body });
    this.blocked.push(...blocked);
  }

  /** Nothing stands there yet. */
  isFree(kind: Thing, x: number, y: number, size: number): boolean {
    const near = (a: Footprint, b: Footprint) =>
      a.x < b.x + b.width + 40 && b.x < a.x + a.width + 40 && a.y < b.y + b.height + 30 && b.y < a.y + a.height + 30;
    return this.outline(kind, x, y, size).every((a) => !this.blocked.some((b) => near(a, b)));
  }

  inOrder(): Piece[] {
    return [...this.things].sort((a, b) => a.y - b.y);
  }

  outline(kind: Thing, x: number, y: number, size: number): Footprint[] {
    return outlines[kind].map(([left, top, width, height]) => ({
      x: x + left * size - ELBOWS,
      y: y + top * size,
      width: width * size + ELBOWS * 2,
      height: height * size,
    }));
  }

  private draw(kind: Thing, x: number, y: number, size: number, sign?: string): string {
    const { mood, lit } = this;
    const seed = Math.floor(this.r() * 1000);
    if (kind === 'pine') return pine(x, y, size, mood, seed);
    if (kind === 'plum') return plum(x, y, size, seed);
    if (kind === 'bamboo') return bamboo(x, y, size, mood, seed);
    if (kind === 'stone') return stone(x, y, size, seed);
    if (kind === 'fence') return fence(x - 80 * size, y, 160 * size);
    if (kind === 'lamp') return lamp(x, y, size, lit);
    return house(x, y, size, seed, { floors: Number(kind.at(-1)), lit, sign });
  }
}

/** Sizes at which things suit the people beside them. */
export const sizeOf = (kind: Thing, r: Random): number => {
  if (kind.startsWith('house')) return between(r, 1.3, 1.6);
  if (kind === 'stone') return between(r, 0.7, 1.2);
  return kind === 'fence' || kind === 'lamp' ? 1 : between(r, 1.1, 1.5);
};
