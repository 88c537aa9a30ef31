import { GameConfig } from '@/conf/GameConfig';
import type { MazeBuffTemplate } from '@/conf/maze/maze';
import { Updater } from '@/model/meta/Updater';

/** A blessing that the run has brought. */
export class MazeBuff extends Updater {
  templateId = 0;
  count = 1;

  getTemplate(): MazeBuffTemplate {
    return GameConfig.getMazeBuffTemplate(this.templateId)!;
  }
}
