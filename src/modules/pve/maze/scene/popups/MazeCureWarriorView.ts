import { skinUrl } from '@/component/layout/skins';
import { drawPicture, Sprite } from '@/engine';
import { MazeSceneWarriorIcon } from '../panels/MazeSceneWarriorIcon';

/** A hero among those who may be healed. */
export class MazeCureWarriorView extends MazeSceneWarriorIcon {
  private readonly frame = this.addChild(new Sprite());

  constructor() {
    super();
    drawPicture(this.frame.graphics, skinUrl('cellPicked'), -7, -8, this.width + 14, this.height + 14);
    this.frame.visible = this.frame.mouseEnabled = false;
  }

  set selected(on: boolean) {
    this.frame.visible = on;
  }
}
