import { CounterId } from '@/conf/profile/CounterId';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FavorService } from '@/model/service/common/favor/FavorService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { FavorInteractCompareView } from './FavorInteractCompareView';

const [BIG, SMALL] = [1, 2];
/** A throw takes less. */
const THROW_MS = 3000;

declare module '@/core/mvc' {
  interface Notifications {
    /** The player has seen how the dice have fallen, or has left. */
    FAVOR_DICE_REST: undefined;
  }
}

export class FavorInteractCompareViewMediator extends AbstractPopupMediator<FavorInteractCompareView> {
  override closeOtherPopup = false;
  /** Until then no other guess is taken. */
  private throwEnd = 0;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.selectBigBtn.on('click', this, this.onGuess, [BIG]);
    view.selectSmallBtn.on('click', this, this.onGuess, [SMALL]);
    view.confirmBtn.on('click', view, view.reset);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FAVOR_INTERACT_COMPARE_RESULT', this.onResult);
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('FAVOR_DICE_REST');
  }

  /** News of the throw wait for its end. */
  get isBusy(): boolean {
    return this.view.isThrowing || DateUtil.now() < this.throwEnd;
  }

  private onGuess(choice: number): void {
    if (this.isBusy) return;
    if (GameData.profile.getCd(CounterId.FAVOR_GAMES).getValue() <= 0) {
      TipsView.showAlert('互動次數不足');
      return;
    }
    const { view } = this;
    this.throwEnd = DateUtil.now() + THROW_MS;
    view.setWaiting(true);
    view.timerOnce(THROW_MS, this, this.onLate);
    this.getService(FavorService).shakeDice(view.favorNpc, choice);
  }

  private onResult({ data }: Notice<'FAVOR_INTERACT_COMPARE_RESULT'>): void {
    const { view } = this;
    if (data.templateId !== view.favorNpc.templateId) return;
    view.clearTimer(this, this.onLate);
    view.throwDice(data.diceResult, data.compareResult === 1, () => {
      this.throwEnd = 0;
      if (data.addNum) {
        const { name } = view.favorNpc.getFavorNpcTemplate();
        TipsView.showFavorNumAdd(name, GameResource.fill('+{0}', data.addNum));
      }
      this.notify('FAVOR_DICE_REST');
    });
  }

  /** No result has come: another guess is taken. */
  private onLate(): void {
    this.throwEnd = 0;
    this.view.setWaiting(false);
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    if (object === 'favorRO' && method === 'shakeDice' && !this.view.isThrowing) this.onLate();
  }
}
