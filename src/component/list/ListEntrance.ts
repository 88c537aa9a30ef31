import { Ease, type List, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const LIMIT = 20;

export interface EntranceOptions {
  /** How far from its place a cell begins. */
  x: number;
  y: number;
  ms: number;
  /** The first cell waits `delay` ms, each further one `step` more. */
  delay: number;
  step: number;
  /** After so many cells the steps begin anew. "diagonal": one step for each row and each column. */
  cycle: number | 'diagonal';
  /** So many indexes enter; the others are simply there. */
  limit: number;
  /** The indexes that have entered. Hand it in to let it outlive the list. */
  played: Set<number>;
}

const PRESETS = {
  /** Cards, from the right. */
  slide: { x: 64, y: 0, ms: 240, delay: 100, step: 60, cycle: 3 },
  /** Rows, from below. */
  rise: { x: 0, y: 60, ms: 200, delay: 0, step: 60, cycle: 4 },
  /** A grid, from its upper left corner. */
  wave: { x: 0, y: 32, ms: 240, delay: 0, step: 20, cycle: 'diagonal' },
} satisfies Record<string, Partial<EntranceOptions>>;

/** A cell on its way to the place that the list has given it. */
class Move {
  /** The share of the way that is left. */
  rest = 1;
  private x = 0;
  private y = 0;

  constructor(
    private readonly cell: Sprite,
    readonly index: number,
    private readonly from: { x: number; y: number },
  ) {
    this.aim();
  }

  get destroyed(): boolean {
    return this.cell.destroyed;
  }

  /** The list has just put the cell in its place. */
  aim(): void {
    this.x = this.cell.x;
    this.y = this.cell.y;
    this.place();
  }

  place(): void {
    const { cell, from, rest } = this;
    cell.pos(this.x + from.x * rest, this.y + from.y * rest).alpha = 1 - rest;
  }
}

/**
 * Lets each index of a list enter once, whatever the class of its cells. It ends with the list.
 *
 *     private entrance = new ListEntrance(this.questList, 'rise');
 */
export class ListEntrance {
  /** Cells of some list are still on their way, or wait for their turn unseen. */
  static get isRunning(): boolean {
    return Tween.targets.some((target) => target instanceof Move);
  }

  readonly options: EntranceOptions;
  private readonly moves = new Map<Sprite, Move>();
  private first = 0;

  constructor(
    private readonly list: List,
    preset: keyof typeof PRESETS = 'slide',
    options: Partial<EntranceOptions> = {},
  ) {
    this.options = { ...PRESETS[preset], limit: LIMIT, played: new Set(), ...options };
    list.on('render', this, this.onRender);
  }

  /** Forgets what has played: the entries from `first` on enter anew. Scroll the list first. */
  replay(first = 0): void {
    this.first = first;
    this.options.played.clear();
    for (const cell of this.moves.keys()) this.stop(cell);
    this.list.update();
  }

  /** Until the next `replay`, whatever hasn't begun to enter is simply there. */
  skip(): void {
    // What was asked for in this very frame begins all the same.
    this.list.refreshIfStale();
    this.first = Number.POSITIVE_INFINITY;
  }

  private onRender(cell: Sprite, index: number): void {
    const move = this.moves.get(cell);
    if (move?.index === index) {
      move.aim();
      return;
    }
    this.stop(cell);
    const { played, limit } = this.options;
    if (index < this.first || index >= this.first + limit || played.has(index)) return;
    played.add(index);
    this.start(cell, index);
  }

  private start(cell: Sprite, index: number): void {
    const { ms, delay, step } = this.options;
    const move = new Move(cell, index, this.options);
    const wait = SpeedUtil.transformTime(delay + step * this.stepsOf(index - this.first));
    const end = () => this.moves.delete(cell);
    this.moves.set(cell, move);
    Tween.to(move, { rest: 0 }, SpeedUtil.transformTime(ms), Ease.sineInOut, end, wait).update = () => move.place();
  }

  /** The place is the list's to set. */
  private stop(cell: Sprite): void {
    const move = this.moves.get(cell);
    if (!move) return;
    Tween.clearAll(move);
    this.moves.delete(cell);
    cell.alpha = 1;
  }

  private stepsOf(place: number): number {
    const { cycle } = this.options;
    if (cycle !== 'diagonal') return place % cycle;
    const { laneCount } = this.list;
    return Math.floor(place / laneCount) + (place % laneCount);
  }
}
