import { at } from '../../../art/draw';
import { loop, once } from '../../../art/effect';
import * as marks from '../../../art/marks';
import { gold } from '../../../art/tokens';
import { crane } from './buildings';
import { twinkle } from './welfare';

export const clanEffects = {
  animal_xianhe: loop(crane, 12, 3, { width: 200, height: 170 }),
  clan_lottery: loop(twinkle, 12, 2, { width: 190, height: 190 }),
  boss_halo: loop((t) => at(0, 0, marks.rays(t, '#FF9A6A'), '1.5 0.6'), 16, 3, { align: 0, width: 360, height: 160 }),
  clan_guard: once((t) => marks.success(t, '#FFD978'), 14),
  forest_strike: once(
    (t, key) => marks.slash(t, '#8FE0DA', 24) + marks.burst(Math.max(0, t * 1.4 - 0.4), '#3F6E8C', key),
    14,
  ),
  guard_eats: once((t, key) => marks.petals(t, '#FFD978', key), 12),
  guard_swap: once((t) => marks.rays(t, gold[300]) + marks.pillar(t), 24, 1),
  upguard_succ: once((t) => marks.success(t, gold[300]), 16),
  upguard_succ_small: once((t) => marks.pillar(t), 14),
  effect_clan_skill: once((t) => marks.success(t, gold[300]), 14),
};
