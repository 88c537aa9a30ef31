import { TextureUtil } from '@/component/layout/TextureUtil';
import { Sprite } from '@/engine';

/** The name of somebody who holds a rank, on a plate. Its own point is the middle of the upper edge. */
export class RankNameView extends Sprite {
  /** Without a name nobody holds the rank yet. */
  setData(name: string): void {
    this.graphics.clear();
    TextureUtil.drawSmallBgTitle(this.graphics, name || '虛位以待', 0, 0);
  }
}
