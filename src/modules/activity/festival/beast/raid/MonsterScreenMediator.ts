import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ActivityScreenMediator } from '../../../ActivityScreenMediator';

const ACTIVITY = 3035;

/** Drives a page of the hunt for the beasts. */
export abstract class MonsterScreenMediator<V extends Sprite> extends ActivityScreenMediator<V> {
  protected get activity() {
    return GameData.activityData.getActivity(ACTIVITY);
  }
}
