import { pictures } from '../../../art/pictures';
import { gearEffects } from './effects';
import { chainCard, chainHall, colorBand, smithy } from './smithy';
import { altar, soulLine, soulThings, soulWheel, suitMark } from './souls';

export default pictures({
  files: {
    'ui/bg/equip_smithy.png': smithy,
    'ui/bg/equip_chain.png': chainHall,
    'ui/bg/chain_skill_bg.png': chainCard,
    'ui/bg/soul_altar.jpg': altar,
    'ui/bg/soul_wheel.png': soulWheel,
    'ui/gear/color_bg_*.png': (color) => colorBand(Number(color) - 1),
    'ui/gear/soul_line.png': soulLine,
    'ui/gear/suit_*.png': (type) => suitMark(Number(type)),
  },
  atlasParts: {
    'ui/gear': () => [...[2, 3, 4, 5, 6].map((color) => `color_bg_${color}`), 'suit_1', 'suit_2', 'suit_3'],
  },
  effects: gearEffects,
  things: soulThings,
});
