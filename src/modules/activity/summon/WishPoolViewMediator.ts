/*
 * Takes a draw on a pool page from tap to result screen. A subclass sends the request in `draw`,
 * the notice named by `result` brings the goods, and they wait in `drawn` while the swirl plays.
 * `openResult` then hands them to the service and updates the lottery. While the page lies under a
 * result, the swirl is skipped and the new goods open at once.
 */
import type { Notice } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';
import { PoolViewMediator } from './PoolViewMediator';
import type { WishPoolView } from './WishPoolView';

/** Drives the page of a pool that favours a wish. */
export abstract class WishPoolViewMediator<V extends WishPoolView = WishPoolView> extends PoolViewMediator<V> {
  protected abstract readonly pool: number;
  protected abstract readonly result: 'WARRIOR_LOTTERY_LIMIT_RESULT' | 'WARRIOR_LOTTERY_MEET_RESULT';

  /** What is drawn and waits for the swirl. */
  private drawn: Goods[] | null = null;
  private isUnderResult = false;

  override onRegister(): void {
    const { view } = this;
    view.setLottery(poolOf(this.pool));
    super.onRegister();
    for (const button of [view.addBtn, view.switchBtn, view.changeBtn]) button.on('click', this, this.openWish);
    view.on('WARRIOR_CLICK', this, this.openWish);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.result, this.onResult);
    this.onNotify('WARRIOR_LOTTERY_HIDE', () => this.setUnderResult(true));
    this.onNotify('WARRIOR_LOTTERY_SHOW', () => this.setUnderResult(false));
  }

  /** Who leaves during the swirl sees his cards all the same. */
  override onRemove(): void {
    // Must run before the base class cleans up, since it still uses the view and the service.
    if (GameData.inited || GameData.reconnect) this.openResult();
    super.onRemove();
  }

  protected abstract draw(count: number): void;
  protected abstract openWish(): void;

  protected lottery(count: number): void {
    // A tap is dropped while goods wait, since the next result would overwrite them in `drawn`.
    if (!this.drawn) this.draw(count);
  }

  private setUnderResult(isUnder: boolean): void {
    this.isUnderResult = isUnder;
  }

  private onResult({ data }: Notice<'WARRIOR_LOTTERY_LIMIT_RESULT' | 'WARRIOR_LOTTERY_MEET_RESULT'>): void {
    this.drawn = data;
    if (this.isUnderResult) this.openResult();
    else this.view.actionAwardEffect(() => this.endSwirl());
  }

  private endSwirl(): void {
    this.view.clearMove();
    this.openResult();
  }

  private openResult(): void {
    const { drawn } = this;
    if (!drawn) return;
    const { lottery } = this.view;
    // Emptied before showing, so that of the swirl's end and the page's removal the one that comes
    // second finds null and shows nothing twice.
    this.drawn = null;
    this.service.showResult(lottery, drawn);
    lottery.update();
  }
}
