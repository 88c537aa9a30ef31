import { openPopup } from '@/view';
import { AgreementView } from './AgreementView';
import { AgreementViewMediator } from './AgreementViewMediator';
import { ConsentViewMediator } from './ConsentViewMediator';
import type { PrivacyAlertView } from './PrivacyAlertView';
import { PrivacyRefuseAlertView } from './PrivacyRefuseAlertView';
import { PrivacyRefuseAlertViewMediator } from './PrivacyRefuseAlertViewMediator';
import { PrivacyView } from './PrivacyView';
import { PrivacyViewMediator } from './PrivacyViewMediator';

declare module '@/core/mvc' {
  interface Notifications {
    PRIVACY_AGREE: undefined;
  }
}

export class PrivacyAlertViewMediator extends ConsentViewMediator<PrivacyAlertView> {
  override hideWhenPopup = true;

  override onRegister(): void {
    super.onRegister();
    const { agreementBtn, privacyBtn, agreeBtn, refuseBtn } = this.view;
    agreementBtn.on('click', null, () => openPopup(AgreementViewMediator, () => new AgreementView(true)));
    privacyBtn.on('click', null, () => openPopup(PrivacyViewMediator, () => new PrivacyView(true)));
    refuseBtn.on('click', null, () =>
      openPopup(PrivacyRefuseAlertViewMediator, () => new PrivacyRefuseAlertView(true)),
    );
    agreeBtn.on('click', this, this.onAgree);
  }

  private onAgree(): void {
    this.notify('PRIVACY_AGREE');
    this.closeHandler();
  }
}
