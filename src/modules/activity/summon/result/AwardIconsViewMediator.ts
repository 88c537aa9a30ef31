import { WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { AbstractPopupMediator, GameApp } from '@/view';
import type { AwardIconsView } from './AwardIconsView';

/** Drives a result that shows its awards as icons. */
export abstract class AwardIconsViewMediator<V extends AwardIconsView> extends AbstractPopupMediator<V> {
  override closeWhenPopup = false;
  override hideItemUse = true;

  /** Whose draw it is. */
  protected abstract get drawer(): { isDrawing: boolean };

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('USE_WARRIOR_CARD', this, this.useWarriorCard);
    view.lotteryBtn.on('click', this, this.onLottery);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_RECRUIT_VIEW_CHANGE_AVAILABLE', ({ data: isOpen }) => this.giveWay(isOpen));
    this.onNotify('ITEM_PATH', () => this.closeHandler());
  }

  override onStartAgain(context: unknown): void {
    this.useWarriorCard(this.view.cards.takeRest());
    this.view.reOpenView(context as V['context']);
  }

  override onRemove(): void {
    this.useWarriorCard(this.view.cards.takeRest());
    this.drawer.isDrawing = false;
    super.onRemove();
  }

  protected abstract lottery(count: number): void;

  private onLottery(): void {
    this.drawer.isDrawing = false;
    this.lottery(this.view.count);
  }

  private giveWay(hides: boolean): void {
    this.setVisible(!hides);
    GameApp.getInstance().checkCoverLayer();
  }

  private useWarriorCard(templateIds: number[]): void {
    for (const id of templateIds) this.getService(WarriorLotteryService).useDrawnCard(id);
  }
}
