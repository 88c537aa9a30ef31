import { INN_COPPER, INN_EXP, InnIncome } from '@/conf/inn/InnConstants';
import { type Notice, ScreenPart } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { InnGratuityService } from '@/model/service/common/inn/InnGratuityService';
import { InnTillService } from '@/model/service/common/inn/InnTillService';
import type { InnViewMediator } from './InnViewMediator';
import { InnRoleView } from './room/InnRoleView';

/** What a payment has brought rises beside the till, one line under the other. */
const INCOME = { color: '#fff5d4', size: 20, x: 74, y: -52, step: 28 };
const COINS = { till: 12, tip: 3 };

/** The money in the room: what guests pay into the till and leave on the tables, and what the player takes from there. */
export class InnTill extends ScreenPart<InnViewMediator> {
  override listNotify(): void {
    this.view.on('PROFIT_POINT_CLICK', this, this.collect);
    this.view.on('TIP_FLAY_END', this, this.onTipFlayEnd);
    this.onNotify('INN_CHECK_OUT', this.onCheckOut);
    this.onNotify('INN_INFO_AWARD_RECEIVE', this.onCollected);
    this.onNotify('INNGRATUITY_SHAN_SHUO', this.onGratuityShanShuo);
    this.onNotify('GRATUITY_FLY', this.onGratuityFly);
  }

  override onRemove(): void {
    for (const tip of GameData.innData.gratuityList) tip.shanShuoing = false;
  }

  /** Empties the till. */
  collect(): void {
    if (GameData.innData.inn.getCurrentMaxCurrency() > 0) {
      this.getService(InnTillService).receiveFurnitureAward(InnIncome.COPPER);
    } else TipsView.showAlert('暫無可領取的收益');
  }

  /** Takes the tips that lie on a table. False when there are none. */
  takeTips(furnitureId: number): boolean {
    return this.getService(InnGratuityService).receiveGratuity(furnitureId);
  }

  private onCheckOut({ data: guestId }: Notice<'INN_CHECK_OUT'>): void {
    const { view } = this;
    const [guest, till] = [view.getRoleView(guestId), view.tillPlace];
    if (guest instanceof InnRoleView && till && view.dynamicLayer.isSeen) guest.addTipEffect(till, view.airLayer);
  }

  private onTipFlayEnd({ roleData }: InnRoleView): void {
    const { tillPlace, airLayer } = this.view;
    const stay = roleData?.innGuestData;
    if (!tillPlace || !stay) return;
    const gains = [
      { id: INN_COPPER, num: stay.getFinishEatAward() },
      { id: INN_EXP, num: stay.getFinishEatExp() },
    ];
    for (const [i, { id, num }] of gains.filter((gain) => gain.num > 0).entries()) {
      const place = { x: tillPlace.x + INCOME.x, y: tillPlace.y + INCOME.y + i * INCOME.step };
      TipsView.showSmallItemTipAt(id, `+${num}`, place, INCOME.color, INCOME.size, airLayer);
    }
  }

  private onCollected({ data: kind }: Notice<'INN_INFO_AWARD_RECEIVE'>): void {
    const { tillPlace } = this.view;
    if (kind === InnIncome.COPPER && tillPlace) this.flyCopper(tillPlace, COINS.till);
  }

  private onGratuityShanShuo({ data: id }: Notice<'INNGRATUITY_SHAN_SHUO'>): void {
    const { gratuityMap, furnitureMap } = GameData.innData;
    const tip = gratuityMap[id];
    tip.shanShuoing = !!this.view.getFurnitureView(furnitureMap[tip.templateId])?.blink(id);
  }

  private onGratuityFly({ data: id }: Notice<'GRATUITY_FLY'>): void {
    const { gratuityMap, furnitureMap } = GameData.innData;
    const table = this.view.getFurnitureView(furnitureMap[gratuityMap[id].templateId]);
    const tip = table?.getRole(id);
    if (table && tip) this.flyCopper({ x: table.x + tip.x, y: table.y + tip.y }, COINS.tip);
  }

  /** From a place of the room to the badge. */
  private flyCopper(from: { x: number; y: number }, count: number): void {
    const { view } = this;
    const { moneyConsume } = view.levelSp;
    if (!moneyConsume.isSeen) return;
    const badge = moneyConsume.localToGlobal(new Point(moneyConsume.contentHeight / 2, moneyConsume.height / 2));
    TipsView.showFlyEffect(view.toStage(from), badge, null, null, {
      picture: UIUtil.getSmallItemUrl(INN_COPPER),
      count,
    });
  }
}
