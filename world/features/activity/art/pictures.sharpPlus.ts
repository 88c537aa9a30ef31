import { each, pictures, upTo } from '../../../art/pictures';
import { sharpEffects } from './sharpEffects';
import * as sharp from './sharpPaintings';

export default pictures({
  files: {
    'ui/bg/sharpplus/hub.jpg': sharp.entrance,
    'ui/bg/sharpplus/sword.png': sharp.honed,
    'ui/bg/sharpplus/seal.jpg': sharp.sealGround,
    'ui/bg/sharpplus/boss.jpg': sharp.den,
    'ui/bg/sharpplus/head_*.jpg': each(sharp.head, ['exchange', 'quests', 'share']),
    'gift/share/activity_button_*.png': each(sharp.entry, upTo(6)),
    'sharpplus/seal_*.png': sharp.sealLayer,
  },
  effects: sharpEffects,
});
