/*
 * Looks up the list of achievements tied to a feature; the first match counts, and without one it
 * is null.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A list of achievements. */
export class AchieveTypeTemplate extends Template {
  type = 0;
  name = '';
  feature = 0;

  static getTemplateByFeatureId(featureId: number): AchieveTypeTemplate | null {
    return GameConfig.getGroup('achieveType', 'feature', featureId)[0] ?? null;
  }
}
