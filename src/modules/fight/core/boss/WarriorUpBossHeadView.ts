/*
 * Sets up the shared life head with 498 and this boss's frame picture.
 */
import { BossLifeHeadView } from './BossLifeHeadView';

export class WarriorUpBossHeadView extends BossLifeHeadView {
  constructor() {
    super(498, 'headFrame4');
  }
}
