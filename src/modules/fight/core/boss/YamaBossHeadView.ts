/*
 * Sets up the shared life head with 498 and this boss's frame picture.
 */
import { BossLifeHeadView } from './BossLifeHeadView';

export class YamaBossHeadView extends BossLifeHeadView {
  constructor() {
    super(498, 'headFrame3');
  }
}
