import { GameConfig } from '@/conf/GameConfig';
import type { PveSceneTemplate } from '@/conf/sheets/pve';
import { GameData } from './GameData';
import { Updater } from './Updater';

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
