import { Sprite } from '../display/Sprite';
import { buildInto, findLayout, type LayoutNode } from './layout';

/** Distances from the parent's edges, and of the own middle from the parent's middle. NaN: none is kept. */
interface Distances {
  left: number;
  right: number;
  top: number;
  bottom: number;
  centerX: number;
  centerY: number;
}

const isKept = (distance: number) => !Number.isNaN(distance);

/**
 * A sprite that keeps its place when its parent changes size: by distances from the parent's edges or from its middle.
 * Two opposite edges also give the size. The parent must be a view whose size is set.
 */
export class View extends Sprite {
  private distances: Distances | null = null;

  get left(): number {
    return this.distances?.left ?? Number.NaN;
  }
  set left(value: number) {
    this.keep('left', value);
  }

  get right(): number {
    return this.distances?.right ?? Number.NaN;
  }
  set right(value: number) {
    this.keep('right', value);
  }

  get top(): number {
    return this.distances?.top ?? Number.NaN;
  }
  set top(value: number) {
    this.keep('top', value);
  }

  get bottom(): number {
    return this.distances?.bottom ?? Number.NaN;
  }
  set bottom(value: number) {
    this.keep('bottom', value);
  }

  get centerX(): number {
    return this.distances?.centerX ?? Number.NaN;
  }
  set centerX(value: number) {
    this.keep('centerX', value);
  }

  get centerY(): number {
    return this.distances?.centerY ?? Number.NaN;
  }
  set centerY(value: number) {
    this.keep('centerY', value);
  }

  /** Builds the nodes of a layout in this view. Named ones become its members. */
  createView(layout: LayoutNode | string): void {
    buildInto(this, typeof layout === 'string' ? findLayout(layout) : layout);
  }

  /** Runs when the view has got another size. */
  changeSize(): void {
    for (const child of this.children) if (child instanceof View) child.keepPlace();
    this.keepPlace();
  }

  /** For views whose size follows what they show: call it when that has changed. */
  protected contentChanged(): void {
    if (!this.hasWidth || !this.hasHeight) this.keepPlace();
    const { parent } = this;
    if (parent instanceof View) parent.childChanged();
  }

  /** Runs when a child has got another size. */
  protected childChanged(): void {}

  protected override sizeChanged(): void {
    this.changeSize();
    const { parent } = this;
    if (parent instanceof View) parent.childChanged();
  }

  private keep(name: keyof Distances, value: number): void {
    if (!this.distances) {
      if (!isKept(value)) return;
      const none = Number.NaN;
      this.distances = { left: none, right: none, top: none, bottom: none, centerX: none, centerY: none };
      this.on('added', this, this.keepPlace);
    }
    this.distances[name] = value;
    this.keepPlace();
  }

  private keepPlace(): void {
    const { distances: d, parent } = this;
    if (!d || !(parent instanceof View)) return;
    if (parent.hasWidth) {
      const room = parent.width;
      if (isKept(d.left) && isKept(d.right)) this.width = (room - d.left - d.right) / this.scaleX;
      const size = this.width * this.scaleX;
      const pivot = this.pivotX * this.scaleX;
      if (isKept(d.left)) this.x = d.left + pivot;
      else if (isKept(d.right)) this.x = room - d.right - size + pivot;
      else if (isKept(d.centerX)) this.x = (room - size) / 2 + d.centerX + pivot;
    }
    if (parent.hasHeight) {
      const room = parent.height;
      if (isKept(d.top) && isKept(d.bottom)) this.height = (room - d.top - d.bottom) / this.scaleY;
      const size = this.height * this.scaleY;
      const pivot = this.pivotY * this.scaleY;
      if (isKept(d.top)) this.y = d.top + pivot;
      else if (isKept(d.bottom)) this.y = room - d.bottom - size + pivot;
      else if (isKept(d.centerY)) this.y = (room - size) / 2 + d.centerY + pivot;
    }
  }
}
