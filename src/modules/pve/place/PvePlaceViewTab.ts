import { ButtonTab } from '@/component';
import { drawPicture, type Graphics, Sprite } from '@/engine';
import type { PvePlace } from '@/model/meta/PvePlace';

const PASSED = { url: 'ui/other/icon_passed.png', width: 96, height: 44 };

/** The mark leaves the name free. */
const FOOT = 32;

/** A place to choose, with a mark when all its scenes are passed. */
export class PvePlaceViewTab extends ButtonTab {
  private readonly textView = this.addChild(new Sprite());

  protected override draw(): void {
    super.draw();
    // The base draws for the first time while it is made.
    const graphics = this.textView?.graphics;
    graphics?.clear();
    const place: PvePlace | undefined = this.dataSource?.data;
    if (place?.pass) drawPassed(graphics, this.width / 2, this.height - FOOT);
  }
}

/** `anchor`: which part of the picture lies at x; 0: its left edge. */
export function drawPassed(graphics: Graphics, x: number, y: number, anchor = 0.5): void {
  const { url, width, height } = PASSED;
  drawPicture(graphics, url, x - width * anchor, y - height / 2, width, height);
}
