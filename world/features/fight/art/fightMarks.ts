/** Marks of the brush that belong to fights, around (0, 0). t runs from 0 to 1. Blows come from the right. */
import {
  at,
  between,
  circle,
  faded,
  glow,
  oval,
  type Point,
  pts,
  random,
  ribbon,
  shape,
  stroked,
  text,
} from '../../../art/draw';
import { burst, count, hill, slash, turn } from '../../../art/marks';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { star } from '../../../art/ui';

const full = Math.PI * 2;
/** Rings on the ground are seen from above at a slant. */
const FLAT = 0.4;
const fading = (t: number, body: string) => faded(Math.min(1, (1 - t) * 3), body);

/** Part of a ring, thick in its middle. */
function arc(radius: number, from: number, length: number, width: number, color: string): string {
  const spine = count(12, (i) => turn(from + (i / 11) * length, radius));
  const widths = spine.map((_, i) => 0.4 + width * hill(i / 11));
  return shape(ribbon(spine, widths), color);
}

const onGround = (body: string) => at(0, 0, body, `1 ${FLAT}`);

/** It has thinned away before it shrinks to a blot. */
const stroke = (t: number, color: string, angle: number) =>
  faded(Math.max(0, Math.min(1, (0.85 - t) * 5)), slash(t, color, angle));

/** A blade's stroke, nearly whole when it lands, over ink that bursts. */
export function cut(t: number, color: string, angle = -62, size = 1): string {
  const drawn = t < 0.2 ? 0.25 + t * 1.25 : 0.5 + (t - 0.2) * 0.62;
  return at(0, 0, at(0, 0, burst(t, ink[900], angle), 0.8) + at(14, 6, stroke(drawn, color, angle), 0.95), size);
}

/** Two strokes that cross. */
export const crossCut = (t: number, color: string) =>
  cut(t, color, -48, 1.15) + (t > 0.15 ? at(0, 0, stroke(0.35 + (t - 0.15) * 0.76, color, 48), 1.15) : '');

/** Ink and a colour burst, and a ring runs outwards. */
export function blast(t: number, color: string, size = 1): string {
  const ring = circle(
    0,
    0,
    30 + 56 * Math.sqrt(t),
    'none',
    `stroke="${paper[50]}" stroke-width="${(6 * (1 - t) ** 2).toFixed(1)}"`,
  );
  return at(0, 0, burst(t, ink[900], color) + at(0, 0, burst(t, color, 7), 0.72, 20) + ring, size);
}

/** Whatever an element does to whom it hits, over a small burst. */
export const struck = (t: number, body: string) => at(0, 0, burst(t, ink[900], 5), 0.75) + fading(t, at(0, 10, body));

/** Strength gathers at somebody's feet and rises around him. */
export function gather(t: number, color: string): string {
  const r = random('gather');
  const rings = count(3, (i) => arc(78 - 14 * hill(t), t * 5 + (i * full) / 3, 1.7, 16, color));
  const rising = count(9, (i) => {
    const x = -64 + i * 16;
    const passed = (t * 1.5 + r()) % 1;
    const y = 10 - passed * 96;
    const spine = pts(`${x} ${y}, ${x} ${y - 12}, ${x} ${y - 34}`);
    return shape(ribbon(spine, [0.5, 6 * hill(passed), 0.5]), i % 2 ? paper[50] : color);
  });
  const light = circle(0, 0, 84, glow([0, paper[50], 0.8], [0.6, color, 0.4], [1, color, 0]));
  return faded(Math.min(1, hill(t * 0.9 + 0.08) * 2), onGround(light + rings.join('')) + rising.join(''));
}

/** Light stands up from the ground where somebody is about to appear. */
export function beam(t: number, color: string): string {
  const wide = 70 * hill(t * 0.85 + 0.12);
  const light = oval(0, -84, wide, 100, glow([0, paper[50], 0.85], [0.5, color, 0.5], [1, color, 0]));
  return light + gather(t, color);
}

/** Two rings of seals that turn against each other on the ground. Loops. */
export function halo(t: number, color: string, radius = 74): string {
  const ring = (n: number, size: number, way: number, width: number) =>
    count(n, (i) => arc(size, ((i + t * way) * full) / n, (full / n) * 0.85, width, color)).join('');
  const light = circle(0, 0, radius + 8, glow([0, color, 0.1], [0.8, color, 0.4], [1, color, 0]));
  return onGround(light + ring(3, radius, 1, 14) + ring(4, radius * 0.7, -1, 8));
}

/** A blow in flight, its head at the point and its tail to the left. Loops. */
export function missile(t: number): string {
  const wag = (i: number) => Math.sin(t * full + i * 1.6) * i * 2;
  const spine = count(5, (i): Point => [8 - i * 28, wag(i)]);
  return (
    shape(ribbon(spine, [16, 24, 15, 7, 0.5]), ink[900]) +
    shape(ribbon(spine, [10, 14, 7, 2, 0.2]), gold[300]) +
    circle(0, 0, 30, glow([0, paper[50]], [0.4, paper[50], 0.9], [0.6, gold[300], 0.6], [1, gold[300], 0]))
  );
}

/** Marks that point upwards rise along a body. */
export function boon(t: number, color: string): string {
  const mark = ([x, lag]: Point) => {
    const passed = Math.max(0, Math.min(1, t * 1.5 - lag));
    const angle = 'M-13 8L0 -6L13 8';
    return faded(hill(passed), at(x, 46 - passed * 100, stroked(angle, ink[900], 10) + stroked(angle, color, 5.5)));
  };
  return pts('0 0, -34 0.2, 34 0.3, 0 0.5').map(mark).join('');
}

/** A shell around a body, with a light that wanders over it. Loops. */
export function shell(t: number, color: string): string {
  const skin = oval(0, 0, 58, 84, glow([0, color, 0], [0.72, color, 0.08], [1, color, 0.5]));
  const lights = count(2, (i) => arc(82, (t + i) * Math.PI, 1.5, 6, gold[100]));
  return skin + at(0, 0, lights.join(''), '0.69 1');
}

/** Stars that circle a head. Loops. */
export function dizzy(t: number): string {
  const one = (i: number) => {
    const [x, y] = turn(((t + i) * full) / 3, 32);
    return star(x, 26 + y * 0.3, 9 + y * 0.06);
  };
  return count(3, one).join('');
}

/** Ink is drawn into the middle. */
export function swallow(t: number): string {
  const r = random('swallow');
  const size = 104 - 84 * t;
  const arms = count(5, (i) =>
    arc(size * between(r, 0.6, 1), (i * full) / 5 + t * 5, 1.6, 16, i % 2 ? seal[700] : ink[900]),
  );
  return faded(Math.min(1, hill(t * 0.9 + 0.06) * 2), arms.join(''));
}

/** Strokes that chase each other around a button that is ready. Loops. */
export function ready(t: number, radius: number): string {
  const light = circle(0, 0, radius + 12, glow([0.6, gold[100], 0], [0.78, gold[100], 0.7], [1, gold[100], 0]));
  return light + count(2, (i) => arc(radius, (t + i) * Math.PI, 2.2, 7, '#FFD65A')).join('');
}

/** The tab of the team skills, while one of them is ready. Loops. */
export const calling = (t: number) =>
  circle(0, 0, 29, seal[500]) + text(0, 0, '合', { size: 32, align: 'middle', color: paper[50] }) + ready(t, 29);

/** The words that stand while the fight goes by itself, with dots that follow each other. Loops. */
export function byItself(t: number): string {
  const dot = (i: number) => circle(52 + i * 12, 6 - 6 * hill(t * 2 - i * 0.3), 3, gold[100]);
  return text(-16, 0, '自動戰鬥', { size: 26, align: 'middle', color: gold[100], gap: 2 }) + count(3, dot).join('');
}
