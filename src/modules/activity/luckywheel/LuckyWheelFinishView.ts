import { AwardStrip, FANFARE, ItemView, ResultPopup, writeIn } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import type { WheelFinish } from '../commands';

const WIDTH = 640;
const PRIZE = { size: 104, zoom: 2.2 };

/** A round of the wheel has ended: its final prize, and everything else that it has brought. */
export class LuckyWheelFinishView extends ResultPopup {
  constructor(private readonly round: WheelFinish) {
    const { finalAward, handler } = round;
    const quality = AwardItem.createBy(finalAward.id, finalAward.num).getTemplate().color;
    super({ frame: 'stage', quality, sound: FANFARE, handler });
  }

  override createChildren(): void {
    super.createChildren();
    const { finalAward, awardList } = this.round;
    const prize = AwardItem.createBy(finalAward.id, finalAward.num);
    const { size, zoom } = PRIZE;
    const item = this.figure.addChild(new ItemView(size, 96));
    item.pivot(size / 2, size / 2).scale(zoom).dataSource = prize;
    const name = new Sprite().size(WIDTH, 64);
    const text = GameResource.fill('<#y>最終大獎<#n>·{0}', prize.getTemplate().name);
    writeIn(name, text, { on: 'dark', font: 'title', size: 42, align: 'center' });
    const heading = new Sprite().size(WIDTH, 44);
    writeIn(heading, '本輪全部獎勵', { on: 'dark', size: 24, align: 'center' });
    const awards = Object.assign(new AwardStrip(88, 'center'), { width: WIDTH });
    awards.setAwards(AwardItem.mergeAwardItemListSort(awardList));
    this.stack(name, heading, awards);
  }
}
