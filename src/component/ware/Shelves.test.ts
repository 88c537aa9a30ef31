import { expect, it, vi } from 'vitest';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { clock, Sprite } from '@/engine';
import { Shelves } from './Shelves';

class Card extends Sprite {
  constructor() {
    super();
    this.size(154, 170);
  }
}

it('has a board under each line of goods, and boards without goods down to its foot', () => {
  const draw = vi.spyOn(TextureUtil, 'drawSkin');
  const boardsOf = (goods: number) => {
    shelves.array = Array.from({ length: goods });
    draw.mockClear();
    clock.advance(50);
    return draw.mock.calls.filter(([, name]) => name === 'shelf').length;
  };
  const shelves = new Shelves(Card).size(636, 700);
  expect([0, 4, 14].map(boardsOf)).toEqual([3, 3, 5]);
});
