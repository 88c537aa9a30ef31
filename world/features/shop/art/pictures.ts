import * as emblem from '../../../art/emblem';
import { pictures } from '../../../art/pictures';
import { shopEave } from '../../../art/wares';
import { itemIcon } from '../../../assets/names';

export default pictures({
  files: {
    'ui/bg/shop_eave.png': shopEave,
    'gift/item/*.png': (id) => itemIcon(id, 120),
    'vip/tag/*.png': emblem.vipTag,
  },
});
