/** Where among the fighters of a layer a clip is put, so that it passes under some of them and over others. */
import { FightWarriorView } from '@/component/fight/FightWarriorView';
import type { Sprite } from '@/engine';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { ORDER_ROWS } from './depthOrder';

/** No place is known yet; as a cell, none is meant. */
const DEFAULT_INDEX = -1;

export type Line = 'row' | 'col';
type Fighters = Record<number, FightWarriorView>;

const larger = (index: number, other: number) => (index === DEFAULT_INDEX ? other : Math.max(index, other));
const smaller = (index: number, other: number) => (index === DEFAULT_INDEX ? other : Math.min(index, other));
const isFighter = (child: Sprite) => child instanceof FightWarriorView;

interface ClipPlace {
  isOnGround: boolean;
  /** Above 0, it sweeps a line of fighters. */
  range: number;
  /** The cell in that line. */
  pos: number;
  /** Nobody of that side stands before it. */
  isAboveSide?: boolean;
  /** Whoever strikes. */
  source?: FightWarriorView;
}

/** The place of a clip that plays over a fighter. What sweeps a line passes over it and under the next one. */
export function placeOver(fighters: Fighters, target: FightWarriorView, place: ClipPlace): number {
  const { isOnGround, range, pos, isAboveSide, source } = place;
  const ground = target.parent!;
  if (range) {
    const line = range === ORDER_ROWS ? 'row' : 'col';
    return (isOnGround ? getWarriorDownIndex : getWarriorLineUponIndex)(fighters, target, line, pos);
  }
  if (isOnGround) return getWarriorMinIndex(ground);
  return isAboveSide ? getWarriorMaxIndex(ground, target.warrior!.side) : getWarriorUponIndex(ground, target, source);
}

/** Under all fighters of somebody's row or column, or under the one on a cell of it. */
export function getWarriorDownIndex(fighters: Fighters, fighter: FightWarriorView, line: Line, pos = DEFAULT_INDEX) {
  return Math.max(0, searchLine(fighters, fighter, line, pos, false).index);
}

/** Over them, and under whoever stands before them. */
export function getWarriorLineUponIndex(
  fighters: Fighters,
  fighter: FightWarriorView,
  line: Line,
  pos = DEFAULT_INDEX,
) {
  const { index, isExact } = searchLine(fighters, fighter, line, pos, true);
  return isExact ? index : nextFighter(fighter.parent!, Math.max(0, index));
}

/** Right over one fighter, and over the one who strikes him. */
export function getWarriorUponIndex(parent: Sprite, ...fighters: (FightWarriorView | undefined)[]): number {
  return nextFighter(parent, Math.max(0, ...fighters.map((one) => (one ? parent.getChildIndex(one) + 1 : 0))));
}

/** Under everybody. */
export function getWarriorMinIndex(parent: Sprite): number {
  return Math.min(nextFighter(parent, 0), Math.max(0, parent.numChildren - 1));
}

/** Over all of one side. */
export function getWarriorMaxIndex({ children }: Sprite, side: number): number {
  return children.findLastIndex((child) => isFighter(child) && child.warrior?.side === side) + 1;
}

/** `isExact`: somebody stands on that very cell. */
function searchLine(fighters: Fighters, { warrior, parent }: FightWarriorView, line: Line, pos: number, over: boolean) {
  const { row, col, side, formation } = warrior!;
  let index = DEFAULT_INDEX;
  for (const step of [0, 1, 2]) {
    const one = line === 'row' ? formation?.getWarriorByRowCol(row, step) : formation?.getWarriorByRowCol(step, col);
    const view = one && fighters[one.id];
    if (!view) continue;
    const at = parent!.getChildIndex(view);
    if (one.pos === pos) return { index: over ? at + 1 : at, isExact: true };
    const isAfter = line === 'row' || side === SIDE_ATTACKER ? one.pos > pos : one.pos < pos;
    if (pos === DEFAULT_INDEX) index = over ? larger(index, at + 1) : smaller(index, at);
    else index = isAfter ? larger(index, at) : smaller(index, at + 1);
  }
  return { index, isExact: false };
}

/** The next place right under a fighter. */
function nextFighter({ children }: Sprite, from: number): number {
  const at = children.findIndex((child, i) => i >= from && isFighter(child));
  return at < 0 ? children.length : at;
}
