import { ButtonTab } from '@/component';
import { paper } from '@/component/layout/tokens';
import { drawPicture, type Graphics, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { PvePlace } from '@/model/meta/pve/PvePlace';

const PASSED = { url: 'ui/other/icon_passed.png', width: 96, height: 44 };

const PICTURE = { x: 8, y: 8, width: 128, height: 96 };
/** The name stands below the picture. */
const NAME_PADDING = '98,10,0,10';

/** A place to choose, with a mark when all its scenes are passed. */
export class PvePlaceViewTab extends ButtonTab {
  private readonly textView = this.addChild(new Sprite());

  protected override get padding(): string {
    return NAME_PADDING;
  }

  protected override draw(): void {
    super.draw();
    // The base draws for the first time while it is made.
    const graphics = this.textView?.graphics;
    graphics?.clear();
    const place = this.dataSource?.data as PvePlace | undefined;
    if (!place) return;
    const { x, y, width, height } = PICTURE;
    drawPicture(graphics, AssetsUtil.getPlaceIconUrl(place.id), x, y, width, height);
    if (!place.pass) return;
    // Red on a painting can't be read.
    graphics.drawRect(x, y, width, height, paper[50], null, 0, 0.6);
    drawPassed(graphics, this.width / 2, this.height / 2);
  }
}

/** `anchor`: which part of the picture lies at x; 0: its left edge. */
export function drawPassed(graphics: Graphics, x: number, y: number, anchor = 0.5): void {
  const { url, width, height } = PASSED;
  drawPicture(graphics, url, x - width * anchor, y - height / 2, width, height);
}
