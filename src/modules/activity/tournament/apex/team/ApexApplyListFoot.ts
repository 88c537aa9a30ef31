import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type layout from './ApexApplyListFoot.layout';

export interface ApexApplyListFoot extends Named<typeof layout> {}

/** What a team asks of applicants, and an answer to all of them. */
export class ApexApplyListFoot extends View {
  constructor() {
    super();
    this.createView('ApexApplyListFoot');
  }
}
