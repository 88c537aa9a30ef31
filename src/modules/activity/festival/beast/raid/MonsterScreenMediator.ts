import { ActivityId } from '@/conf/activity/ActivityId';
import type { Sprite } from '@/engine';
import { ActivityScreenMediator } from '../../../shared/ActivityScreenMediator';

/** Drives a page of the hunt for the beasts. */
export abstract class MonsterScreenMediator<V extends Sprite> extends ActivityScreenMediator<V> {
  protected override readonly activityId = ActivityId.MONSTER;
}
