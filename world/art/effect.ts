/** Fight effects as brush marks. t runs from 0 to 1; draw a frame for each t or tween the same points. All are about 160 across, around (0, 0). */
import { at, between, blob, circle, glow, type Point, polygon, pts, random, ribbon, shape, stroked } from './draw';
import { paper, seal } from './tokens';

/** One stroke of the blade: pale paper, then the colour close behind. Whole at t 0.5, then it dissolves from its root. */
export function slash(t: number, color: string = seal[500], turn = 0): string {
  const from = Math.max(0, t * 2 - 1);
  const to = Math.min(1, t * 2);
  const w = [0.5, 13, 27, 36, 30, 15, 0.5];
  const arc = (r: number, lag: number) =>
    w.map((_, i): Point => {
      const a = 2.7 - (from + (to - from) * (i / 6) - lag) * 2.6;
      return [Math.cos(a) * r, 40 - Math.sin(a) * r];
    });
  return at(
    0,
    0,
    shape(ribbon(arc(84, 0), w), paper[50], 'opacity=".95"') +
      shape(
        ribbon(
          arc(72, 0.05),
          w.map((v) => v * 0.4),
        ),
        color,
      ),
    1,
    turn,
  );
}
/** Ink bursts where a blow lands. */
export function burst(t: number, color: string, seed = 1): string {
  const r = random(`burst${seed}`);
  const k = 0.35 + 0.65 * Math.sqrt(t);
  const rays = Array.from({ length: 13 }, (_, i) => {
    const a = (i / 13) * 6.28 + between(r, -0.2, 0.2);
    const l = between(r, 46, 82) * k;
    return (
      shape(
        ribbon(
          pts(
            `${Math.cos(a) * 12} ${Math.sin(a) * 12}, ${Math.cos(a) * l * 0.6} ${Math.sin(a) * l * 0.6}, ${Math.cos(a) * l} ${Math.sin(a) * l}`,
          ),
          [16, 9, 0.5],
        ),
        color,
      ) + circle(Math.cos(a + 0.2) * l * 1.08, Math.sin(a + 0.2) * l * 1.08, between(r, 1.5, 4.5), color)
    );
  }).join('');
  const flash = Array.from({ length: 8 }, (_, i) => {
    const a = i * 0.785 + 0.3;
    const l = (i % 2 ? 20 : 40) * (1 - t);
    return [Math.cos(a) * l, Math.sin(a) * l] as Point;
  });
  return `<g opacity="${1 - t * t}">${rays}${shape(polygon(flash), paper[50])}</g>`;
}
/** A ward drawn on the ground or around a figure; closes as t grows. */
export function ward(t: number, color: string): string {
  const ring = (r0: number, w: number, turn: number) => {
    const n = Math.max(3, Math.round(28 * t));
    const p: Point[] = Array.from({ length: n }, (_, i) => {
      const a = turn + (i / 28) * 6.28;
      return [Math.cos(a) * r0, Math.sin(a) * r0];
    });
    return shape(
      ribbon(
        p,
        p.map((_, i) => w * Math.sin((Math.PI * (i + 0.4)) / n)),
      ),
      color,
    );
  };
  return (
    circle(0, 0, 78, glow([0, color, 0], [0.7, color, 0.12], [1, color, 0.4])) +
    ring(74, 9, -1.5) +
    ring(58, 4, 1.2) +
    Array.from({ length: 8 }, (_, i) =>
      at(0, 0, shape('M-4 -70L0 -64L4 -70L0 -76Z', paper[50]), 1, i * 45 + t * 40),
    ).join('')
  );
}
/** Petals that rise: healing and good news. */
export function petals(t: number, color = '#A7F06A', seed = 1): string {
  const r = random(`petal${seed}`);
  return (
    Array.from({ length: 12 }, () => {
      const x = between(r, -54, 54);
      const y = between(r, -10, 60) - t * between(r, 50, 110);
      const s = between(r, 0.6, 1.2);
      return at(
        x + Math.sin(t * 5 + x) * 8,
        y,
        shape(blob(pts('0 -8, 5 0, 0 8, -5 0')), color, 'opacity=".9"'),
        s,
        x * 3 + t * 160,
      );
    }).join('') + stroked('M0 -22V22M-22 0H22', paper[50], 7, `opacity="${(1 - t) * 0.9}"`)
  );
}
