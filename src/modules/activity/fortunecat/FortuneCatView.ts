import {
  BubbleView,
  CountDownView,
  priceText,
  RollingDigit,
  Sparkles,
  showRedDot,
  TitleSweep,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { TextUtil } from '@/media/TextUtil';
import type { FortuneCat } from '@/model/meta/activity/FortuneCat';
import type { FortuneCatData } from '@/model/meta/activity/FortuneCatData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type layout from './FortuneCatView.layout';

const DIGITS = 6;
const DIGIT = { width: 94, height: 126, step: 101 };
const ROLL = { first: 1000, later: 300 };
const SPEECH = { x: 286, y: 150 };
const LIGHTS = { x: 40, y: 40, width: 560, height: 330, number: 17 };
const LIMIT = '您的招財次數已經達到上限';

export interface FortuneCatView extends Named<typeof layout> {}

/** The cat takes jade, and rolls what it gives back. */
export class FortuneCatView extends AbstractPopup {
  private readonly digits = Array.from({ length: DIGITS }, () => new RollingDigit(DIGIT.width, DIGIT.height));
  private readonly speech = new BubbleView(210, 24);
  private readonly time = Object.assign(new CountDownView(), { anchorX: 0 });
  private record: FortuneCat | null = null;

  override createChildren(): void {
    super.createChildren();
    this.posterBox.addChildren(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }), this.speech.pos(SPEECH.x, SPEECH.y));
    TitleSweep.over(this.titleLabel);
    this.timeBox.addChild(this.time);
    for (const [i, digit] of this.digits.entries()) this.resultList.addChild(digit).pos(i * DIGIT.step, 0);
    this.onTime();
  }

  setData(record: FortuneCat | null): void {
    this.record = record;
    follow(this, record, this.onUpdate);
    follow(this, GameData.itemData.getDefaultItem(JADE), this.drawCost);
    this.onUpdate();
  }

  /** From the right, each digit a little longer than the one before. */
  roll(result: number, done: () => void): void {
    const text = String(result).padStart(DIGITS, '0').slice(-DIGITS);
    for (const [i, digit] of this.digits.entries()) {
      const last = i === 0;
      digit.roll(Number(text[i]), ROLL.first + ROLL.later * (DIGITS - 1 - i), last ? done : null);
    }
  }

  /** Until midnight, when the draws begin anew. */
  private onTime(): void {
    const midnight = DateUtil.getDailyZero(DateUtil.now()) + DAY;
    this.time.setData(midnight, '<#g>{0}<#n>後重置', null, () => this.onTime(), skinUrl('veil'));
  }

  private onUpdate(): void {
    const { record, startBtn, offImg } = this;
    if (!record?.fortuneCatList.length) return;
    const { fortuneCatNum: made, fortuneCatTotal: open, fortuneCatMap } = record;
    const next = fortuneCatMap[made + 1];
    const left = Math.max(0, open - made);
    this.speech.draw(GameResource.fill('招財機會<br>剩餘<#0e9d14>{0}<#n>次，喵～', left), 'left');
    startBtn.visible = left > 0;
    offImg.visible = !left;
    const range =
      next && `${TextUtil.getSmallPriceText(next.minAward, JADE, onPaper.warn)}<${onPaper.warn}>-${next.maxAward}<#n>`;
    this.awardTitle.visible = !!next;
    writeIn(this.awardBox, range ?? LIMIT, { font: 'title', size: next ? 32 : 26, align: 'center' });
    this.drawCost();
  }

  private drawCost(): void {
    const { fortuneCatNum: made = 0, fortuneCatTotal: open = 0, fortuneCatMap } = this.record ?? {};
    const next = fortuneCatMap?.[made + 1];
    const isOpen = open > made;
    showRedDot(this.startBtn, isOpen && GameData.itemData.checkItemIsEnough(JADE, next?.consume ?? 0));
    writeIn(this.costBox, next && this.describe(next, isOpen), { size: 24, align: 'center' });
  }

  /** What the next draw costs, or what would open it. */
  private describe(next: FortuneCatData, isOpen: boolean): string {
    if (isOpen) return `本次消耗：${priceText({ id: JADE, num: next.consume })}`;
    const { profile } = GameData;
    const count = profile.getVipTemplate()?.fortuneCount ?? 0;
    if (count >= next.id) {
      const missing = next.recharge - (this.record?.fortuneCatRechargeMoney ?? 0);
      return GameResource.fill('今日再儲值<#g>{0}<#n>NT$可再招財<#g>1<#n>次', missing);
    }
    let better = GameConfig.getVipTemplate(profile.vip + 1);
    while (better?.fortuneCount === count) better = GameConfig.getVipTemplate(better.id + 1);
    if (!better) return LIMIT;
    const more = better.fortuneCount - count;
    return GameResource.fill('升級至<#g>{0}<#n>可再招財<#g>{1}<#n>次', better.name, more);
  }
}
