import { GameConfig } from '@/conf/GameConfig';
import type { PveSceneTemplate } from '@/conf/pve/pve';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** What the first pass of a scene brings. */
export class PveSceneAward extends Updater {
  /** The scene. */
  templateId = 0;
  received = false;

  getTemplate(): PveSceneTemplate {
    return GameConfig.getPveSceneTemplate(this.templateId)!;
  }

  isPass(): boolean {
    return GameData.pveData.isScenePass(this.templateId);
  }

  /** It can be taken now. */
  get available(): boolean {
    return this.isPass() && !this.received;
  }
}
