import { pictures } from '../../../art/pictures';
import * as days from './dayBadges';
import * as merge from './mergePaintings';
import * as swop from './swopPaintings';

export default pictures({
  files: {
    'text/mergeGift_*.png': merge.packTitle,
    'ui/bg/head/swop.jpg': () => swop.wishGround(),
    'ui/bg/merge_gift.jpg': () => merge.giftGround(),
    'ui/bg/merge_lottery.jpg': () => merge.lotteryGround(),
    'ui/mergeactivity/label_*_*.png': merge.packLabel,
    'ui/mergeactivity/lantern.png': () => merge.lantern(false),
    'ui/mergeactivity/lantern_big.png': () => merge.lantern(true),
    'ui/openswop/box.png': () => swop.wishBox(false),
    'ui/openswop/box_open.png': () => swop.wishBox(true),
    'ui/sevendays/lock_gray.png': days.tomorrow,
    'ui/sevendays/locked.png': days.closedDay,
    'ui/sevendays/num_*_*.png': days.dayBadge,
  },
  things: swop.blessings,
  atlasParts: {
    'ui/mergeactivity': () => merge.packLabels,
    'ui/sevendays': () => ['lock_gray', 'locked', ...days.dayBadges],
  },
});
