import { LoadedRankStrip } from '@/component';

/** Of all themes. */
const TYPES = [3201, 3202, 3203, 3204, 3205, 3206, 3207, 3208, 3209];

/** The first five by their damage to the boss. */
export class WarriorUpBossRankPanelView extends LoadedRankStrip {
  constructor() {
    super(TYPES, { title: '傷害排行' });
  }
}
