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
    this.onNotify('FORMATION_PREINSTALL_DATA', () => this.view.selectElement());
  }
}
