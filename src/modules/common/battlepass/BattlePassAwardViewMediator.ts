import { AbstractPopupMediator, openPopup } from '@/view';
import type { BattlePassAwardView } from './BattlePassAwardView';
import { BattlePassBuyHighView } from './BattlePassBuyHighView';
import { BattlePassBuyHighViewMediator } from './BattlePassBuyHighViewMediator';

export class BattlePassAwardViewMediator extends AbstractPopupMediator<BattlePassAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { pass } = view;
    view.on('E_RECEIVE', this, (level: number) => pass.receive(level));
    view.buyHighBtn.on('click', this, () => openPopup(BattlePassBuyHighViewMediator, BattlePassBuyHighView, pass));
    pass.getData().onUpdate(this, this.draw);
    this.draw();
  }

  override onReconnected(): void {
    this.draw();
  }

  private draw(): void {
    this.view.draw();
  }
}
