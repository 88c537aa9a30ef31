import { loop, once } from '../../../art/effect';
import { success } from '../../../art/marks';
import { gold } from '../../../art/tokens';
import { crane } from './buildings';
import { twinkle } from './welfare';

export const clanEffects = {
  animal_xianhe: loop(crane, 12, 3, { width: 200, height: 170 }),
  clan_lottery: loop(twinkle, 12, 2, { width: 190, height: 190 }),
  effect_clan_skill: once((t) => success(t, gold[300]), 14),
};
