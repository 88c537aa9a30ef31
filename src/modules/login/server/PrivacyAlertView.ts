import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import type layout from './PrivacyAlertView.layout';

export interface PrivacyAlertView extends Named<typeof layout> {}

/** Asks the player to accept agreement and privacy policy. */
export class PrivacyAlertView extends AbstractPopup {
  override closeAnyWhere = false;
}
