import { pictures } from '../../../art/pictures';
import * as ring from './rechargeRing';
import { revelIcon, revelPainting } from './revelPaintings';
import * as treasure from './treasureMap';
import * as wheel from './wheel';

export default pictures({
  files: {
    'feature/icon/2300101_*.png': (stage) => revelIcon(Number(stage)),
    'treasure/*.png': (place) => treasure.mapPiece(Number(place)),
    'ui/bg/treasure_board.png': treasure.mapBoard,
    'ui/bg/big_wheel_bg.png': wheel.bigPlate,
    'ui/bg/lucky_wheel.png': wheel.wheel,
    'ui/bg/lucky_wheel_bg.jpg': wheel.hall,
    'ui/bg/lucky_wheel_gift.jpg': wheel.keyStall,
    'ui/bg/normal_wheel_bg.png': wheel.litPlate,
    'ui/luckywheel/gifts.png': () => wheel.sideButton('pouch'),
    'ui/luckywheel/line.png': wheel.dividingLine,
    'ui/luckywheel/pointer.png': wheel.pointer,
    'ui/luckywheel/quests.png': () => wheel.sideButton('scroll'),
    'ui/bg/recharge_lottery_bg.jpg': ring.harbour,
    'ui/bg/recharge_ring.png': ring.board,
    'ui/rechargelottery/big_award_bg.png': ring.grandGlow,
    'ui/rechargelottery/draw.png': ring.drawButton,
    'ui/rechargelottery/reset_bg.png': ring.resetBand,
    'ui/opentreasure/accepted.png': treasure.clueMark,
    'ui/bg/revel_*.jpg': (stage) => revelPainting(Number(stage)),
  },
});
