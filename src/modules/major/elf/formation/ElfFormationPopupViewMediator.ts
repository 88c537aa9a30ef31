import { FeatureId } from '@/conf/feature/FeatureId';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ElfFieldMediator } from './ElfFieldMediator';
import type { ElfFormationPopupView } from './ElfFormationPopupView';

export class ElfFormationPopupViewMediator extends ElfFieldMediator<ElfFormationPopupView> {
  override onRegister(): void {
    super.onRegister();
    this.view.pathBtn.on('click', this, this.onPath);
  }

  private onPath(): void {
    this.closeHandler();
    this.getService(FeatureService).openFeature(FeatureId.ELF_TREASURE);
  }
}
