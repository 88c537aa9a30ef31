import type { Sprite } from '../display/Sprite';
import { Rect } from '../geom/Rect';
import { Box } from './Box';
import { ScrollBar } from './ScrollBar';

/** Red dots, shadows, frames and raised tabs stand out this far over the edges along which the content scrolls. */
const OVERHANG = 16;
/** Over an end they do so once the content has come there: so much with this way to go. */
const overhangAt = (way: number) => Math.max(0, OVERHANG - Math.max(0, way));

/** A window on content that may be larger. It scrolls once it has a scroll bar, which is never seen itself. */
export abstract class ScrollBox extends Box {
  /** With another height it still shows what lay in its middle. Else what lay at its top stays there. */
  keepsMiddle = false;

  private horizontal: ScrollBar | null = null;
  private vertical: ScrollBar | null = null;
  private readonly window = new Rect();
  private readonly seenWindow = new Rect();

  /** What moves: the children lie in the box itself, whose window is moved over them. */
  get content(): Sprite {
    return this;
  }

  get hScrollBar(): ScrollBar | null {
    return this.horizontal;
  }

  get vScrollBar(): ScrollBar | null {
    return this.vertical;
  }

  /** Being set, even to nothing, makes the content scroll sideways. */
  set hScrollBarSkin(_skin: string) {
    this.horizontal ??= this.addScrollBar(false);
  }

  /** Being set, even to nothing, makes the content scroll up and down. */
  set vScrollBarSkin(_skin: string) {
    this.vertical ??= this.addScrollBar(true);
  }

  override get clipRect(): Rect | null {
    const { scrollRect: window, horizontal, vertical } = this;
    if (!window || !horizontal === !vertical) return window;
    const { position, max } = (vertical ?? horizontal)!;
    const start = overhangAt(position);
    const ends = start + overhangAt(max - position);
    const { x, y, width, height } = window;
    return vertical
      ? this.seenWindow.setTo(x - OVERHANG, y - start, width + 2 * OVERHANG, height + ends)
      : this.seenWindow.setTo(x - start, y - OVERHANG, width + ends, height + 2 * OVERHANG);
  }

  override changeSize(): void {
    const { width, height } = this.window;
    this.moveWindow();
    if (width && width !== this.width) this.horizontal?.resized(0);
    if (height && height !== this.height) this.vertical?.resized(this.keepsMiddle ? (height - this.height) / 2 : 0);
    super.changeSize();
    this.update();
  }

  override destroy(destroyChildren?: boolean): void {
    this.horizontal?.letGo();
    this.vertical?.letGo();
    super.destroy(destroyChildren);
  }

  /** Sets the ranges of the scroll bars by the content as it is now. */
  abstract refresh(): void;

  /** Does so before the next picture. */
  protected abstract update(): void;

  /** Runs with each step of a scroll bar, and when the box has got another size. */
  protected abstract moveWindow(): void;

  /** Puts the window over the part of the content that the scroll bars say. */
  protected clip(): void {
    this.window.setTo(this.horizontal?.position ?? 0, this.vertical?.position ?? 0, this.width, this.height);
    this.scrollRect = this.window;
  }

  private addScrollBar(vertical: boolean): ScrollBar {
    const bar = new ScrollBar(this, vertical);
    bar.on('change', this, this.moveWindow);
    this.update();
    return bar;
  }
}
