import { openPopup } from '@/view';
import { AgreementView } from './AgreementView';
import { ConsentViewMediator } from './ConsentViewMediator';
import { PageViewMediator } from './PageViewMediator';
import type { PrivacyAlertView } from './PrivacyAlertView';
import { PrivacyRefuseAlertView } from './PrivacyRefuseAlertView';
import { PrivacyRefuseAlertViewMediator } from './PrivacyRefuseAlertViewMediator';
import { PrivacyView } from './PrivacyView';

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
    agreementBtn.on('click', null, () => openPopup(PageViewMediator, AgreementView, true));
    privacyBtn.on('click', null, () => openPopup(PageViewMediator, PrivacyView, true));
    refuseBtn.on('click', null, () => openPopup(PrivacyRefuseAlertViewMediator, PrivacyRefuseAlertView, true));
    agreeBtn.on('click', this, this.onAgree);
  }

  private onAgree(): void {
    this.notify('PRIVACY_AGREE');
    this.closeHandler();
  }
}
