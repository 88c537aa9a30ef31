import { CurrencyView, showRedDot, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { Ease, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { groundOf, type WarriorLottery } from '@/model/meta/summon/WarriorLottery';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { DrawCostView } from './DrawCostView';
import type { poolPage } from './layoutParts';

const SLIDE_MS = 480;

export interface PoolView extends Named<ReturnType<typeof poolPage<[], []>>> {}

/** The page of a pool: its painting, and the buttons that draw with what they cost. */
export abstract class PoolView extends AbstractFullPopup {
  /** The pool that shows. */
  lottery!: WarriorLottery;
  private readonly oneCost = new DrawCostView();
  private readonly tenCost = new DrawCostView();
  private readonly currencyView = new CurrencyView();

  override createChildren(): void {
    super.createChildren();
    this.oneCostBox.addChild(this.oneCost);
    this.tenCostBox.addChild(this.tenCost);
    this.currencyBox.addChild(this.currencyView);
    TitleSweep.over(this.titleLabel);
    for (const pack of GameData.itemData.getItemPacks([CURRENCIES, PROPS])) pack.onUpdate(this, this.drawConsume);
  }

  override showHandler(): void {
    super.showHandler();
    Tween.from(this.contentView, { bottom: -this.contentView.height }, SpeedUtil.transformTime(SLIDE_MS), Ease.backOut);
  }

  setLottery(lottery: WarriorLottery): void {
    this.lottery = lottery;
    this.bg.skin = groundOf(lottery.templateId);
    follow(this, lottery, this.draw);
    // To make the page and to fill it takes long enough for two frames.
    this.callLater(this, this.draw);
  }

  protected draw(): void {
    this.drawConsume();
  }

  protected drawConsume(): void {
    const { lottery } = this;
    this.currencyView.itemId = lottery.getItemCost(1).id;
    this.oneCost.setCost(lottery.getCost(1));
    this.tenCost.setCost(lottery.getCost(TEN));
    showRedDot(this.oneBtn, this.invites(1));
    showRedDot(this.tenBtn, this.invites(TEN));
  }

  /** The button for so many draws has a red dot. */
  protected abstract invites(count: number): boolean;

  /** When the pity brings that at the latest. */
  protected sureText(what: string): string {
    const { sureCount } = this.lottery;
    return GameResource.fill(sureCount > 1 ? '<#r>{0}<#n> 次內必得{1}' : '<#r>下次<#n>必得{1}', sureCount, what);
  }
}
