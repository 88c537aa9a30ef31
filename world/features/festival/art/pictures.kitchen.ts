import { each, pictures, upTo } from '../../../art/pictures';
import * as kitchen from './kitchen';

export default pictures({
  files: {
    'ui/bg/festival/kitchen.jpg': () => kitchen.courtyard(),
    'festival/supplement/light.png': kitchen.light,
    'festival/supplement/cloud.png': kitchen.cloud,
    'festival/supplement/stove.png': kitchen.stove,
    'festival/supplement/effect_*.png': each(kitchen.steam, upTo(12)),
    'festival/supplement/supple_*.png': each(kitchen.photo, upTo(6)),
    'body/warrior_dongpoxi_chushi.png': kitchen.cook,
  },
  things: kitchen.things,
});
