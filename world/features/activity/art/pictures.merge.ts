import { type ObjectName, object } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import * as days from './dayBadges';
import * as merge from './mergePaintings';
import * as swop from './swopPaintings';

const iconOf = (thing: ObjectName) => () => ({ width: 88, height: 88, body: object(thing, 44, 44, 1.3) });

export default pictures({
  files: {
    'feature/icon/17001.png': iconOf('boots'),
    'feature/icon/5024.png': iconOf('lantern'),
    'feature/icon/502401.png': iconOf('ingot'),
    'feature/icon/31003.png': iconOf('seal'),
    'feature/icon/3100301.png': iconOf('chest'),
    'feature/icon/3100302.png': iconOf('cloud'),
    'feature/icon/502402.png': iconOf('chest'),
    'feature/icon/502403.png': iconOf('cloud'),
    'feature/icon/502404.png': iconOf('scroll'),
    'feature/icon/502405.png': iconOf('letter'),
    'feature/icon/502406.png': iconOf('chest'),
    'feature/icon/502407.png': iconOf('lantern'),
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
  atlasParts: { 'ui/mergeactivity': () => merge.packLabels, 'ui/sevendays': () => days.dayBadges },
});
