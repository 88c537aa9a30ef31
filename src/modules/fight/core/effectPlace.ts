import { FightWarriorView } from '@/component/fight/FightWarriorView';
import type { Sprite } from '@/engine';
import { SIDE_ATTACKER } from '@/model/meta/FightFormation';

/** Where in a layer a clip goes that passes between the lines of fighters. -1 stands for a place that isn't known yet. */
const UNKNOWN = -1;
const LINE = [0, 1, 2];

type Fighters = Record<number, FightWarriorView>;
type Line = 'row' | 'col';

const larger = (index: number, other: number) => (index === UNKNOWN ? other : Math.max(index, other));
const smaller = (index: number, other: number) => (index === UNKNOWN ? other : Math.min(index, other));

/** Places of those who stand in a fighter's row or column, with their cell in it. */
function* standing(parent: Sprite, fighters: Fighters, { warrior }: FightWarriorView, line: Line) {
  for (const cell of LINE) {
    const [row, col] = line === 'row' ? [warrior!.row, cell] : [cell, warrior!.col];
    const view = fighters[warrior!.formation?.getWarriorByRowCol(row, col)?.id ?? 0];
    if (view?.parent === parent) yield { cell, index: parent.getChildIndex(view) };
  }
}

/** Under or over a whole line, or at one cell of it. Gives the cell's own place at once if somebody stands there. */
function placeAt(
  parent: Sprite,
  fighters: Fighters,
  fighter: FightWarriorView,
  line: Line,
  pos: number,
  over: boolean,
) {
  let place = UNKNOWN;
  for (const { cell, index } of standing(parent, fighters, fighter, line)) {
    if (cell === pos) return { place: over ? index + 1 : index, exact: true };
    if (pos === UNKNOWN) place = over ? larger(place, index + 1) : smaller(place, index);
    else {
      const isAfter = line === 'row' || fighter.warrior!.side === SIDE_ATTACKER ? cell > pos : cell < pos;
      place = isAfter ? larger(place, index) : smaller(place, index + 1);
    }
  }
  return { place, exact: false };
}

/** The next place right under a fighter. */
function nextFighter({ children }: Sprite, from: number): number {
  const at = children.findIndex((child, i) => i >= from && child instanceof FightWarriorView);
  return at < 0 ? children.length : at;
}

/** Over all fighters of a line, or over the one on a cell of it, and under whoever stands before them. */
export function placeOver(
  parent: Sprite,
  fighters: Fighters,
  fighter: FightWarriorView,
  line: Line,
  pos = UNKNOWN,
): number {
  const { place, exact } = placeAt(parent, fighters, fighter, line, pos, true);
  return exact ? place : nextFighter(parent, Math.max(0, place));
}

/** Right over one fighter, and over the one who strikes him. */
export function placeUpon(parent: Sprite, fighter: FightWarriorView | null, striker: FightWarriorView | null): number {
  const over = [fighter, striker].map((one) => (one ? parent.getChildIndex(one) + 1 : 0));
  return nextFighter(parent, Math.max(...over));
}
