import { confirmBy } from '@/component';
import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import type layout from './ApexSearchView.layout';

export interface ApexSearchView extends Named<typeof layout> {}

/** Finds a team by the number that a friend has told. */
export class ApexSearchView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    confirmBy(this.searchBtn, this.inputText);
  }
}
