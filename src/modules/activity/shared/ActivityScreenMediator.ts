import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import type { AbstractActivity } from '@/model/meta/activity/AbstractActivity';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';

/** Drives a page or a popup that lasts no longer than its activity's run. */
export abstract class ActivityScreenMediator<
  V extends Sprite = Sprite,
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends AbstractPopupMediator<V, K> {
  protected readonly activityId: number = 0;

  /** Of any kind: who lasts as long as one of an area or a region names it himself. */
  protected get activity(): AbstractActivity | null {
    return GameData.activityData.getActivity(this.activityId);
  }

  override listNotify(): void {
    super.listNotify();
    for (const stop of ['ACTIVITY_STOP', 'AREA_ACTIVITY_STOP', 'REGION_ACTIVITY_STOP'] as const) {
      this.onNotify(stop, ({ data }) => data === this.activity && this.setActivityStop());
    }
  }

  protected setActivityStop(): void {
    this.removeMediator(this);
  }
}
