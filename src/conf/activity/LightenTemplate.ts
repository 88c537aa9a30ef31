import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import { GameData } from '@/model/meta/GameData';

/** A feature that the relaxed holiday ends with one tap. */
export class LightenTemplate extends Template {
  id = 0;
  featureId = 0;
  activity = 0;

  static checkOneKeyFinishByFeatureId(featureId: number): boolean {
    return GameConfig.getGroup('lighten', 'featureId', featureId).some((one) =>
      GameData.activityData.isActivityRunning(one.activity),
    );
  }
}
