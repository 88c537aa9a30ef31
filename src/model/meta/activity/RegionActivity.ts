/*
 * Finds an activity's row in the region's own sheet by its id, anew at each call; null without
 * one.
 */
import type { RegionActivityTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { AbstractActivity } from './AbstractActivity';

/** An activity that a whole region shares. */
export class RegionActivity extends AbstractActivity {
  readonly kind = 'regionActivity';

  getTemplate(): RegionActivityTemplate | null {
    return GameConfig.getRegionActivityTemplate(this.id);
  }
}
