import { FightReplayService } from '@/model/service/pve/fight/FightReplayService';
import { AbstractPopupMediator } from '@/view';
import type { PointInfoView } from './PointInfoView';

/** Drives the popup of a floor of either tower. */
export abstract class PointInfoViewMediator<V extends PointInfoView> extends AbstractPopupMediator<V> {
  /** Tells who has passed the floor. */
  protected abstract readonly news: 'TOWER_POINT_RECORD' | 'GU_TOWER_POINT_RECORD';

  protected abstract askForRecords(): void;
  protected abstract attack(): void;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_REPLAY', this, this.onReplay);
    view.attackBtn.on('click', this, () => this.attack());
    this.askForRecords();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.news, ({ data }) => this.view.setRecord(data));
  }

  override onReconnected(): void {
    this.askForRecords();
  }

  private onReplay(recordId: number): void {
    this.getService(FightReplayService).loadFightReplay(recordId);
    this.closeHandler();
  }
}
