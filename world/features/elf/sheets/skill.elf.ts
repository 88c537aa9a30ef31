import { type Element, elements } from '../../../art/tokens';
import { type RowOf, sheet } from '../../../game/sheet';
import { kinds, skillOf, starsOf } from '../kinds';

const ACTIVE = 1;

const wounds: Record<Element, [hurtEff: string, hurtSound: string]> = {
  metal: ['hurt_blades', 'blade_heavy'],
  wood: ['hurt_bolt', 'hit_wood'],
  water: ['hurt_ice', 'hit_ice'],
  fire: ['hurt_fire', 'hit_fire'],
  earth: ['hurt_boom', 'drum_heavy'],
};

/** A spirit's skill has a level for each of its stars. Its icon takes its colour from `element`. */
export default sheet<RowOf<'skill'> & { element: number }>(
  kinds.flatMap((kind) =>
    starsOf(kind).map((star) => {
      const attPer = 20 * kind.color + 15 * star;
      const [hurtEff, hurtSound] = wounds[kind.element];
      return {
        id: skillOf(kind, star),
        name: kind.skill,
        icon: String(skillOf(kind, 1)),
        type: ACTIVE,
        level: star,
        attPer,
        remote: true,
        skillAct: 'skill',
        hurtEff,
        hurtSound,
        element: elements.indexOf(kind.element) + 1,
        desc: `對全體敵人造成${attPer}%${kind.magic ? '仙術' : '物理'}傷害。`,
      };
    }),
  ),
);
