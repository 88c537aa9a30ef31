/*
 * Attaches a `ListProxy` to a list of two-layer cells on the stage and checks where their layers
 * are drawn, before and after it is destroyed.
 */
import { expect, it } from 'vitest';
import { clock, List, Stage } from '@/engine';
import { LayoutView } from './LayoutView';
import { ListProxy } from './ListProxy';

class Card extends LayoutView {
  /**
   * Added before the ground despite its greater depth, so the order checked below can't come from
   * the order of adding.
   */
  readonly text = this.addLayer(50);
  readonly ground = this.addLayer(10);
  constructor() {
    super();
    this.size(100, 50);
  }
}

it('draws equal layers of all cells together, in the order of their depths, until it is destroyed', () => {
  const list = Stage.root.addChild(new List());
  list.itemRender = Card;
  list.vScrollBarSkin = '';
  list.size(100, 100);
  list.array = [1];
  expect(list.cells.length).toBe(1);
  const proxy = new ListProxy(list);
  list.array = Array.from({ length: 20 });
  clock.advance(20);
  list.scrollTo(7);
  const cards = list.cells as Card[];
  const grounds = new Set(cards.map((card) => card.ground.lifted));
  const texts = new Set(cards.map((card) => card.text.lifted));
  expect([grounds.size, texts.size]).toEqual([1, 1]);
  const [ground, text] = [[...grounds][0]!, [...texts][0]!];
  expect(ground.parent!.getChildIndex(ground)).toBeLessThan(text.parent!.getChildIndex(text));
  // The proxy's sprite joined the list when it had one cell, and must still be the last child
  // after the longer array.
  expect(list.getChildIndex(ground.parent!)).toBe(list.numChildren - 1);
  proxy.destroy();
  expect(cards.every((card) => card.ground.lifted === null)).toBe(true);
});
