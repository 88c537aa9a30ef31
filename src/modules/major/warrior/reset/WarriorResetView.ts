import { AwardStrip, ConsumeView, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { JADE } from '@/conf/goods';
import type { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { CounterId } from '@/conf/profile/CounterId';
import { STAGE_NAMES } from '@/conf/warrior/WarriorAwakenStageTemplate';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { Quote } from '@/model/service/common/pay/Quote';
import { FREE_RESET_LEVEL } from '@/model/service/common/warrior/WarriorService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './WarriorResetView.layout';

interface Offer {
  title: string;
  text: string;
  /** How he stands, and how he will. */
  change: [from: string, to: string];
  sky: 'night' | 'ember';
  awardList: AwardItem[];
  /** Jade, or why it costs none. */
  priceNow: () => number | string;
  label: string;
}

const resets = () => GameData.profile.getCd(CounterId.WARRIOR_RESETS);

function rebirthPrice(): number | string {
  const freeLevel = ConstantTemplate.getIntValue(FREE_RESET_LEVEL);
  const left = resets().getValue();
  if (GameData.profile.level < freeLevel) return GameResource.fill('主角等級低於{0}級可免費重生', freeLevel);
  if (left > 0) return GameResource.fill('今日剩餘免費次數：{0}', left);
  return FormulaUtil.evalWarriorResetCountGold(resets().getBuyCount());
}

export const rebirthOffer = (warrior: Warrior): Offer => ({
  title: '重生',
  text: '重生將重置該夥伴等級為1級，並返還以下物品',
  change: [`${warrior.level}級`, '1級'],
  sky: 'night',
  awardList: warrior.getResetAward(),
  priceNow: rebirthPrice,
  label: '重生',
});

export const awakenResetOffer = (warrior: Warrior, awardList: AwardItem[]): Offer => ({
  title: '覺醒重置',
  text: '將該夥伴重置為覺醒前狀態，並返還以下物品',
  change: [warrior.getForm().awakenStage ? STAGE_NAMES[warrior.getForm().awakenStage] : '覺醒中', STAGE_NAMES[0]],
  sky: 'ember',
  awardList,
  priceNow: () => FormulaUtil.evalWarriorAwakenResetCountGold(),
  label: '重置',
});

export interface WarriorResetView extends Named<typeof layout> {}

/** What it costs to undo a hero's levels or his awakening, and what that gives back. */
export class WarriorResetView extends AbstractPopup {
  readonly quote = new Quote(() => {
    const price = this.offer.priceNow();
    return typeof price === 'string' ? null : { id: JADE, num: price };
  });
  private readonly cost = new ConsumeView(TextUtil.colorBrightMap, '', true);

  constructor(
    readonly warrior: Warrior,
    private readonly offer: Offer,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { awardBox, cost } = this;
    const { title, text, change, sky, awardList } = this.offer;
    this.titleLabel.text = title;
    this.sky.skin = `ui/bg/growth_sky_${sky}.png`;
    [this.fromLabel.text, this.toLabel.text] = change;
    this.textLabel.text = text;
    this.heroBox.addChild(new WarriorView()).dataSource = this.warrior;
    const returns = awardBox.addChild(new AwardStrip(awardBox.height, 'center'));
    returns.width = awardBox.width;
    returns.setAwards(awardList);
    this.costBox.addChild(cost).centerX = 0;
    follow(this, resets(), this.drawPrice);
    this.drawPrice();
  }

  private drawPrice(): void {
    const { label, priceNow } = this.offer;
    const price = priceNow();
    const isFree = typeof price === 'string';
    this.resetBtn.label = isFree ? `免費${label}` : label;
    writeIn(this.costBox, isFree ? price : '', { size: 24, color: onPaper.good, align: 'center' });
    this.cost.setData(this.quote.read().map(({ id, num }) => ConsumeItem.createBy(id, num)));
  }
}
