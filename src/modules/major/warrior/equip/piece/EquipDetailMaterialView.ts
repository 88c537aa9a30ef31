import { MaterialView } from '@/component';
import { Dispatcher } from '@/engine';

/** What a forging needs. A tap raises "MATERIAL_CLICK" with the cost. */
export class EquipDetailMaterialView extends MaterialView {
  override seek(): void {
    Dispatcher.dispatch(this, 'MATERIAL_CLICK', this.cost);
  }
}
