/*
 * Measures how far its own drawing and its visible children reach, and gives each scroll bar the
 * part beyond the panel's size as its range. Changes to the children only mark the panel as stale,
 * and one deferred refresh then measures for them together. Scrolling to a place does a refresh
 * that is still due first, because a bar limits its value to the range it knows.
 */
import type { Sprite } from '../display/Sprite';
import { ScrollBox } from './ScrollBox';

/** Shows a part of what it holds, and scrolls to the rest. */
export class Panel extends ScrollBox {
  private stale = false;

  /** From the left edge to the right end of all that the panel holds. */
  get contentWidth(): number {
    const own = this.ownGraphics?.ownBounds();
    let right = own ? own.x + own.width : 0;
    for (const child of this.children) {
      if (!child.visible) continue;
      const { x, width } = child.getBounds();
      right = Math.max(right, x + width);
    }
    return right;
  }

  get contentHeight(): number {
    const own = this.ownGraphics?.ownBounds();
    let bottom = own ? own.y + own.height : 0;
    for (const child of this.children) {
      if (!child.visible) continue;
      const { y, height } = child.getBounds();
      bottom = Math.max(bottom, y + height);
    }
    return bottom;
  }

  scrollTo(x?: number, y?: number): void {
    this.refreshIfStale();
    if (x !== undefined && this.hScrollBar) this.hScrollBar.value = x;
    if (y !== undefined && this.vScrollBar) this.vScrollBar.value = y;
  }

  override refresh(): void {
    // Cleared first, so that a change made by a listener of "arrange" asks for another refresh.
    this.stale = false;
    if (this.destroyed) return;
    if (this.hScrollBar) this.hScrollBar.max = Math.max(0, this.contentWidth - this.width);
    // Content 1000 high in a panel of 300 gives 700; content that fits gives 0.
    if (this.vScrollBar) this.vScrollBar.max = Math.max(0, this.contentHeight - this.height);
    this.event('arrange');
  }

  refreshIfStale(): void {
    if (this.stale) this.refresh();
  }

  override addChildAt<T extends Sprite>(c: T, i: number): T {
    this.update();
    return super.addChildAt(c, i);
  }

  override removeChildAt(i: number): Sprite {
    this.update();
    return super.removeChildAt(i);
  }

  protected override moveWindow(): void {
    if (this.hasWidth && this.hasHeight) this.clip();
  }

  protected override childChanged(): void {
    this.update();
  }

  protected override update(): void {
    if (this.stale) return;
    this.stale = true;
    this.callLater(this, this.refresh);
  }
}
