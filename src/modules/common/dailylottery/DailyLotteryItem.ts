import { ItemView_104_96 } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import type { DailyLotteryAwardTemplate } from '@/conf/activity/activity';
import { Sprite } from '@/engine';

const SIZE = 128;
const ITEM = 104;

/** A prize on the daily wheel. */
export class DailyLotteryItem extends Sprite {
  constructor({ award }: DailyLotteryAwardTemplate) {
    super();
    this.size(SIZE, SIZE);
    TextureUtil.drawSkin(this.graphics, 'wareSlip', 0, 0, SIZE, SIZE);
    this.addChild(new ItemView_104_96()).pos((SIZE - ITEM) / 2, (SIZE - ITEM) / 2).dataSource = award;
  }
}
