import { between, blob, circle, type Point, pts, random, ribbon, shape, text } from './draw';
import { type Element, element, gold, ink, paper } from './tokens';

const petal = Array.from({ length: 8 }, (_, i): Point => {
  const reach = i % 2 ? 31 : 37;
  return [Math.cos((i * Math.PI) / 4) * reach, Math.sin((i * Math.PI) / 4) * reach];
});
export const grounds = {
  active: 'M-34 0A34 34 0 1 1 34 0A34 34 0 1 1 -34 0Z',
  passive: 'M-31 -31H31V31H-31Z',
  team: blob(petal),
};
export type SkillKind = keyof typeof grounds;

/** One brushed character on a stroke of the element's colour, 72 across. The ground tells how the skill works. */
export function skill(glyph: string, e: Element, kind: SkillKind = 'active', off = false): string {
  const { color, deep } = off ? { color: '#8E8A82', deep: '#3D3B3A' } : element[e];
  const r = random(`skill${glyph}${e}`);
  const a = between(r, -0.9, 0.3);
  const [cos, sin] = [Math.cos(a), Math.sin(a)];
  const turned = (pairs: string) => pts(pairs).map(([x, y]): Point => [x * cos - y * sin, x * sin + y * cos]);
  const drop = () => circle(between(r, -25, 25), between(r, -25, 25), between(r, 0.8, 2.4), color);
  const ground = grounds[kind];
  return (
    shape(ground, deep, `stroke="${ink[900]}" stroke-width="7"`) +
    shape(ground, deep, `stroke="${off ? '#A09A8E' : gold[300]}" stroke-width="2.6"`) +
    shape(ribbon(turned('-27 9, -8 -9, 12 -5, 28 6'), [3, 24, 19, 1]), color) +
    shape(ribbon(turned('-20 17, 2 8, 22 15'), [1, 8, 0.5]), color, 'opacity=".7"') +
    Array.from({ length: 6 }, drop).join('') +
    text(0, 1, glyph, { size: 38, align: 'middle', color: paper[50], rim: deep, rimWidth: 6 })
  );
}
