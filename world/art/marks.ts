/** Effects are marks of the brush, about 160 across around (0, 0). t runs from 0 to 1. */
import {
  at,
  between,
  blob,
  circle,
  faded,
  glow,
  oval,
  type Point,
  polygon,
  pts,
  random,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from './draw';
import { gold, ink, paper, seal } from './tokens';

export const turn = (a: number, r: number): Point => [Math.cos(a) * r, Math.sin(a) * r];
const full = Math.PI * 2;
export const count = <T>(n: number, make: (i: number) => T) => Array.from({ length: n }, (_, i) => make(i));
export const hill = (t: number) => Math.sin(Math.min(1, Math.max(0, t)) * Math.PI);

/** One stroke of the blade: pale paper, then the colour close behind. Whole in the middle, then it dissolves from its root. */
export function slash(t: number, color: string = seal[500], angle = 0): string {
  const from = Math.max(0, t * 2 - 1);
  const to = Math.min(1, t * 2);
  const widths = [0.5, 13, 27, 36, 30, 15, 0.5];
  const arc = (r: number, lag: number) =>
    widths.map((_, i): Point => {
      const a = 2.7 - (from + (to - from) * (i / 6) - lag) * 2.6;
      return [Math.cos(a) * r, 40 - Math.sin(a) * r];
    });
  const thin = widths.map((w) => w * 0.4);
  const body =
    shape(ribbon(arc(84, 0), widths), paper[50], 'opacity=".95"') + shape(ribbon(arc(72, 0.05), thin), color);
  return at(0, 0, body, 1, angle);
}

/** Ink bursts where a blow lands. */
export function burst(t: number, color: string, seed: number | string = 1): string {
  const r = random(`burst${seed}`);
  const k = 0.35 + 0.65 * Math.sqrt(t);
  const rays = count(13, (i) => {
    const a = (i / 13) * full + between(r, -0.2, 0.2);
    const l = between(r, 46, 82) * k;
    const [x, y] = turn(a + 0.2, l * 1.08);
    return (
      shape(ribbon([turn(a, 12), turn(a, l * 0.6), turn(a, l)], [16, 9, 0.5]), color) +
      circle(x, y, between(r, 1.5, 4.5), color)
    );
  });
  const flash = count(8, (i) => turn(i * 0.785 + 0.3, (i % 2 ? 20 : 40) * (1 - t)));
  return faded(1 - t * t, rays.join('') + shape(polygon(flash), paper[50]));
}

/** A ward drawn on the ground or around a figure; closes as t grows. */
export function ward(t: number, color: string): string {
  const ring = (r: number, width: number, from: number) => {
    const n = Math.max(3, Math.round(28 * t));
    const widths = count(n, (i) => width * Math.sin((Math.PI * (i + 0.4)) / n));
    return shape(
      ribbon(
        count(n, (i) => turn(from + (i / 28) * full, r)),
        widths,
      ),
      color,
    );
  };
  const marks = count(8, (i) => at(0, 0, shape('M-4 -70L0 -64L4 -70L0 -76Z', paper[50]), 1, i * 45 + t * 40));
  const ground = glow([0, color, 0], [0.7, color, 0.12], [1, color, 0.4]);
  return circle(0, 0, 78, ground) + ring(74, 9, -1.5) + ring(58, 4, 1.2) + marks.join('');
}

/** Petals that rise: healing and good news. */
export function petals(t: number, color = '#A7F06A', seed: number | string = 1): string {
  const r = random(`petal${seed}`);
  const petal = shape(blob(pts('0 -8, 5 0, 0 8, -5 0')), color, 'opacity=".9"');
  const all = count(12, () => {
    const x = between(r, -54, 54);
    const y = between(r, -10, 60) - t * between(r, 50, 110);
    return at(x + Math.sin(t * 5 + x) * 8, y, petal, between(r, 0.6, 1.2), x * 3 + t * 160);
  });
  return (
    faded(Math.min(1, (1 - t) * 3), all.join('')) +
    stroked('M0 -22V22M-22 0H22', paper[50], 7, `opacity="${(1 - t) * 0.9}"`)
  );
}

/** Tongues of fire that lick upwards. Loops. */
export function flame(t: number, color: string = seal[500]): string {
  const tongue = (i: number) => {
    const phase = (t + i * 0.37) % 1;
    const x = -52 + i * 17;
    const high = 54 + 46 * hill((i + 0.5) / 7) + Math.sin((t + i * 0.3) * full) * 12;
    const sway = Math.sin((t + i * 0.21) * full) * 9;
    const spine = pts(`${x} 66, ${x} 52, ${x + sway * 0.4} ${62 - high * 0.5}, ${x + sway} ${62 - high}`);
    const spark = circle(x + sway * 1.6, 40 - phase * 110, 3.4 * (1 - phase), gold[100]);
    const inner = spine.map(([a, b]): Point => [a, b * 0.7 + 17]);
    return shape(ribbon(spine, [6, 30, 20, 0.5]), color) + shape(ribbon(inner, [3, 15, 9, 0.5]), '#FFC24A') + spark;
  };
  return count(7, tongue).join('');
}

/** A bolt that strikes the middle from above. */
export function bolt(t: number, color = '#9C74D6'): string {
  const r = random(`bolt${Math.floor(t * 5)}`);
  const fork = (x0: number) => {
    const spine = count(7, (i): Point => [x0 * (1 - i / 6) + between(r, -16, 16) * (i % 6 ? 1 : 0), -120 + i * 24]);
    const widths = [3, 9, 8, 10, 8, 7, 1];
    const slim = widths.map((w) => w * 0.4);
    return shape(ribbon(spine, widths), color) + shape(ribbon(spine, slim), '#FFFDF0');
  };
  const light = circle(0, 22, 62, glow([0, '#FFFDF0', 0.9 * (1 - t)], [0.4, color, 0.5 * (1 - t)], [1, color, 0]));
  return light + faded(Math.min(1, (1 - t) * 2.4), fork(14) + (t < 0.6 ? fork(-34) : ''));
}

/** Spikes that break out of the ground: ice and stone. */
export function spikes(t: number, color = '#5B9CC4'): string {
  const grown = Math.min(1, t * 3);
  const spike = (i: number) => {
    const x = -66 + i * 22;
    const high = (44 + 62 * hill((i + 0.5) / 7)) * grown;
    const lean = (i - 3) * 6;
    const outline = pts(`${x - 11} 62, ${x + lean} ${62 - high}, ${x + 11} 62`);
    const lit = pts(`${x - 4} 62, ${x + lean} ${62 - high}, ${x + 11} 62`);
    return shape(polygon(outline), paper[50]) + shape(polygon(lit), color, `stroke="${ink[900]}" stroke-width="1.6"`);
  };
  return faded(Math.min(1, (1 - t) * 3), [0, 6, 1, 5, 2, 4, 3].map(spike).join(''));
}

/** Poison, and whatever is seen dimly. */
export function smoke(t: number, color = '#4F7A4C', seed: number | string = 1): string {
  const r = random(`smoke${seed}`);
  const puff = () => {
    const [x, y] = [between(r, -50, 50), between(r, -30, 50) - t * 40];
    const size = between(r, 24, 44) * (0.6 + t * 0.8);
    return circle(x, y, size, glow([0, color, 0.75], [0.6, color, 0.4], [1, color, 0]));
  };
  return faded(hill(t * 0.9 + 0.1), count(12, puff).join(''));
}

/** A column of light over somebody who rises in rank. */
export function pillar(t: number, color = '#FFD978'): string {
  const wide = 84 * hill(t * 0.8 + 0.1);
  const beam = glow([0, '#FFFDF0', 0.6], [0.5, color, 0.35], [1, color, 0]);
  const r = random('pillar');
  const dust = count(14, () =>
    circle(between(r, -50, 50), 60 - ((t * 1.4 + r()) % 1) * 170, between(r, 1.6, 4), '#FFF6D8'),
  );
  const ring = `<ellipse cx="0" cy="62" rx="${(30 + t * 56).toFixed(1)}" ry="${(9 + t * 16).toFixed(1)}" fill="none" stroke="${color}" stroke-width="${(6 * (1 - t) + 0.5).toFixed(1)}"/>`;
  return oval(0, -26, wide * 0.7, 98, beam) + dust.join('') + ring;
}

/** A stamped ring with gold dust: something has succeeded. */
export function success(t: number, color: string = seal[500]): string {
  const r = random('success');
  const open = 1 - (1 - t) ** 3;
  const dust = count(26, (i) => {
    const [x, y] = turn((i / 26) * full + between(r, -0.1, 0.1), between(r, 44, 112) * open);
    return at(
      x,
      y,
      shape('M0 -6L2 0L0 6L-2 0Z', i % 3 ? gold[300] : paper[50]),
      between(r, 0.6, 1.5),
      i * 37 + t * 120,
    );
  });
  const ring = count(29, (i) => turn(-1.2 + (i / 28) * 5.9, 48 + 40 * open));
  const widths = ring.map((_, i) => 20 * (1 - t) * hill((i + 0.5) / 29) + 0.4);
  const light = circle(
    0,
    0,
    104,
    glow([0, '#FFFBE6', 0.8 * (1 - t)], [0.5, gold[300], 0.35 * (1 - t)], [1, gold[300], 0]),
  );
  return light + shape(ribbon(ring, widths), color) + faded(Math.min(1, (1 - t) * 2.2), dust.join(''));
}

/** Light that wanders around the edge of a thing worth having. Loops. */
export function shimmer(t: number, color = '#FFD978'): string {
  const spot = (lag: number) => {
    const a = (t - lag) * full;
    const side = (v: number) => Math.max(-50, Math.min(50, v * 74));
    const fade = 1 - lag * 5;
    return circle(
      side(Math.cos(a)),
      side(Math.sin(a)),
      13 * fade,
      glow([0, '#FFFDF0', fade], [0.4, color, 0.7 * fade], [1, color, 0]),
    );
  };
  const trail = count(9, (i) => spot(0.16 - i * 0.02));
  const opposite = at(0, 0, trail.join(''), 1, 180);
  return (
    stroked('M-50 -50H50V50H-50Z', color, 2.4, `opacity="${(0.4 + 0.25 * Math.sin(t * full)).toFixed(2)}"`) +
    trail.join('') +
    opposite
  );
}

/** Slow rays behind a prize. Loops after a sixth of a turn. */
export function rays(t: number, color = '#FFD978'): string {
  const ray = shape('M-13 0L-26 -112H26L13 0Z', wash([0, color, 0], [1, color, 0.5]));
  const halo = circle(0, 0, 70, glow([0, '#FFFBE6', 0.9], [0.5, color, 0.4], [1, color, 0]));
  return count(6, (i) => at(0, 0, ray, 1, i * 60 + t * 60)).join('') + halo;
}

export function firework(t: number, color: string = seal[500], seed: number | string = 1): string {
  const r = random(`firework${seed}`);
  if (t < 0.3) return shape(ribbon(pts(`0 110, 2 ${70 - t * 240}, 0 ${40 - t * 300}`), [0.4, 4, 6]), gold[100]);
  const k = (t - 0.3) / 0.7;
  const open = 1 - (1 - k) ** 2.4;
  const spark = (i: number) => {
    const reach = (i % 2 ? 96 : 60) * open * between(r, 0.86, 1.1);
    const a = (i / 28) * full;
    const [x, y] = turn(a, reach);
    const [x0, y0] = turn(a, reach * 0.72);
    const drop = k * k * 26;
    const tint = [color, gold[300], paper[50]][i % 3];
    return (
      shape(
        ribbon(
          [
            [x0, y0 + drop * 0.6],
            [x, y + drop],
          ],
          [0.6, 5],
        ),
        tint,
      ) + circle(x, y + drop, 2.6, tint)
    );
  };
  return faded(Math.min(1, (1 - k) * 2), count(28, spark).join(''));
}

/** Points at what to press. Loops. */
/** Where the foot will come down: a ring on the ground that closes. */
export function step(t: number): string {
  const ring = (size: number, alpha: number, width: number) =>
    oval(
      0,
      0,
      size,
      size * 0.42,
      'none',
      `stroke="${paper[50]}" stroke-width="${width}" opacity="${alpha.toFixed(2)}"`,
    );
  return ring(52 - t * 30, 1 - t * 0.8, 5) + ring(26 - t * 16, 1 - t, 3.4);
}

/** A way out: mist that spreads over the ground, and which way it goes. */
export function gate(t: number): string {
  const rings = [0, 1 / 3, 2 / 3].map((from) => {
    const at = (t + from) % 1;
    const look = `stroke="${gold[500]}" stroke-width="4" opacity="${Math.sin(at * Math.PI).toFixed(2)}"`;
    return oval(0, 0, 20 + at * 66, (20 + at * 66) * 0.42, 'none', look);
  });
  return oval(0, 0, 90, 38, glow([0, '#FFF3C4', 0.95], [0.6, gold[100], 0.6], [1, gold[100], 0])) + rings.join('');
}

/** The hand taps on a rim. Its ring is faint before it reaches the words beside that. */
export function pointer(t: number): string {
  const near = (1 - Math.cos(t * full)) / 2;
  const ring = circle(
    0,
    0,
    9 + near * 23,
    'none',
    `stroke="${seal[500]}" stroke-width="${(5 * (1 - near) + 1).toFixed(1)}" opacity="${(1 - near * 0.85).toFixed(2)}"`,
  );
  const hand =
    'M0 0C5 -2 9 2 11 8L19 30C24 26 31 28 32 33C37 31 43 34 43 39C49 38 54 42 54 48L58 66C62 80 54 92 42 95L28 98C18 100 10 96 5 88L-9 64C-12 58 -4 53 1 57L7 63L-7 11C-9 5 -6 1 0 0Z';
  return (
    ring +
    at(
      8 + near * 16,
      8 + near * 16,
      shape(hand, paper[50], `stroke="${ink[900]}" stroke-width="3" stroke-linejoin="round"`),
      0.9,
      -14,
    )
  );
}

/** Words that rise and fall one after the other while something goes on. Loops. */
export const going = (t: number, words: string): string =>
  [...words]
    .map((c, i, all) => {
      const lift = Math.max(0, Math.sin((t * 1.6 - i / all.length) * full * 0.8)) * 10;
      return text((i - (all.length - 1) / 2) * 34, -lift, c, {
        size: 32,
        align: 'middle',
        color: gold[100],
        rim: ink[900],
      });
    })
    .join('');

/** Wings for butterflies and cranes: one beat. Loops. */
export function wings(t: number, color: string, large = false): string {
  const beat = 0.35 + 0.65 * Math.abs(Math.cos(t * Math.PI));
  const edge = `stroke="${ink[900]}" stroke-width="1.6" stroke-linejoin="round"`;
  if (large) {
    const lift = Math.cos(t * full) * 44;
    const wing = (s: number) =>
      shape(
        ribbon(pts(`${s * 4} 0, ${s * 44} ${-lift * 0.7 - 8}, ${s * 104} ${-lift}`), [26, 30, 1]),
        paper[50],
        edge,
      ) + shape(ribbon(pts(`${s * 60} ${-lift * 0.8}, ${s * 104} ${-lift}`), [18, 1]), ink[900]);
    return (
      wing(-1) +
      shape(ribbon(pts('-40 16, 0 2, 34 -16, 58 -12'), [1, 20, 9, 3]), paper[50], edge) +
      circle(52, -16, 5, seal[500]) +
      wing(1)
    );
  }
  const wing =
    shape(blob(pts('2 -2, 22 -26, 40 -14, 26 4')), color, edge) +
    shape(blob(pts('2 2, 26 6, 24 24, 8 16')), color, edge);
  return (
    at(0, 0, wing, `${beat.toFixed(2)} 1`) +
    at(0, 0, wing, `${(-beat).toFixed(2)} 1`) +
    shape(ribbon(pts('0 -16, 0 18'), [5, 3]), ink[900])
  );
}

/** A glass of red qi, which stirs. */
export function liquid(t: number): string {
  const ground = glow([0, seal[300]], [0.7, seal[500]], [1, seal[700]]);
  const swirl = (i: number) => {
    const a = t * full + (i / 3) * full;
    const curve = count(7, (j): Point => turn(a + j * 0.28, 18 + i * 14 + Math.sin(a + j) * 4));
    return shape(ribbon(curve, [0.5, 3, 6, 7, 5, 3, 0.5]), paper[50], 'opacity=".16"');
  };
  return circle(0, 0, 64, ground) + count(3, swirl).join('');
}

/** Its surface, seen from a little above. */
export function ripple(t: number): string {
  const height = 6 + Math.sin(t * full) * 1.5;
  const ring = (rx: number, ry: number, color: string, alpha: number) =>
    `<ellipse rx="${rx}" ry="${ry}" fill="${color}" opacity="${alpha}"/>`;
  return ring(64, height, seal[300], 1) + ring(44 + Math.sin(t * full + 1) * 6, height * 0.55, paper[50], 0.28);
}
