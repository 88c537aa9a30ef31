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
    this.onNotify('YAMA_OWNER_REFRESH', () => this.view.draw());
  }
}
