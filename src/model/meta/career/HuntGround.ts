import type { HuntGroundTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** Where demons are hunted. */
export class HuntGround extends Updater {
  templateId = 0;

  getTemplate(): HuntGroundTemplate {
    return GameConfig.getHuntGroundTemplate(this.templateId)!;
  }

  /** The scene in which it lies is open. */
  isOpened(): boolean {
    const point = GameConfig.getPvePointTemplate(this.getTemplate().pointId);
    return !!point && !!GameData.pveData.getScene(point.scene)?.open;
  }
}
