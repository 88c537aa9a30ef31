import { at } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { sealMark } from '../../../art/ui';
import { shopEave } from '../../../art/wares';
import { itemIcon } from '../../../assets/names';
import { heads, market, posters } from './paintings';
import { jadeChest, jadeHeap, monthCard, privilegeCard, vipCrest } from './treasures';

export default pictures({
  files: {
    'ui/bg/shop_eave.png': shopEave,
    'ui/bg/shop/market.jpg': market,
    'ui/bg/vip/*.jpg': (name) => heads[name]?.(),
    'ui/bg/poster/*.png': (name) => posters[name]?.(),
    'gift/item/*.png': (id) => itemIcon(id, 120),
    'gift/jade_*.png': (size) => jadeHeap(Number(size)),
    'gift/card_month.png': monthCard,
    'gift/card_privilege.png': privilegeCard,
    'gift/chest.png': () => ({ width: 360, height: 320, body: at(180, 312, jadeChest(), 2.6) }),
    'ui/vip/new_tip.png': () => ({ width: 28, height: 28, body: sealMark(14, 14, '新', 26) }),
    'vip/tag/*.png': (level) => vipCrest(Number(level)),
  },
});
