/** Whoever moves through scenes and fights, by the name of the figure: "hero_110101", "demon_3", "gu_12", "thing_chest". */

import { row } from '../sheets';
import { type Being, beingNamed, landmarks } from './being';
import { gu, spirit } from './creature';
import { demon } from './demon';
import { at, faded, pick, random } from './draw';
import { guardians } from './guardians';
import { namedGu } from './gus';
import { heldWeapon, hero } from './hero';
import { unarmed } from './look';
import { type ObjectName, object, objects } from './object';
import { type ActionName, poseAt } from './pose';
import { namedSpirits } from './spirits';
import { elements } from './tokens';

export type { Being };

/** A number is that of a figure in the sheet, else a hero. */
export const beingOf = (name: string): Being => beingNamed(row('assets', name)?.url ?? name);

interface Manner {
  action?: ActionName;
  moment?: number;
  pen?: number;
}

/** The figure with its feet at (0, 0), looking to the right. */
export function draw(being: Being, { action = 'stand', moment = 0, pen }: Manner = {}): string {
  const { kind, id } = being;
  const manner = { pose: poseAt(action, moment), pen };
  if (kind === 'hero') return hero(id, manner);
  if (kind === 'bare') return hero(id, { ...manner, look: unarmed(id) });
  if (kind === 'held' || kind === 'lit') return heldWeapon(id, kind === 'lit', manner);
  const { reach, x, y, wide, high, turn, alpha } = bodyAt(action, moment);
  const scale = `${wide.toFixed(3)} ${high.toFixed(3)}`;
  return faded(alpha, at(x, y, still(being, reach), scale, turn));
}

function still({ kind, id, form }: Being, reach: number): string {
  switch (kind) {
    case 'gu':
      return namedGu[id]?.() ?? at(0, -62, gu(id), 1.3);
    case 'spirit':
      return (
        (namedSpirits[id] ?? guardians[id])?.() ?? at(0, -96, spirit(id, pick(random(`element${id}`), elements)), 1.2)
      );
    case 'thing':
      return landmarks[id]?.draw() ?? at(0, -44, object(id in objects ? (id as ObjectName) : 'chest', 0, 0), 1.5);
    default:
      return demon(id, reach, form);
  }
}

/** Those without joints move as a whole: they swell, lunge, flinch, and run out like ink. */
function bodyAt(action: ActionName, moment: number) {
  const wave = Math.sin(moment * 2 * Math.PI);
  const hill = Math.sin(moment * Math.PI);
  const rest = { reach: 0, x: 0, y: 0, wide: 1, high: 1, turn: 0, alpha: 1 };
  switch (action) {
    case 'run':
      return { ...rest, reach: 0.25, turn: 4, y: -Math.abs(wave) * 9, high: 1 + wave * 0.03 };
    case 'attack': {
      const reach = moment < 0.25 ? -moment * 0.8 : Math.sin(((moment - 0.25) / 0.75) * Math.PI) ** 0.7;
      return { ...rest, reach, x: reach * 18 };
    }
    case 'skill':
      return { ...rest, reach: hill * 0.6, wide: 1 + hill * 0.06, high: 1 + hill * 0.1 };
    case 'prepare':
      return { ...rest, reach: 0.2 + wave * 0.06, high: 1 + wave * 0.02 };
    case 'hurt':
      return { ...rest, x: (moment - 1) * 20, turn: (moment - 1) * 10 };
    case 'defend':
      return { ...rest, wide: 1 + hill * 0.06, high: 1 - hill * 0.08 };
    case 'dead':
      return { ...rest, wide: 1 + moment * 0.45, high: 1 - moment * 0.84, alpha: 1 - moment * 0.35 };
    default:
      return { ...rest, high: 1 + (1 - Math.cos(moment * 2 * Math.PI)) * 0.01 };
  }
}
