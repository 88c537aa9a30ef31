import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { ActivityScreenMediator } from '../../ActivityScreenMediator';

const ACTIVITY = 6019;

/** Drives a screen about the festival's beast. */
export abstract class FestivalMonsterMediator<
  V extends Sprite,
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends ActivityScreenMediator<V, K> {
  protected get activity() {
    return GameData.activityData.getActivity(ACTIVITY);
  }

  protected get festival(): FestivalService {
    return this.getService(FestivalService);
  }
}
