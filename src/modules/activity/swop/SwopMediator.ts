import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import type { Swop } from '@/model/meta/activity/Swop';
import { GameData } from '@/model/meta/GameData';
import { MergeSwopService } from '@/model/service/activity/merge/MergeSwopService';
import { OpenSwopService } from '@/model/service/activity/open/OpenSwopService';
import type { SwopService } from '@/model/service/activity/SwopService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';

/** Drives a screen of one of the two events in which players swap blessings. */
export abstract class SwopMediator<
  V extends Sprite & { readonly swop: Swop },
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends ActivityScreenMediator<V, K> {
  protected override get activity() {
    return this.view.swop.activity;
  }

  protected get service(): SwopService {
    const isNew = this.view.swop === GameData.profile.activityData.openSwop;
    return this.getService(isNew ? OpenSwopService : MergeSwopService);
  }
}
