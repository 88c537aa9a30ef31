import { TextureUtil } from '@/component/layout/TextureUtil';
import type { PuzzleTemplate } from '@/conf/mini/mini';
import { type Callback, Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ResultPopup } from '../result/ResultPopup';

const [SIDE, FRAME] = [560, 12];

/** A picture that was put together, as a whole. It closes by itself. */
export class PuzzleFinishPopup extends ResultPopup {
  /** `handler` runs once, when it has gone in whatever way. */
  constructor(
    private readonly template: PuzzleTemplate,
    handler: Callback = null,
  ) {
    super({ title: '拼圖完成', sound: 9010, tap: 'beside', handler });
  }

  override createChildren(): void {
    super.createChildren();
    const frame = new Sprite().size(SIDE + 2 * FRAME, SIDE + 2 * FRAME);
    TextureUtil.drawSkin(frame.graphics, 'board', 0, 0, frame.width, frame.height);
    const picture = frame.addChild(new Image());
    // A picture that comes late is looked at as long as any other.
    picture.on('loaded', this, this.replay);
    picture.skin = AssetsUtil.getMazePuzzleBgUrl(this.template.bgAssets);
    picture.size(SIDE, SIDE).pos(FRAME, FRAME);
    this.stack(frame);
  }
}
