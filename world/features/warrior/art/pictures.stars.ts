import { each, pictures, upTo } from '../../../art/pictures';
import {
  fireNode,
  gasNode,
  nextMark,
  pentagon,
  rebirthLesson,
  ringLine,
  sky,
  stageSeal,
  starEffects,
  starNode,
  summit,
} from './stars';

export default pictures({
  files: {
    'ui/growth/star_*.png': (state) => starNode(state === 'on'),
    'ui/growth/fire_*.png': (state) => fireNode(state === 'on'),
    'ui/growth/gas_*.png': (state) => gasNode(state === 'on'),
    'ui/growth/next.png': nextMark,
    'ui/bg/growth_sky_*.png': sky,
    'ui/bg/growth_ring_*.png': ringLine,
    'ui/bg/awaken_seal_*_*.png': each((stage, state) => stageSeal(Number(stage), state === 'on'), upTo(6), [
      'on',
      'off',
    ]),
    'ui/bg/gas_formation_*.png': each((lit) => pentagon(Number(lit)), upTo(5, 0)),
    'ui/bg/gas_bg.jpg': summit,
    'ui/bg/rebirth_lesson.png': rebirthLesson,
  },
  effects: starEffects,
});
