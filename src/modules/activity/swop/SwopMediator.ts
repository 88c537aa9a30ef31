import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { openSwop, type Swop } from '@/model/meta/activity/Swop';
import { MergeActivityService } from '@/model/service/activity/MergeActivityService';
import { OpenActivityService } from '@/model/service/activity/OpenActivityService';
import type { SwopDesk } from '@/model/service/activity/SwopDesk';
import { ActivityScreenMediator } from '../ActivityScreenMediator';

/** Drives a screen of one of the two events in which players swap blessings. */
export abstract class SwopMediator<
  V extends Sprite & { readonly swop: Swop },
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends ActivityScreenMediator<V, K> {
  protected override get activity() {
    return this.view.swop.activity;
  }

  protected get desk(): SwopDesk {
    const isNew = this.view.swop === openSwop;
    return (isNew ? this.getService(OpenActivityService) : this.getService(MergeActivityService)).swop;
  }
}
