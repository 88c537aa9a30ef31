/*
 * Gives mediators of the beast's screens the activity they belong to and the service that carries
 * their requests. A subclass names its view, and may leave out the command type when it needs
 * none.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { FestivalBeastService } from '@/model/service/activity/festival/FestivalBeastService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';

/** Drives a screen about the festival's beast. */
export abstract class FestivalMonsterMediator<
  V extends Sprite,
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends ActivityScreenMediator<V, K> {
  protected override readonly activityId = ActivityId.FESTIVAL_BEAST;
  protected readonly festival = this.getService(FestivalBeastService);
}
