import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type layout from './FishContestPanel.layout';

export interface FishContestPanel extends Named<typeof layout> {}

/** The team beside its water: who is in it, what it may do now, and what the player has gained. */
export class FishContestPanel extends View {
  constructor() {
    super();
    this.createView('FishContestPanel');
  }
}
