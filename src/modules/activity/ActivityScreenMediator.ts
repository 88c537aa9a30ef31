import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import type { AbstractActivity } from '@/model/meta/activity/AbstractActivity';
import { AbstractPopupMediator } from '@/view';

/** Drives a page or a popup that lasts no longer than its activity's run. */
export abstract class ActivityScreenMediator<
  V extends Sprite = Sprite,
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends AbstractPopupMediator<V, K> {
  /** Of any kind. */
  protected abstract get activity(): AbstractActivity | null;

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
