/** The egg in which a tracking map ends. Whole and broken it is 300 by 360, with its foot at the middle of the lower edge. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  glow,
  oval,
  polygon,
  pts,
  random,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { once } from '../../../art/effect';
import { count, hill, turn } from '../../../art/marks';
import { gold, ink, jade, paper, seal } from '../../../art/tokens';

const SHELL =
  'M0 -318C72 -318 122 -196 122 -122C122 -48 68 -8 0 -8C-68 -8 -122 -48 -122 -122C-122 -196 -72 -318 0 -318Z';
const BREAK = '-130 -128, -92 -104, -66 -142, -34 -100, -2 -136, 30 -98, 64 -140, 90 -106, 130 -130';
/** The glow of the usual egg, and of the rare one. */
const GLOWS = ['#8FE8FF', '#FFC94A'];

const framed = (body: string): Drawing => ({ width: 300, height: 360, body: at(150, 350, body) });
const curl = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    stroked(
      'M-34 8H20C40 8 40 -18 22 -18C10 -18 10 -4 20 -4M-16 -6C-34 -8 -28 -32 -12 -28C-6 -42 14 -38 14 -26',
      gold[500],
      3.4,
    ),
    size,
  );

function shell(): string {
  const hem = shape('M-130 -84Q-66 -116 0 -88T130 -92V0H-130Z', wash([0, jade[300]], [1, jade[700]]));
  const marks =
    hem +
    stroked('M-130 -84Q-66 -116 0 -88T130 -92', gold[300], 5) +
    stroked('M-130 -58Q-66 -90 0 -62T130 -66', gold[300], 2) +
    curl(-62, -150, 1) +
    curl(64, -178, 0.85) +
    shape('M0 -262Q17 -234 0 -208Q-17 -234 0 -262Z', seal[500]) +
    oval(112, -130, 44, 190, ink[900], 'opacity=".12"') +
    shape(ribbon(pts('-34 -290, -62 -254, -80 -206'), [1, 13, 1]), '#FFFFFF', 'opacity=".8"');
  return shape(SHELL, wash([0, paper[50]], [1, '#D5E4CE'])) + clipped(SHELL, marks) + stroked(SHELL, ink[900], 4);
}

export const egg = () => framed(stroked(SHELL, gold[100], 12) + shell());

export function brokenEgg(): Drawing {
  const foot = polygon(pts(`${BREAK}, 140 10, -140 10`));
  const inside = oval(0, -124, 120, 26, wash([0, gold[300]], [1, gold[700]]), `stroke="${ink[900]}" stroke-width="4"`);
  const edge = clipped(SHELL, stroked(`M${BREAK.replaceAll(', ', 'L')}`, ink[900], 4));
  return framed(inside + clipped(foot, stroked(SHELL, gold[100], 12) + shell()) + edge);
}

/** Light that breaks through its cracks. */
export function eggLight(type: string): Drawing {
  const color = GLOWS[Number(type) - 1] ?? GLOWS[0];
  const cracks = `M${BREAK.replaceAll(', ', 'L')}M-2 -136L-16 -182L12 -214L-4 -262M-66 -142L-78 -186L-56 -214M64 -140L58 -196L76 -222M30 -98L22 -56`;
  return framed(
    oval(0, -166, 150, 184, glow([0.6, color, 0.75], [1, color, 0])) +
      clipped(SHELL, stroked(cracks, color, 13) + stroked(cracks, '#FFFFFF', 5)),
  );
}

/** Reeds bent into a nest. */
export function nest(): Drawing {
  const r = random('nest');
  const straws = count(46, (i) => {
    const [x, y] = [between(r, -130, 130), between(r, -20, 34)];
    const reach = between(r, 50, 84) * (1 - Math.abs(y) / 120);
    const lift = (x / 130) ** 2 * -22;
    const spine = pts(
      `${x - reach} ${y + lift - x * -0.1 - 6}, ${x} ${y + lift + 8}, ${x + reach} ${y + lift - x * 0.1 - 6}`,
    );
    return shape(
      ribbon(spine, [1, 7, 1]),
      [gold[300], gold[500], '#E9D29A'][i % 3],
      `stroke="${gold[700]}" stroke-width="1"`,
    );
  });
  return { width: 440, height: 130, body: at(220, 64, oval(0, 12, 168, 42, '#4A3317') + straws.join('')) };
}

/** Where its pieces start from. */
const SHELL_REACH = 60;

function burst(t: number, color: string): string {
  const r = random('egg burst');
  const open = 1 - (1 - t) ** 3;
  const shards = count(14, (i) => {
    const [x, y] = turn((i / 14) * 6.28 + r() * 0.4, SHELL_REACH + open * between(r, 50, 130));
    const piece = shape(
      'M-12 -8L4 -14L14 2L-2 12Z',
      '#FFE9A8',
      `stroke="${ink[900]}" stroke-width="2" opacity="${(1 - t * t).toFixed(2)}"`,
    );
    return at(x, y + 34 * t * t, piece, between(r, 0.7, 1.3).toFixed(2), t * between(r, -400, 400));
  });
  const light = circle(
    0,
    0,
    30 + 170 * open,
    glow([0, '#FFFFFF', hill(t * 0.85 + 0.15)], [0.5, color, 0.7 * (1 - t)], [1, color, 0]),
  );
  const ring = circle(0, 0, 40 + 170 * open, 'none', `stroke="${color}" stroke-width="${(12 * (1 - t)).toFixed(1)}"`);
  return light + ring + shards.join('');
}

const size = { width: 460, height: 460 };

/** The rare one begins while the egg still shakes, and gathers its light until the shell gives way. */
export const eggEffects = {
  egg_bomb_1: once((t) => burst(t, gold[300]), 12, 1, { ...size, key: 2 }),
  egg_bomb_2: once(
    (t) => {
      if (t > 0.55) return burst((t - 0.55) / 0.45, GLOWS[1]);
      const motes = count(12, (i) =>
        circle(...turn(i * 0.52 + t * 3, 215 * (1 - ((t * 3 + i * 0.37) % 1))), 6, GLOWS[1]),
      );
      return circle(0, 0, 60 + 260 * t, glow([0, GLOWS[1], t], [1, GLOWS[1], 0])) + motes.join('');
    },
    20,
    2,
    { ...size, key: 11 },
  ),
};
