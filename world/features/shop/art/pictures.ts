import { at } from '../../../art/draw';
import { object } from '../../../art/object';
import { each, pictures, upTo } from '../../../art/pictures';
import { mistBand } from '../../../art/scene';
import { paper } from '../../../art/tokens';
import { sealMark } from '../../../art/ui';
import { shopEave } from '../../../art/wares';
import { packHeads } from './packPaintings';
import { heads, market, posters } from './paintings';
import { jadeChest, jadeHeap, monthCard, privilegeCard, vipCrest } from './treasures';

export default pictures({
  files: {
    'ui/bg/shop_eave.png': shopEave,
    'ui/bg/shop/market.jpg': market,
    'ui/bg/vip/*.jpg': each((name) => (heads[name] ?? packHeads[name])?.(), Object.keys({ ...heads, ...packHeads })),
    'ui/bg/poster/*.png': each((name) => posters[name]?.().back, Object.keys(posters)),
    'ui/bg/poster/*_front.png': each((name) => posters[name]?.().front, Object.keys(posters)),
    'gift/jade_*.png': each((size) => jadeHeap(Number(size)), upTo(8)),
    'gift/card_month.png': monthCard,
    'gift/card_privilege.png': privilegeCard,
    'ui/bg/poster/mist.png': () => ({ width: 280, height: 80, body: mistBand(4, 2, 260, paper[50], 'poster') }),
    'gift/first/heart.png': () => ({ width: 84, height: 84, body: object('heart', 42, 42, 1.3) }),
    'gift/clock.png': () => ({ width: 44, height: 44, body: object('hourglass', 22, 22, 0.72) }),
    'gift/chest.png': () => ({ width: 360, height: 320, body: at(180, 312, jadeChest(), 2.6) }),
    'ui/vip/new_tip.png': () => ({ width: 28, height: 28, body: sealMark(14, 14, '新', 26) }),
    'vip/tag/*.png': (level) => vipCrest(Number(level)),
  },
});
