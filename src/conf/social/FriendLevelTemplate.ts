import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** How close two friends are. */
export class FriendLevelTemplate extends Template {
  level = 0;
  /** Friendship from which on it counts. */
  point = 0;
  desc = '';

  static getLevelTemplate(points: number): FriendLevelTemplate | null {
    return GameConfig.getSheetList('friendLevel', 'level').findLast((one) => one.point <= points) ?? null;
  }
}
