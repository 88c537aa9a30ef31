import { type List, Sprite, SpriteLayer } from '@/engine';

/** A cell that can hand its layers to the list. */
export interface IListOptimization {
  list(top: Sprite, index: number): void;
}

/**
 * Lets a list draw the equal layers of all its cells together: all grounds, then all pictures, then all texts. That saves
 * the card many changes. It ends with its list.
 */
export class ListProxy {
  private readonly top: Sprite;
  private count = 0;

  constructor(private readonly target: List) {
    this.top = target.addChild(new Sprite());
    for (const cell of [...target.children]) this.adopt(cell);
    target.on('cell', this, this.adopt);
  }

  destroy(): void {
    this.target.off('cell', this, this.adopt);
    for (const cell of this.target.children) {
      const { itemViewList } = cell as { itemViewList?: SpriteLayer[] };
      if (itemViewList) liftLayers(itemViewList, null);
    }
    this.top.destroy();
  }

  private adopt(cell: Sprite): void {
    if (cell === this.top) return;
    if ('list' in cell) (cell as unknown as IListOptimization).list(this.top, this.count++);
  }
}

/** Lets layers be drawn in the layers of equal depth in `top`, or, with null, in their own place again. */
export function liftLayers(layers: readonly SpriteLayer[], top: Sprite | null): void {
  for (const layer of layers) {
    if (!top) layer.liftTo(null);
    else layer.liftTo(findLayer(top, layer.depth) ?? top.addChild(new SpriteLayer(layer.depth)));
  }
}

function findLayer(top: Sprite, depth: number): SpriteLayer | undefined {
  return top.children.find((child): child is SpriteLayer => child instanceof SpriteLayer && child.depth === depth);
}
