import { ItemViewWithNameV_88_80, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { CounterId } from '@/conf/profile/CounterId';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { Quote } from '@/model/service/common/pay/Quote';
import { AbstractPopup } from '@/view';
import type layout from './DevilMirageAwardReceiveView.layout';

interface DailyAward {
  awards: AwardItem[];
  price: ConsumeItem | null;
}

/** They are larger while the deep mirage is open. */
function awardAfter(taken: number): DailyAward | null {
  const entry = GameConfig.getDevilMirageDailyAwardTemplate(taken);
  if (!entry) return null;
  return GameData.devilMirageData.devilMirageHighOpen
    ? { awards: entry.highAward, price: entry.highConsume }
    : { awards: entry.awardItems, price: entry.consumeItem };
}

export interface DevilMirageAwardReceiveView extends Named<typeof layout> {}

/** The day's next award of the mirages: the first is free, the VIP level opens further ones for jade. */
export class DevilMirageAwardReceiveView extends AbstractPopup {
  readonly quote = new Quote(() => this.award?.price);
  private readonly cd = GameData.profile.getCd(CounterId.DEVIL_MIRAGE_AWARD);

  constructor() {
    super(true);
  }

  /** Null when the day's last one was taken. */
  get award(): DailyAward | null {
    return this.timesLeft > 0 ? awardAfter(this.cd.getBuyCount()) : null;
  }

  /** The free one, and those that the VIP level adds. */
  private get timesLeft(): number {
    return 1 + (GameData.profile.getVipTemplate()?.devilMirageBuyCount ?? 0) - this.cd.getBuyCount();
  }

  override createChildren(): void {
    super.createChildren();
    this.cd.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { award, dayLabel, awardBox, receiveBtn, buyBtn, spentBox, noteBox } = this;
    for (const cell of [...awardBox.children]) cell.destroy();
    for (const one of (award ?? awardAfter(0))?.awards ?? [])
      awardBox.addChild(new ItemViewWithNameV_88_80()).dataSource = one;
    awardBox.refresh();
    dayLabel.text = award ? '今日可領' : '明日可領';
    receiveBtn.visible = !!award && !award.price;
    buyBtn.visible = !!award?.price;
    this.quote.read();
    showRedDot(receiveBtn, receiveBtn.visible);
    writeIn(spentBox, award ? '' : '今日次數已用完', { font: 'title', size: 30, align: 'center', color: onPaper.soft });
    const price = award?.price ? `${TextUtil.getSmallPriceText(award.price.num, award.price.id, '#c')}　` : '';
    writeIn(noteBox, award ? `${price}今日剩餘<#o>${this.timesLeft}<#n>次` : '', {
      size: 22,
      align: 'center',
      color: onPaper.soft,
    });
  }
}
