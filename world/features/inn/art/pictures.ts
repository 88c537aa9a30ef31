import { pictures } from '../../../art/pictures';
import { innClip } from './clips';
import { dish } from './dishes';
import { innEffects } from './effects';
import { hawking, hawkingVeil, nightStreet, notHawking, signs, things } from './fronts';
import { icons } from './icons';

export default pictures({
  files: {
    'inn/dish/*.png': (type) => dish(Number(type)),
    ...Object.fromEntries(Object.entries(icons).map(([id, icon]) => [`feature/icon/${id}.png`, () => icon])),
    'ui/bg/yaohe_active_bg.png': hawking,
    'ui/bg/yaohe_disable_bg.png': notHawking,
    'ui/bg/yaohe_full_bg.png': hawkingVeil,
    'ui/bg/inn_offline_bg.png': nightStreet,
    ...Object.fromEntries(Object.entries(signs).map(([name, sign]) => [`ui/inn/${name}.png`, () => sign])),
  },
  atlases: { 'role/inn_*/*_*': (name, action, direction) => innClip(name, action, `${action}_${direction}`) },
  effects: innEffects,
  things,
});
