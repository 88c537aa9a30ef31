import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** Anything a player can reach, and when it opens. */
export class FeatureTemplate extends Template {
  id = 0;
  name = '';
  /** Position among its siblings. */
  order = 0;
  /** Its children, in place of those that their digits would make so. */
  children: number[] = [];
  /** It shows only while one of its children does. */
  hub = false;

  /** The role's level that it needs. */
  level = 0;
  /** The level of the inn that opens it. */
  innLevel = 0;
  /** Day of the server on which it opens, from 1. */
  openDay = 0;
  /** The quest that opens it. */
  quests = 0;
  /** It is there only while this activity runs, of whichever kind. */
  activity = 0;
  areaActivity = 0;
  regionActivity = 0;
  released = true;
  /** Below this level of the role nobody sees it, not even closed. */
  displayLevel = 0;

  /** The area of the main screen in which its button stands; 0: none. */
  pos = 0;
  /** The heading under which it stands behind 更多. */
  group = '';
  /** Where its building stands in the clan's landscape when that opens. */
  x = 0;
  y = 0;
  icon = '';
  staticDesc = '';
  featureDesc = '';

  getActivityId(): number {
    return this.activity;
  }

  /** What opens next for a role that has just reached the level. */
  static getFeaturePreviewArray(level: number): number[] {
    const coming = GameConfig.getSheetList('featurePreview', 'order')
      .map(({ featureId }) => GameConfig.getFeatureTemplate(featureId))
      .filter((feature) => feature && feature.level > level) as FeatureTemplate[];
    const next = Math.min(...coming.map((feature) => feature.level));
    return coming.filter((feature) => feature.level === next).map((feature) => feature.id);
  }
}
