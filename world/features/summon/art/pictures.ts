import { each, pictures, upTo } from '../../../art/pictures';
import { moods } from '../../../art/scene';
import { gold, jade } from '../../../art/tokens';
import * as grounds from './grounds';
import * as things from './things';
import { entryPlate, stranger, themeDen, themeEntrance, themeHead, themePool } from './warriorUp';

export default pictures({
  files: {
    'body/9900140.png': things.thousandBox,
    'ui/bg/carry_sword_bg.jpg': () => grounds.swordCliff(),
    'ui/bg/lottery_limit_bg.jpg': () => grounds.meetPool(moods.dusk),
    'ui/bg/lottery_meet_bg.jpg': () => grounds.meetPool(),
    'body/7010092.png': stranger,
    'ui/bg/warriorup*/warrior_up_bg.jpg': (theme) => themeEntrance(theme),
    'ui/bg/warriorup*/warrior_up_boss_bg.jpg': (theme) => themeDen(theme),
    'ui/bg/warriorup*/*_bg.jpg': (theme, name) => themeHead(theme, name),
    'ui/bg/warriorup/lotery_bg_*.jpg': (theme) => themePool(theme),
    'warriorup/*/activity_button_*.png': (theme, kind) => entryPlate(theme, kind),
    'ui/warriorlottery/fly_point_*.png': each(
      (i) => things.star([gold[100], gold[300], jade[300], gold[500], gold[300]][Number(i) - 1]),
      upTo(5),
    ),
    'ui/bg/summon_veil.png': things.veil,
    'ui/bg/thousand_beam.png': things.beam,
    'ui/bg/thousand_lottery_bg.jpg': grounds.boxGround,
    'ui/bg/warrior_lottery_bg_1.jpg': () => grounds.newPool(),
    'ui/bg/warrior_lottery_bg_2.jpg': () => grounds.commonPool(),
    'ui/bg/warrior_lottery_bg_3.jpg': () => grounds.relationPool(),
    'ui/warriorlottery/card_face_*.png': (grade) => things.cardFace(Number(grade)),
    'ui/warriorlottery/eff_line_1.png': () => things.streak(gold[300]),
    'ui/warriorlottery/eff_line_2.png': () => things.streak(jade[300]),
    'ui/warriorlottery/eff_star_1.png': () => things.star(jade[300]),
    'ui/warriorlottery/eff_star_2.png': () => things.star(gold[300]),
    'ui/warriorlottery/lottery_card_back.png': things.cardBack,
    'ui/warriorlottery/lottery_card_light.png': things.cardLight,
    'ui/warriorlottery/meet_item_bg.png': things.bubble,
    'ui/warriorlottery/wish_item.png': things.wishSlot,
  },
  atlasParts: {
    'ui/warriorlottery': () => [
      ...[0, 1, 2, 3, 4, 5, 6].map((grade) => `card_face_${grade}`),
      ...['eff_line_1', 'eff_line_2', 'eff_star_1', 'eff_star_2'],
    ],
  },
  effects: things.summonEffects,
});
