import { YamaTierService } from '@/model/service/pve/trial/YamaTierService';
import { AbstractPopupMediator } from '@/view';
import type { YamaDailyAwardView } from './YamaDailyAwardView';

export class YamaDailyAwardViewMediator extends AbstractPopupMediator<YamaDailyAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.yesBtn.on('click', this, this.onYes);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('YAMA_AWARD_REFRESH', () => this.view.onUpdate());
  }

  override onReconnected(): void {
    this.view.onUpdate();
  }

  private onYes(): void {
    if (this.view.isDue) this.getService(YamaTierService).receiveDayAward();
    this.closeHandler();
  }
}
