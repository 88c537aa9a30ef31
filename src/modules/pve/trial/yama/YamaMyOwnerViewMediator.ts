import { YamaTierService } from '@/model/service/pve/trial/YamaTierService';
import { AbstractPopupMediator } from '@/view';
import type { YamaMyOwnerView } from './YamaMyOwnerView';

export class YamaMyOwnerViewMediator extends AbstractPopupMediator<YamaMyOwnerView> {
  override onRegister(): void {
    super.onRegister();
    this.getService(YamaTierService).getYamaRecordList();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('YAMA_RECORD_REFRESH', () => this.view.drawRecords());
    for (const news of ['YAMA_OWNER_REFRESH', 'YAMA_DATA_REFRESH'] as const)
      this.onNotify(news, () => this.view.draw());
  }

  /** The tree below asks for its tiers. */
  override onReconnected(): void {
    this.getService(YamaTierService).getYamaRecordList();
  }
}
