import { type Effect, loop, once } from '../../../art/effect';
import * as marks from '../../../art/marks';
import { element, gold, ink, seal } from '../../../art/tokens';
import * as fight from './fightMarks';

const { fire, water, wood, metal, earth } = element;

/** It shows from its first frame on, so that is when the blow lands. */
const wound = (draw: Effect['draw'], total: number) => once(draw, total, 1, { key: 1 });

const FEET = { align: 0 };
const gathering = (color: string) => once((t) => fight.gather(t, color), 18, 1, { ...FEET, key: 8 });
const appearing = (color: string, total: number, key: number) =>
  once((t) => fight.beam(t, color), total, 2, { ...FEET, key, height: 380 });

/** Clips of fights, by their whole names. */
export const fightEffects: Record<string, Effect> = {
  hurt_slash: wound((t) => fight.cut(t, seal[500]), 10),
  hurt_blades: wound((t) => fight.crossCut(t, metal.color), 12),
  hurt_bolt: wound((t) => fight.blast(t, water.color, 0.8), 9),
  hurt_boom: wound((t) => fight.blast(t, earth.color, 1.2), 11),
  hurt_fire: wound((t) => fight.struck(t, marks.flame(t, fire.color)), 14),
  hurt_ice: wound((t) => fight.struck(t, marks.spikes(0.15 + t * 0.6, water.color)), 14),
  hurt_poison: wound((t) => marks.smoke(t, wood.deep) + fight.blast(t, wood.color), 14),
  hurt_team: wound((t) => fight.blast(t, seal[500], 1.25) + fight.cut(t, gold[300], -62, 1.2), 14),

  skill_slash: gathering(metal.color),
  skill_poison: gathering(wood.color),
  skill_ice: gathering(water.color),
  skill_fire: gathering(fire.color),
  skill_thunder: gathering(earth.color),
  skill_heal: gathering('#A7F06A'),
  skill_team: loop((t) => fight.halo(t, '#FFD65A'), 8, 1, FEET),
  skill_common_fuhuo: appearing('#FFD65A', 14, 5),

  buff_add_1: once((t) => fight.boon(t, '#FFD65A'), 14, 1, { key: 3 }),
  buff_add_2: appearing(water.color, 10, 3),
  buff_qingxing: once((t) => marks.success(t, water.color), 14),
  buff_smoke: once((t) => marks.smoke(t, ink[500]), 14),
  buff_shell: loop((t) => fight.shell(t, '#E9C25E'), 12, 3),
  buff_dizzy: loop(fight.dizzy, 8, 2, { align: 1 }),
  sword_train_progress: once(fight.swallow, 14, 1, { key: 10 }),

  fight_missile: loop(fight.missile, 4, 1),
  fight_boss_hola: loop((t) => fight.halo(t, seal[500], 84), 12, 3, FEET),
  fight_team_skill: loop((t) => fight.ready(t, 38), 12, 2),
  heji_active: loop(fight.calling, 12, 2),
  eff_auto_fight: loop(fight.byItself, 12, 3),
};
