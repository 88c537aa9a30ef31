import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type layout from './StagedResultFrame.layout';

export interface StagedResultFrame extends Named<typeof layout> {}

/** The two banners of a summary, the room between them and its button. */
export class StagedResultFrame extends View {
  constructor() {
    super();
    this.createView('StagedResultFrame');
  }
}
