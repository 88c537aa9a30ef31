import { GameResource } from '@/utils/GameResource';
import { BossLifeHeadView } from './BossLifeHeadView';

/** The whole clan wears him down, so the bar tells what is left of him. */
export class ClanBossHeadView extends BossLifeHeadView {
  constructor() {
    super(648, 'headFrame5');
  }

  protected override describe(damage: number, total: number): string {
    return [total - damage, total].map((hp) => GameResource.getLongNumber(hp)).join('/');
  }
}
