import { GameData } from '@/model/meta/GameData';
import type { WarriorLotteryResultContext } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { AbstractFullPopupMediator } from '@/view';
import type { WarriorLotteryResultCmd } from '../../commands';
import type { DealtCardsView } from './DealtCardsView';

declare module '@/core/mvc' {
  interface Notifications {
    /** A result has come over the screen that drew, and has gone again. Drawing again raises neither. */
    WARRIOR_LOTTERY_HIDE: undefined;
    WARRIOR_LOTTERY_SHOW: undefined;
  }
}

export class WarriorLotteryResultViewMediator<
  V extends DealtCardsView = DealtCardsView,
> extends AbstractFullPopupMediator<V, WarriorLotteryResultCmd> {
  /** The screen that drew stays below it. */
  override readonly isFullPopup = false;
  override hideRes = true;
  override hideTopChat = true;
  override hideItemUse = true;

  override onRegister(): void {
    this.view.on('TABLE_SET', this, () => this.notify('WARRIOR_LOTTERY_HIDE'));
    super.onRegister();
    this.view.on('USE_WARRIOR_CARD', this, this.useWarriorCard);
  }

  override onStartAgain(context: WarriorLotteryResultContext): void {
    this.useWarriorCard(this.view.cards.takeRest());
    this.view.setContext(context);
  }

  override onRemove(): void {
    const { lotteryData, upData } = GameData;
    this.useWarriorCard(this.view.cards.takeRest());
    lotteryData.isDrawing = upData.isDrawing = lotteryData.opening = false;
    this.notify('WARRIOR_LOTTERY_SHOW');
    super.onRemove();
  }

  protected useWarriorCard(templateIds: number[]): void {
    for (const id of templateIds) this.getService(WarriorLotteryService).useDrawnCard(id);
  }
}
