import { Rect } from '../geom/Rect';
import { besideFile } from '../loader/address';
import type { Reading } from '../loader/Reading';
import type { Texture } from '../texture/Texture';
import { Ease } from '../time/Ease';
import type { FigureAction, FigureFile, FigureKey } from './FigureFile';

/** Numbers a part: x, y, angle, scale across and down, alpha. */
export const POSE_SIZE = 6;

/** The same in a key, with the value that changes nothing. */
const FIELDS = ['x', 'y', 'rotation', 'scaleX', 'scaleY', 'alpha'] as const;
const REST = [0, 0, 0, 1, 1, 1];

const EASES: Record<NonNullable<FigureKey['ease']>, Ease> = {
  sine: Ease.sineInOut,
  linear: Ease.linear,
  in: Ease.sineIn,
  out: Ease.sineOut,
  hold: () => 0,
};

interface Part {
  /** Index of the part that it is pinned to; -1: the ground point. */
  parent: number;
  pinX: number;
  pinY: number;
  rest: number[];
  picture: Texture | null;
}

interface Action {
  ticks: number;
  /** By index of the part. */
  tracks: (FigureKey[] | undefined)[];
  labels: [name: string, tick: number][];
}

const REST_ACTION: Action = { ticks: 0, tracks: [], labels: [] };

/** A jointed figure as it was loaded; any number of skeletons move after it. */
export class Figure {
  readonly parts: Part[];
  /** The parts' indexes by their names. */
  readonly indexes: ReadonlyMap<string, number>;
  readonly actions = new Map<string, Action>();
  /** Each part after the one that it is pinned to. */
  readonly order: number[] = [];
  /** Around the figure at rest. */
  readonly bounds = new Rect();
  /** Where its parts stand at rest. */
  private readonly atRest: Float32Array;

  private constructor(
    url: string,
    file: FigureFile,
    private readonly pictures: ReadonlyMap<string, Texture>,
  ) {
    const indexes = new Map(file.parts.map((part, i) => [part.name, i]));
    this.indexes = indexes;
    this.parts = file.parts.map((part) => ({
      parent: part.parent === undefined ? -1 : (indexes.get(part.parent) ?? Number.NaN),
      pinX: part.pinX ?? 0,
      pinY: part.pinY ?? 0,
      rest: FIELDS.map((field, i) => part[field] ?? REST[i]!),
      picture: this.picture(part.picture),
    }));
    this.sortParts(url);
    for (const [name, action] of Object.entries(file.actions)) this.actions.set(name, readAction(action, indexes));
    this.atRest = new Float32Array(this.parts.length * POSE_SIZE);
    placeParts(this, Float32Array.from(this.parts.flatMap((part) => part.rest)), this.atRest);
    this.measure();
  }

  static async read(file: FigureFile, reading: Reading): Promise<Figure> {
    const atlasUrl = besideFile(reading.url, file.atlas);
    const atlas = await reading.atlas(await reading.json(atlasUrl), atlasUrl);
    return new Figure(reading.url, file, atlas.frames);
  }

  /** Writes how all parts stand at a moment of an action, each as seen from the part that it is pinned to. */
  pose(action: Action, tick: number, values: Float32Array, pictures: (Texture | null)[]): void {
    for (let i = 0; i < this.parts.length; i++) {
      const part = this.parts[i]!;
      const at = i * POSE_SIZE;
      for (let f = 0; f < POSE_SIZE; f++) values[at + f] = part.rest[f]!;
      pictures[i] = part.picture;
      const keys = action.tracks[i];
      if (!keys?.length) continue;
      let k = 0;
      while (k + 1 < keys.length && keys[k + 1]!.tick <= tick) k++;
      const key = keys[k]!;
      const next = keys[k + 1] ?? key;
      const share = next === key || tick <= key.tick ? 0 : (tick - key.tick) / (next.tick - key.tick);
      const way = share && EASES[key.ease ?? 'sine'](share);
      for (let f = 0; f < POSE_SIZE; f++) {
        const from = key[FIELDS[f]!] ?? REST[f]!;
        const value = from + ((next[FIELDS[f]!] ?? REST[f]!) - from) * way;
        values[at + f] = f < 3 ? values[at + f]! + value : values[at + f]! * value;
      }
      while (k > 0 && keys[k]!.picture === undefined) k--;
      if (keys[k]!.picture !== undefined) pictures[i] = this.picture(keys[k]!.picture);
    }
  }

  private picture(name: string | undefined): Texture | null {
    return (name !== undefined && this.pictures.get(name)) || null;
  }

  private sortParts(url: string): void {
    const placed = new Set([-1]);
    while (this.order.length < this.parts.length) {
      const before = this.order.length;
      this.parts.forEach((part, i) => {
        if (placed.has(i) || !placed.has(part.parent)) return;
        placed.add(i);
        this.order.push(i);
      });
      if (this.order.length === before) throw new Error(`parts of ${url} hang on nothing`);
    }
  }

  /** How far to the left it reaches between two heights, at rest and with these pictures in place of its own. */
  leftBetween(top: number, bottom: number, pictures: readonly (Texture | null)[] = []): number {
    let left = Number.POSITIVE_INFINITY;
    this.parts.forEach(({ picture, pinX, pinY }, i) => {
      const shown = pictures[i] ?? picture;
      if (!shown) return;
      const [a, b, c, d, tx, ty] = this.atRest.subarray(i * POSE_SIZE) as unknown as number[];
      const [x, y] = [shown.offsetX - pinX, shown.offsetY - pinY];
      const corners = [
        [x, y],
        [x + shown.width, y],
        [x + shown.width, y + shown.height],
        [x, y + shown.height],
      ].map(([x, y]) => [a! * x! + c! * y! + tx!, b! * x! + d! * y! + ty!] as const);
      corners.forEach((from, k) => {
        const to = corners[(k + 1) % corners.length]!;
        const [high, low] = from[1] < to[1] ? [from, to] : [to, from];
        if (low[1] < top || high[1] > bottom) return;
        const xAt = (y: number) => high[0] + ((low[0] - high[0]) * (y - high[1])) / (low[1] - high[1] || 1);
        left = Math.min(left, xAt(Math.max(top, high[1])), xAt(Math.min(bottom, low[1])));
      });
    });
    return left;
  }

  private measure(): void {
    this.parts.forEach(({ picture }, i) => {
      if (picture) this.cover(this.bounds, i, this.atRest, 0, 0, picture.sourceWidth, picture.sourceHeight);
    });
  }

  /** Around its head as an action begins, or at rest. Empty when no part is called so. */
  headIn(action: string): Rect {
    const head = new Rect();
    const i = this.indexes.get('head') ?? -1;
    const values = new Float32Array(this.atRest.length);
    const matrices = new Float32Array(this.atRest.length);
    const pictures: (Texture | null)[] = [];
    this.pose(this.actions.get(action) ?? REST_ACTION, 0, values, pictures);
    placeParts(this, values, matrices);
    const picture = pictures[i];
    if (picture) this.cover(head, i, matrices, picture.offsetX, picture.offsetY, picture.width, picture.height);
    return head;
  }

  /** Makes a rectangle large enough for a part of a part's picture. */
  private cover(to: Rect, i: number, matrices: Float32Array, left: number, top: number, width: number, height: number) {
    const { pinX, pinY } = this.parts[i]!;
    const [a, b, c, d, tx, ty] = matrices.subarray(i * POSE_SIZE) as unknown as number[];
    for (const x of [left - pinX, left + width - pinX])
      for (const y of [top - pinY, top + height - pinY])
        to.add(new Rect(a! * x + c! * y + tx!, b! * x + d! * y + ty!, 1, 1));
  }
}

/** Turns what each part does into where it stands, seen from the ground point: a, b, c, d, tx, ty. */
export function placeParts({ parts, order }: Figure, values: Float32Array, matrices: Float32Array): void {
  for (const i of order) {
    const at = i * POSE_SIZE;
    const angle = (values[at + 2]! * Math.PI) / 180;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    const scaleX = values[at + 3]!;
    const scaleY = values[at + 4]!;
    const x = values[at]!;
    const y = values[at + 1]!;
    const up = parts[i]!.parent * POSE_SIZE;
    // The ground point itself: nothing turned, nothing moved.
    const a = up < 0 ? 1 : matrices[up]!;
    const b = up < 0 ? 0 : matrices[up + 1]!;
    const c = up < 0 ? 0 : matrices[up + 2]!;
    const d = up < 0 ? 1 : matrices[up + 3]!;
    matrices[at] = (a * cos + c * sin) * scaleX;
    matrices[at + 1] = (b * cos + d * sin) * scaleX;
    matrices[at + 2] = (c * cos - a * sin) * scaleY;
    matrices[at + 3] = (d * cos - b * sin) * scaleY;
    matrices[at + 4] = a * x + c * y + (up < 0 ? 0 : matrices[up + 4]!);
    matrices[at + 5] = b * x + d * y + (up < 0 ? 0 : matrices[up + 5]!);
  }
}

function readAction(action: FigureAction, indexes: Map<string, number>): Action {
  const tracks: (FigureKey[] | undefined)[] = [];
  for (const [part, keys] of Object.entries(action.tracks)) {
    const i = indexes.get(part);
    // Actions are shared by figures of different build; what one lacks doesn't move.
    if (i !== undefined) tracks[i] = [...keys].sort((a, b) => a.tick - b.tick);
  }
  const labels = Object.entries(action.labels ?? {}).sort((a, b) => a[1] - b[1]);
  return { ticks: Math.max(1, action.ticks), tracks, labels };
}

export function isFigureFile(data: any): data is FigureFile {
  return Array.isArray(data?.parts) && typeof data.actions === 'object' && typeof data.atlas === 'string';
}
