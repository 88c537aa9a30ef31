import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type layout from './GuMuBornInfoFoot.layout';

export interface GuMuBornInfoFoot extends Named<typeof layout> {}

/** Other ways to a partner. */
export class GuMuBornInfoFoot extends View {
  constructor() {
    super();
    this.createView('GuMuBornInfoFoot');
  }
}
