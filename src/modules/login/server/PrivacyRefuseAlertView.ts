import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import type layout from './PrivacyRefuseAlertView.layout';

export interface PrivacyRefuseAlertView extends Named<typeof layout> {}

/** Who refuses the terms can only leave, or think again. */
export class PrivacyRefuseAlertView extends AbstractPopup {
  override closeAnyWhere = false;
}
