import type { Point } from '@/engine';

/** A view that shows how much of an item there is, so that new ones can fly there. */
export interface IItemFlyPositionView {
  /** On the stage. Null while it doesn't show the item. */
  getFlyEndPosition(itemId: number): Point | null;
}
