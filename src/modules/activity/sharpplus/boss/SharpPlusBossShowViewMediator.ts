import { SharpPlusPopupMediator } from '../SharpPlusPopupMediator';
import type { SharpPlusBossShowView } from './SharpPlusBossShowView';

export class SharpPlusBossShowViewMediator extends SharpPlusPopupMediator<SharpPlusBossShowView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_RECEIVE', this.event, this.event.receiveBossAward);
  }
}
