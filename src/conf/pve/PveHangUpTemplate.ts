import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** What idling in a scene brings. */
export class PveHangUpTemplate extends Template {
  id = 0;
  scene = 0;
  awards: AwardItem[] = [];

  static getTemplateByScene(scene: number): PveHangUpTemplate | null {
    return GameConfig.getGroup('pveHangUp', 'scene', scene)[0] ?? null;
  }
}
