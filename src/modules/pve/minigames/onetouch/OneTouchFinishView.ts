import { OneTouchBoard, ResultPopup } from '@/component';
import type { OneTouchTemplate } from '@/conf/mini/mini';
import { type Callback, runCallback, Sprite } from '@/engine';

const SCALE = 0.8;

/** The figure that was drawn, full of light. The callback is told that it is done. */
export class OneTouchFinishView extends ResultPopup {
  constructor(
    callback: Callback,
    private readonly template: OneTouchTemplate,
  ) {
    super({ title: '完成圖案', sound: 9010, handler: () => runCallback(callback, true) });
  }

  override createChildren(): void {
    super.createChildren();
    const board = new OneTouchBoard();
    board.setFigure(this.template);
    board.lightAll();
    const box = new Sprite().size(board.width * SCALE, board.height * SCALE);
    box.addChild(board).scale(SCALE);
    this.stack(box);
  }
}
