import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type layout from './PartnerFormationHead.layout';

export interface PartnerFormationHead extends Named<typeof layout> {}

/** The title over the field, and what stands in place of an empty list. */
export class PartnerFormationHead extends View {
  constructor() {
    super();
    this.createView('PartnerFormationHead');
    this.mouseThrough = true;
  }
}
