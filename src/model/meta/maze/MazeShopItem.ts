import { GameConfig } from '@/conf/GameConfig';
import type { MazeShopItemTemplate } from '@/conf/maze/maze';
import { Updater } from '@/model/meta/Updater';

/** What a trader in the maze has to sell. */
export class MazeShopItem extends Updater {
  pointId = 0;
  templateId = 0;
  bought = false;

  getTemplate(): MazeShopItemTemplate {
    return GameConfig.getMazeShopItemTemplate(this.templateId)!;
  }
}
