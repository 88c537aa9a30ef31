import { confirmBy } from '@/component';
import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import type layout from './GiftCodeView.layout';

export interface GiftCodeView extends Named<typeof layout> {}

/** Codes that bring awards. */
export class GiftCodeView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    confirmBy(this.okBtn, this.txtInput);
  }
}
