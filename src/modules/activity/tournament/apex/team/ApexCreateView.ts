import { confirmBy, keepDraft } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { AbstractPopup } from '@/view';
import type layout from './ApexCreateView.layout';
import { ApexLimitChoices } from './ApexLimitChoices';

const NO_LIMIT = 1;

export interface ApexCreateView extends Named<typeof layout> {}

/** A name for a new team, and what it asks of those who want to join. */
export class ApexCreateView extends AbstractPopup {
  limits!: ApexLimitChoices;

  override createChildren(): void {
    super.createChildren();
    this.inputText.editable = !ClientConfig.banInput;
    keepDraft(this.inputText, () => 'team');
    confirmBy(this.createBtn, this.inputText);
    this.limits = new ApexLimitChoices(this.limitList, NO_LIMIT);
  }
}
