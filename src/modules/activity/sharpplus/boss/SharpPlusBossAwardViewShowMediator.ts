import { SharpPlusPopupMediator } from '../SharpPlusPopupMediator';
import type { SharpPlusBossAwardViewShow } from './SharpPlusBossAwardViewShow';

export class SharpPlusBossAwardViewShowMediator extends SharpPlusPopupMediator<SharpPlusBossAwardViewShow> {
  override onRegister(): void {
    super.onRegister();
    this.view.receiveBtn.on('click', this, this.onReceive);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('QUESTS_DAILY_AWARD_SUCC', () => this.removeMediator(this));
  }

  private onReceive(): void {
    const { view } = this;
    if (view.isDue) this.event.receiveBossAward(view.template.id);
    else this.removeMediator(this);
  }
}
