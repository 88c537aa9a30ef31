/*
 * Places visible children in a row or a column, with a gap between them and an optional alignment
 * across. A change to children, size, gap or alignment only queues a refresh, which places the
 * children as the subclass arranges them and then reports changed content.
 */
import type { Sprite } from '../display/Sprite';
import { View } from './View';

/** A view that holds others. */
export class Box extends View {}

/** Puts its children one after the other. */
abstract class Line extends Box {
  private _space = 0;
  private _align = '';
  private stale = false;

  /** Room between two children. */
  get space(): number {
    return this._space;
  }
  set space(space: number) {
    this._space = space;
    this.childChanged();
  }

  /** Where children lie across the line. Without it they stay where they are. */
  get align(): string {
    return this._align;
  }
  set align(align: string) {
    this._align = align;
    this.childChanged();
  }

  protected abstract arrange(): void;

  /** Arranges now what would else wait for the next picture. */
  refresh(): void {
    // Cleared first, so that a change made while arranging can queue another pass.
    this.stale = false;
    if (this.destroyed) return;
    this.arrange();
    this.contentChanged();
  }

  override changeSize(): void {
    super.changeSize();
    this.childChanged();
  }

  protected override childChanged(): void {
    // One queued refresh serves however many changes come before it.
    if (this.stale) return;
    this.stale = true;
    this.callLater(this, this.refresh);
  }

  override addChildAt<T extends Sprite>(c: T, i: number): T {
    this.childChanged();
    return super.addChildAt(c, i);
  }

  override removeChildAt(i: number): Sprite {
    this.childChanged();
    return super.removeChildAt(i);
  }
}

export class HBox extends Line {
  protected override measureWidth(): number {
    // The 0 keeps a row without visible children from measuring as minus infinity.
    return Math.max(0, ...this.children.map((c) => (c.visible ? c.x + c.width * c.scaleX : 0)));
  }

  protected arrange(): void {
    let x = 0;
    for (const child of this.children) {
      if (!child.visible) continue;
      child.x = x;
      x += child.width * child.scaleX + this.space;
      const spare = this.height - child.height * child.scaleY;
      // A child 40 high in a row of 100 has 60 to spare: y is 60 for "bottom" and 30 for words
      // other than "top".
      if (this.align) child.y = this.align === 'top' ? 0 : this.align === 'bottom' ? spare : spare / 2;
    }
  }
}

export class VBox extends Line {
  protected override measureHeight(): number {
    return Math.max(0, ...this.children.map((c) => (c.visible ? c.y + c.height * c.scaleY : 0)));
  }

  protected arrange(): void {
    let y = 0;
    for (const child of this.children) {
      // A hidden child takes neither room nor gap and keeps its old place.
      if (!child.visible) continue;
      child.y = y;
      y += child.height * child.scaleY + this.space;
      const spare = this.width - child.width * child.scaleX;
      if (this.align) child.x = this.align === 'left' ? 0 : this.align === 'right' ? spare : spare / 2;
    }
  }
}
