/*
 * Shows the month card in its three states: not running, running with an upgrade ahead, and
 * running at the last level. Setting a card follows it and draws the page, and later changes of
 * the card draw it again. A timer renews the remaining time and turns to a full draw when the card
 * starts or ends while the page is open.
 */
import { ActivityHead, AwardStrip, showRedDot, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { MonthCardTemplate } from '@/conf/shop/shop';
import { Card } from '@/model/meta/shop/Card';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { CardShow } from './CardShow';
import { MonthCardTip } from './MonthCardTip';
import type layout from './MonthCardView.layout';

const NOTE = { size: 20, color: onPaper.soft, align: 'center' } as const;

export interface MonthCardView extends Named<typeof layout> {}

/** The month card: bought for a term, it pays an award each day, and more with each level. */
export class MonthCardView extends AbstractFullPopup {
  readonly cardShow = new CardShow('card_month');
  card = new Card(Card.MONTH);

  private readonly buyAwards = new AwardStrip(104, 'center');
  private readonly dailyAwards = new AwardStrip(104, 'center');
  private tooltip!: TooltipProxy;
  /**
   * Whether the last draw showed a running card; onTime compares it with the card to notice a
   * change.
   */
  private showsActive = false;

  /** A card that was never bought shows what its first level brings. */
  private get template(): MonthCardTemplate | null {
    // Level 0 has no awards of its own to show, so it is raised to 1; level 3 stays 3.
    return GameConfig.getMonthCardTemplate(Math.max(1, this.card.level));
  }

  override createChildren(): void {
    super.createChildren();
    const look = { picture: 'ui/bg/vip/month.jpg', pictureFoot: 970, title: '明月常照', mark: '月' };
    this.headBox.addChild(new ActivityHead(look)).scene.addChild(this.cardShow).pos(424, -270);
    this.buyAwardBox.addChild(this.buyAwards).width = this.buyAwardBox.width;
    this.dailyAwardBox.addChild(this.dailyAwards).width = this.dailyAwardBox.width;
    this.tooltip = new TooltipProxy(this.infoBtn, null, MonthCardTip);
    DateUtil.onTimer(this, this.onTime);
  }

  setData(card: Card): void {
    this.card = card;

    // Redraws when the card reports a change, such as a purchase or a collected award.
    follow(this, card, this.draw);
    this.draw();
  }

  draw(): void {
    const { card, template, activateBtn, awardBtn, finalReceiveBtn, upgradeBtn } = this;
    const good = card.getShopItemTemplate();
    const isActive = card.isActivate();
    // An award taken today doesn't count once the card has ended: the strip then shows the awards
    // as open.
    const isTaken = isActive && DateUtil.isToday(card.receiveTime);
    // Must be set before onTime is called below; otherwise onTime would see a difference and call
    // draw again without end.
    this.showsActive = isActive;
    this.tooltip.toolTipData = MonthCardTip.textFor(card.level);
    this.cardShow.setNote(card.level ? `${card.level}級` : '');
    this.buyAwards.setAwards(good?.otherAwards ?? [], isActive ? 'received' : 'none');
    this.dailyAwards.setAwards(template?.awards ?? [], isTaken ? 'received' : 'none');
    writeIn(this.buyNoteBox, '購買後立即到帳', NOTE);
    writeIn(this.dailyNoteBox, isTaken ? '明日再來領取' : `連續可領<#c>${template?.dayNum ?? 0}<#n>天`, NOTE);

    activateBtn.visible = !isActive;
    activateBtn.label = `${good?.getPayItemTemplate()?.money ?? 0}NT$ 啟動`;
    // The template's item is the price of the next level. While there is one, upgrading and
    // collecting stand side by side; at the last level finalReceiveBtn takes their place.
    upgradeBtn.visible = awardBtn.visible = isActive && !!template?.item;
    finalReceiveBtn.visible = isActive && !template?.item;
    // Both buttons collect the same award, so both get the same state, whichever of them is
    // visible.
    for (const button of [awardBtn, finalReceiveBtn]) {
      button.label = isTaken ? '今日已領' : '領取';
      button.disabled = isTaken;
      showRedDot(button, !isTaken);
    }
    this.onTime();
  }

  private onTime(): void {
    const { card } = this;
    // The term can run out with the page open, and then buttons and awards have to change too, not
    // just the time. The draw ends with a call to this method, which writes the time.
    if (card.isActivate() !== this.showsActive) {
      this.draw();
      return;
    }
    // Held at 0 below, so that a late tick shows no negative time.
    const rest = card.getEndTime() - DateUtil.now();
    // An ended card keeps its level, so a level above 0 tells it from a card that was never
    // bought.
    const idle = card.level ? '月卡已到期，等級為您保留' : '啟動月卡，日日領靈玉';
    const text = this.showsActive ? GameResource.getRemainTime(Math.max(0, rest), '剩餘時間：<#g>{0}<#n>') : idle;
    writeIn(this.timeBox, text, { size: 26, bold: true, align: 'center' });
  }
}
