import { expect, it } from 'vitest';
import type { TextureCmd } from '../display/DrawCmd';
import { Graphics } from '../display/Graphics';
import { Texture, TextureSource } from '../texture/Texture';
import { DigitArt } from './DigitArt';

it('draws painted digits from a trimmed picture and leaves out what it lacks', () => {
  const source = new TextureSource(null, 200, 100);
  // Ten boxes of 10 × 20, of which 4 pixels on the left and 6 below were trimmed off.
  const picture = new Texture(source, 'ui/number/red_20.png', 50, 30, 96, 14, 4, 0, 100, 20);
  const art = DigitArt.get(picture, '012345678:');
  const graphics = new Graphics();
  expect(art.measure('1:0萬', -2)).toBe(10 + 5 + 10 - 4);
  expect(art.draw(graphics, '1:0萬', 100, 7, -2)).toBe(21);
  const drawn = graphics.cmds.map((cmd) => {
    const { x, offsetX, width } = (cmd as TextureCmd).texture;
    return { at: cmd.x, x, offsetX, width };
  });
  expect(drawn).toEqual([
    { at: 100, x: 56, offsetX: 0, width: 10 },
    { at: 105.5, x: 136, offsetX: 0, width: 10 },
    // "0" begins with four pixels that were trimmed off.
    { at: 111, x: 50, offsetX: 4, width: 6 },
  ]);
});
