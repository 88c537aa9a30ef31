import { ListCell } from '@/component';
import { drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { MazeBuff } from '@/model/meta/maze/MazeBuff';

export const BUFF_SIZE = 38;

/** A blessing over the level. */
export class MazeSceneBuffIcon extends ListCell<MazeBuff> {
  constructor() {
    super();
    this.size(BUFF_SIZE, BUFF_SIZE);
  }

  protected draw(buff: MazeBuff): void {
    this.graphics.clear();
    drawPicture(this.graphics, AssetsUtil.getMazeBuffIconUrl(buff.getTemplate().assets), 0, 0, BUFF_SIZE, BUFF_SIZE);
  }
}
