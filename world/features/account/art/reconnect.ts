/** While a lost connection comes back: a ferryman's lantern swings in a ring of the brush, above a word and its dots. */
import { at, circle, type Drawing, glow, text } from '../../../art/draw';
import { objects } from '../../../art/object';
import { gold, ink, onDark } from '../../../art/tokens';
import { ring } from '../../fight/art/verdict';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });

/** By what stands behind "connect_" in their names. */
export function reconnecting(part: string): Drawing | null {
  if (part === 'circle') return ring(240, 9);
  if (part === 'text') {
    const word = { size: 24, align: 'middle', color: onDark.text, rim: ink[900], rimWidth: 4 } as const;
    return picture(104, 32, text(52, 16, '重新連線', word));
  }
  if (part === 'd') return picture(8, 8, circle(4, 4, 3, onDark.text, `stroke="${ink[900]}" stroke-width="1.5"`));
  if (part !== 'lantern') return null;
  const light = circle(70, 76, 68, glow([0, '#FFE3A0', 0.5], [0.5, gold[300], 0.2], [1, gold[300], 0]));
  return picture(140, 140, light + at(70, 71, objects.lantern, 1.5));
}
