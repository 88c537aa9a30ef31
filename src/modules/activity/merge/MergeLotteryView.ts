import { CountDownView, Sparkles, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { DAILY_POINTS } from '@/conf/goods';
import type { MergeLottery } from '@/model/meta/activity/MergeLottery';
import { getMergeDraws, LOTTERY } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './MergeLotteryView.layout';
import { MergeLotteryViewItem } from './MergeLotteryViewItem';

/** The great ones hang in the middle. */
const PLACES = {
  great: [
    [232, 380],
    [488, 380],
  ],
  usual: [
    [124, 150],
    [360, 120],
    [596, 150],
    [124, 610],
    [360, 640],
    [596, 610],
  ],
};
const LIGHTS = { width: 680, height: 700, number: 30, seed: LOTTERY };
/** The share of a round that neighbours are apart. */
const APART = 0.37;

export interface MergeLotteryView extends Named<typeof layout> {}

/** Lanterns with awards, which the points of the day let the player draw. */
export class MergeLotteryView extends AbstractFullPopup {
  /** A draw is under way. */
  lock = false;
  /** Its award is being shown, and the lanterns stay as they are. */
  drawLock = false;
  lanternList: MergeLotteryViewItem[] = [];

  override createChildren(): void {
    super.createChildren();
    const { stopTime = 0 } = GameData.activityData.getActivity(LOTTERY) ?? {};
    const time = this.timeBox.addChild(new CountDownView());
    time.setData(stopTime, '<#g>{0}<#n>後結束', null, null, skinUrl('veil'));
    this.contentView.addChild(Sparkles.shop(LIGHTS)).pos(20, 20);
  }

  setData(record: MergeLottery | null): void {
    follow(this, record, this.draw);
    follow(this, record && GameData.itemData.getDefaultItem(DAILY_POINTS), this.drawCount);
    if (!record) return;
    const free = { great: [...PLACES.great], usual: [...PLACES.usual] };
    this.lanternList = record.getMergeLotteryTemplates().flatMap((template, i) => {
      const [own, other] = template.bigAward ? [free.great, free.usual] : [free.usual, free.great];
      const place = own.shift() ?? other.shift();
      return place ? this.contentView.addChild(new MergeLotteryViewItem(template, place[0], place[1], i * APART)) : [];
    });
    this.draw();
  }

  draw(): void {
    if (this.drawLock) return;
    for (const lantern of this.lanternList) lantern.draw();
    this.drawCount();
  }

  private drawCount(): void {
    const { left, next } = getMergeDraws();
    const count = GameResource.fill('可抽取<#g>{0}<#n>次', left);
    const more = next ? GameResource.fill('，活躍達<#y>{0}<#n>再得1次', next) : '';
    writeIn(this.descView, count + more, { on: 'dark', size: 25 });
    showRedDot(this.lotteryBtn, left > 0);
  }
}
