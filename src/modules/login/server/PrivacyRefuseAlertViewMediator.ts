import { SDKManager } from '@/platform/SDKManager';
import { ConsentViewMediator } from './ConsentViewMediator';
import type { PrivacyRefuseAlertView } from './PrivacyRefuseAlertView';

export class PrivacyRefuseAlertViewMediator extends ConsentViewMediator<PrivacyRefuseAlertView> {
  override onRegister(): void {
    super.onRegister();
    this.view.exitBtn.on('click', null, () => SDKManager.exitApp());
    this.view.stayBtn.on('click', this, this.closeHandler);
  }
}
