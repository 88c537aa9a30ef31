import { FormationService } from '@/model/service/common/fight/FormationService';
import { AbstractPopupMediator } from '@/view';
import type { XuyuMirageWarriorView } from './XuyuMirageWarriorView';

const MIRAGE_FORMATION = 5;

export class XuyuMirageWarriorViewMediator extends AbstractPopupMediator<XuyuMirageWarriorView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_SELECT', this, (element: number) => this.view.selectElement(element));
    this.getService(FormationService).getFormationByType(MIRAGE_FORMATION);
  }

  override listNotify(): void {
    super.listNotify();
    // After a reconnect the mirage below asks how they are.
    for (const news of ['FORMATION_PREINSTALL_DATA', 'XUYU_MIRAGE_LOAD_DATA_SUCC'] as const) {
      this.onNotify(news, () => this.view.selectElement(this.view.elementList.selectId));
    }
  }
}
