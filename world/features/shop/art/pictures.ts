import * as emblem from '../../../art/emblem';
import { pictures } from '../../../art/pictures';
import { itemIcon } from '../../../assets/names';

export default pictures({
  files: {
    'gift/item/*.png': (id) => itemIcon(id, 120),
    'vip/tag/*.png': emblem.vipTag,
  },
});
