import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { Point } from '@/engine';
import { FightWarrior } from '@/model/meta/fight/FightWarrior';
import type { FightField } from './FightField';

/** No fighter has more at a time. */
const MOST_CLONES = 100;
const HALF_SEEN = 0.7;

/** Under which id a clone stands on the field; without a clone, the fighter's own. */
export const actorId = (warriorId: number, cloneId = 0) =>
  cloneId > 0 ? -(warriorId * MOST_CLONES + (cloneId % MOST_CLONES)) : warriorId;

/** A shadow of a fighter that strikes in his place. The course knows nothing of it, and it is unseen until it runs. */
export function cloneOf(field: FightField, fighter: FightWarriorView, cloneId: number): FightWarriorView {
  const { id: warriorId, bodyAssets, weaponAssets, pos, side, dir } = fighter.warrior!;
  const id = actorId(warriorId, cloneId);
  if (field.fighters[id]) return field.fighters[id];
  const shadow = Object.assign(new FightWarrior(), { id, bodyAssets, weaponAssets, pos, side, dir });
  const clone = field.enter(shadow, fighter.standPoint ?? new Point(fighter.x, fighter.y));
  clone.setFlags(0);
  clone.content.alpha = HALF_SEEN;
  clone.visible = clone.mouseEnabled = false;
  return clone;
}

/** Ids of the clones on the field: those of one fighter, or all. */
export function cloneIds({ fighters }: FightField, warriorId?: number): number[] {
  const ids = Object.keys(fighters).map(Number);
  return ids.filter((id) => id < 0 && (warriorId === undefined || Math.floor(-id / MOST_CLONES) === warriorId));
}
