import { gu } from '../../../art/creature';
import { at, type Drawing, text } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { body } from '../../../art/portrait';
import { paper } from '../../../art/tokens';
import { row } from '../../../sheets';
import { guEffects } from './effects';
import {
  awardMark,
  ball,
  bathMark,
  butterfly,
  cloud,
  eatMark,
  eggLight,
  heart,
  medal,
  mother,
  nest,
  nestRound,
  pair,
  playMark,
  ring,
  rumorMark,
  slip,
} from './nest';
import { aura, furnaceLight, garden, hall, lock, mutated, photo, plate, turnButton, typeMark } from './places';

const creature = (id: string): Drawing => ({ width: 640, height: 760, body: at(320, 420, gu(id), 5.4) });
const write = (glyph: string) => text(0, 0, glyph, { size: 32, align: 'middle', color: paper[50] });

export default pictures({
  files: {
    'body/gu/*.png': (id) => {
      const { assetsId } = row('gu', id) ?? {};
      return assetsId ? body(String(assetsId)) : creature(id);
    },
    'soul/gumu/*.png': mother,
    'gu/photo/*.png': photo,
    'ui/bg/gu_garden_bg.jpg': garden,
    'ui/bg/gu_hall_bg.jpg': hall,
    'ui/bg/gu_furnace_light.png': furnaceLight,
    'ui/bg/gu_light.png': aura,
    'ui/bg/gu_nest_bg.jpg': nest,
    'ui/customother/light_purple.png': eggLight,
    'ui/bg/gu_publish.png': pair,
    'ui/gu/born_ring.png': ring,
    'ui/gu/born_nest.png': nestRound,
    'ui/gu/born_heart.png': heart,
    'ui/gu/born_cloud.png': cloud,
    'ui/gu/btn_award.png': awardMark,
    'ui/gu/btn_rumor.png': rumorMark,
    'ui/custom/time_white_bg.png': slip,
    'ui/gu/soul_ball_*.png': (type) => ball(type, write),
    'ui/gu/soul_on_*.png': (level) => medal(level, write),
    'ui/gu/butterfly_*.png': butterfly,
    'ui/gu/btn_eat.png': eatMark,
    'ui/gu/btn_bath.png': bathMark,
    'ui/gu/btn_play.png': playMark,
    'ui/gu/type_*.png': (type) => typeMark(type, write),
    'ui/gu/attr_bg_*.png': plate,
    'ui/gu/mutated.png': () => mutated(write),
    'ui/gu/btn_wash.png': () => turnButton(write, '新'),
    'ui/gu/btn_origin.png': () => turnButton(write, '原'),
    'ui/gu/lock_on.png': () => lock(true),
    'ui/gu/lock_off.png': () => lock(false),
  },
  effects: guEffects,
  words: { gu_talent_max: '天賦化境', gu_wash_succ: '洗髓圓滿', luck_boom: '幸運爆發' },
  atlasParts: {
    'ui/gu': () => [
      ...[1, 2, 3].flatMap((i) => [`soul_ball_${i}`, `soul_on_${i}`, `butterfly_${i}`]),
      ...[1, 2, 3, 4].map((type) => `type_${type}`),
      ...[1, 2, 3, 4, 5].map((band) => `attr_bg_${band}`),
    ],
  },
});
