import { pictures } from '../../../art/pictures';
import { framed } from '../../../art/poster';
import * as house from './goldenHouse';
import * as luck from './luckPaintings';
import * as mine from './minePainting';

export default pictures({
  files: {
    'ui/bg/daily_lottery_bg.jpg': luck.lotteryYard,
    'ui/bg/daily_lottery_ring.png': luck.ringBoard,
    'ui/dailylottery/cat.png': luck.luckyCat,
    'ui/bg/fortune_cat.png': () => framed(luck.catStall()),
    'feature/icon/31011.png': luck.catIcon,
    'ui/bg/golden_house.jpg': house.goldenHouse,
    'ui/bg/golden_house_ring.png': house.ringFrame,
    'ui/goldenhouse/choose.png': house.chooseMark,
    'ui/goldenhouse/gifts.png': house.giftsIcon,
    'feature/icon/31012.png': house.houseIcon,
    'ui/bg/box_turntable_*.png': luck.turntable,
    'ui/bg/box_button_*.png': luck.openButton,
    'ui/bg/mine_bg.jpg': mine.cave,
    'ui/mine/award_bg.png': mine.counter,
    'ui/mine/hammer_gold.png': mine.goldPick,
    'ui/mine/hammer_stone.png': mine.ironPick,
    'ui/mine/my_stone.png': mine.stoneMark,
  },
});
