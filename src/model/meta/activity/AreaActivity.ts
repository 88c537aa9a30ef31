import type { AreaActivityTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { AbstractActivity } from './AbstractActivity';

/** An activity that several servers share. */
export class AreaActivity extends AbstractActivity {
  readonly kind = 'areaActivity';

  /** The time before a tournament's preliminaries. */
  statusPre = false;

  getTemplate(): AreaActivityTemplate | null {
    return GameConfig.getAreaActivityTemplate(this.id);
  }
}
