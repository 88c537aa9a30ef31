import { type IListRenderer, type Sprite, SpriteLayer, View } from '@/engine';
import { type IListOptimization, liftLayers } from './ListProxy';

/**
 * A cell whose drawing is split into numbered layers, which a list may draw together with the equal layers of all its
 * cells. The layers stay the cell's children all the same, so they follow its place by themselves.
 */
export abstract class LayoutView extends View implements IListRenderer, IListOptimization {
  /** The layers, also those of parts that bring their own. */
  readonly itemViewList: SpriteLayer[] = [];
  private _layoutX = 0;
  private _layoutY = 0;

  /** Moves the layers within the cell, for entrance animations. */
  get layoutX(): number {
    return this._layoutX;
  }
  set layoutX(x: number) {
    this._layoutX = x;
    for (const layer of this.itemViewList) if (layer.parent === this) layer.x = x;
  }

  get layoutY(): number {
    return this._layoutY;
  }
  set layoutY(y: number) {
    this._layoutY = y;
    for (const layer of this.itemViewList) if (layer.parent === this) layer.y = y;
  }

  /** Makes a layer. Higher ones lie in front. */
  addLayer(depth: number): SpriteLayer {
    const layer = this.addChild(new SpriteLayer(depth));
    this.itemViewList.push(layer);
    return layer;
  }

  list(top: Sprite, _index: number): void {
    liftLayers(this.itemViewList, top);
  }
}
