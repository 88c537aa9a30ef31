/*
 * Looks up idle awards by scene: the first row of the scene's group counts, and a scene without
 * rows gives null.
 */
import type { AwardItem } from '@/model/meta/AwardItem';
import { GameConfig } from '../GameConfig';
import { Template } from '../Template';

/** What idling in a scene brings. */
export class PveHangUpTemplate extends Template {
  id = 0;
  scene = 0;
  awards: AwardItem[] = [];

  static getTemplateByScene(scene: number): PveHangUpTemplate | null {
    return GameConfig.getGroup('pveHangUp', 'scene', scene)[0] ?? null;
  }
}
