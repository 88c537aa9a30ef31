/** The sky of the resonance with its five balls, their formations, and the platform under its tree. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  glow,
  oval,
  type Point,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
  washAcross,
} from '../../../art/draw';
import { count, hill, turn } from '../../../art/marks';
import { fog, mistBand, mountains } from '../../../art/scene';
import { lamp } from '../../../art/scenery';
import { element, elements, gold, ink, jade, paper } from '../../../art/tokens';
import { diamond } from '../../../art/ui';
import { centred, hoop, orb } from './cultivation';

const ROUND = 2 * Math.PI;
const MIST = '#9DB2D0';
const WARM = '#FFD978';

const elementOf = (type: number) => element[elements[type - 1]];
/** From the top, with the clock. */
const corners = (r: number): Point[] => count(5, (i) => turn((i * ROUND) / 5 - ROUND / 4, r));

function stars(seed: string, height: number): string {
  const r = random(seed);
  const single = count(120, () =>
    circle(
      between(r, 0, 720),
      between(r, 0, height),
      between(r, 0.7, 2.1),
      gold[100],
      `opacity="${between(r, 0.25, 0.9).toFixed(2)}"`,
    ),
  );
  const signs = count(6, (i) => {
    const [x, y] = [i % 2 ? 630 : 20, 130 + (i * height) / 7];
    const points = count(4, (n): Point => [x + between(r, 0, 80), y + n * 26 + between(r, -14, 14)]);
    return (
      stroked(polygon(points).slice(0, -1), gold[300], 1, 'opacity=".4"') +
      points.map((p) => circle(...p, 2.8, gold[100])).join('')
    );
  });
  return single.join('') + signs.join('');
}

export function firmament(seed: string): Drawing {
  const [w, h] = [720, 1580];
  const body =
    rect(0, 0, w, h, wash([0, '#111526'], [0.4, '#222C4E'], [0.7, '#3C4C78'], [1, ink[700]])) +
    oval(360, 500, 460, 420, glow([0, '#6F86C8', 0.4], [1, '#6F86C8', 0])) +
    stars(seed, 1000) +
    mountains(w, 1050, 340, '#1B2340', `${seed} far`, { alpha: 0.55, peaks: 5 }) +
    fog(w, 930, 220, MIST, 0.35) +
    mountains(w, 1240, 300, '#121830', `${seed} near`, { alpha: 0.9, peaks: 3, steep: 1.4 }) +
    mistBand(-30, 790, 230, MIST, 3, 0.35) +
    mistBand(520, 990, 240, MIST, 8, 0.35);
  return { width: w, height: h, body };
}

/** What each ball holds below its character: blades, leaves, waves, flames, hills. */
const MOTIFS = [
  count(7, (i) => at(0, 78, shape('M0 -74L8 -58L5 0L-5 0L-8 -58Z', 'currentColor'), 1, (i - 3) * 23)),
  count(7, (i) => at(0, 76, shape('M0 -10Q-22 -46 0 -76Q22 -46 0 -10Z', 'currentColor'), 1, (i - 3) * 28)),
  count(3, (i) =>
    stroked(`M${-96 + (i % 2) * 16} ${26 + i * 17}q16 -18 32 0t32 0t32 0t32 0t32 0t32 0`, 'currentColor', 8),
  ),
  count(5, (i) =>
    at(
      (i - 2) * 28,
      74,
      shape('M0 0Q-30 -22 -8 -50Q-6 -36 2 -34Q-2 -58 12 -74Q10 -50 20 -32Q24 -8 0 0Z', 'currentColor'),
    ),
  ),
  [shape(polygon(pts('-80 74, -46 14, -26 40, 2 0, 30 44, 50 20, 80 74')), 'currentColor')],
];

export function elementBall(type: number): Drawing | null {
  const colors = elementOf(type);
  if (!colors) return null;
  const motif = clipped(
    'M-68 0a68 68 0 1 0 136 0a68 68 0 1 0 -136 0Z',
    `<g color="${colors.color}" opacity=".6">${MOTIFS[type - 1].join('')}</g>`,
  );
  const glyph = text(0, -4, colors.name, { size: 66, align: 'middle', color: paper[200], rim: colors.deep });
  const pins = count(4, (i) => circle(...turn(((i + 0.5) * ROUND) / 4, 77), 4, gold[300]));
  const aura = circle(0, 0, 91, glow([0.7, colors.color, 0.6], [1, colors.color, 0]));
  return centred(182, aura + hoop(77, gold[500], 1.6) + pins.join('') + orb(69, colors, motif + glyph));
}

/** The ball's character, alight. */
export function elementGlyph(type: number): Drawing | null {
  const colors = elementOf(type);
  if (!colors) return null;
  const shine = circle(0, -4, 62, glow([0, WARM, 0.7], [1, WARM, 0]));
  return centred(
    182,
    shine + text(0, -4, colors.name, { size: 66, align: 'middle', color: '#FFFDF0', rim: colors.deep }),
  );
}

export const lightCircle = (): Drawing => centred(182, hoop(80, WARM, 12, 0.3) + hoop(80, '#FFFDF0', 3));

/** The balls stand 250 from its middle. */
export function orbit(): Drawing {
  const ticks = count(60, (i) =>
    at(0, 0, stroked(`M0 -256V${i % 5 ? -262 : -270}`, gold[300], 1.4, 'opacity=".7"'), 1, i * 6),
  );
  const points = corners(250);
  const star = polygon([0, 2, 4, 1, 3].map((i) => points[i]));
  return centred(
    560,
    hoop(250, gold[500], 3) +
      hoop(238, gold[300], 1, 0.5) +
      ticks.join('') +
      stroked(star, gold[300], 1.4, 'opacity=".4"'),
  );
}

/** The moon in the ring's middle, on which the level is written. */
export function core(): Drawing {
  const spine = count(24, (i) => turn(i * 0.235, 116));
  const halo = shape(
    ribbon(
      spine,
      count(24, (i) => 1 + 8 * hill(i / 23)),
    ),
    gold[100],
    'opacity=".75"',
  );
  return centred(
    320,
    circle(0, 0, 160, glow([0.5, gold[100], 0.4], [1, gold[100], 0])) +
      halo +
      circle(0, 0, 102, glow([0, paper[50]], [0.8, gold[100]], [1, gold[300]])),
  );
}

/** Its corners stand 205 from its middle. */
export function pentagon(type: number): Drawing | null {
  const colors = elementOf(type);
  if (!colors) return null;
  const points = corners(205);
  const star = polygon([0, 2, 4, 1, 3].map((i) => points[i]));
  const ground =
    shape(polygon(points), colors.deep, `opacity=".6"`) +
    stroked(polygon(points), gold[300], 3) +
    stroked(polygon(corners(192)), colors.color, 1.4);
  const aura = circle(0, 0, 280, glow([0.3, colors.color, 0.5], [1, colors.color, 0]));
  return centred(
    560,
    aura +
      hoop(205, gold[500], 1.6) +
      hoop(222, colors.color, 1, 0.6) +
      ground +
      stroked(star, colors.color, 2.4) +
      at(-82, -82, elementBall(type)!.body, 0.9),
  );
}

/** A corner of the pentagon. */
export const seat = (): Drawing =>
  centred(
    150,
    circle(0, 0, 72, glow([0, ink[700]], [1, ink[900]])) + hoop(72, gold[500], 3) + hoop(65, gold[300], 1, 0.6),
  );

/** Turns around the corner that is chosen. */
export function chosen(): Drawing {
  const stroke = (arm: number) =>
    ribbon(
      count(12, (i) => turn((arm * ROUND) / 3 + i * 0.16, 82)),
      count(12, (i) => 1 + 9 * hill(i / 11)),
    );
  return centred(
    200,
    hoop(78, WARM, 22, 0.25) + hoop(72, '#FFFDF0', 3.4) + count(3, (arm) => shape(stroke(arm), WARM)).join(''),
  );
}

export function hourglass(): Drawing {
  const glass = shape(
    'M-13 -19H13Q13 -6 3 0Q13 6 13 19H-13Q-13 6 -3 0Q-13 -6 -13 -19Z',
    paper[50],
    `stroke="${ink[700]}" stroke-width="2"`,
  );
  const sand = shape('M-8 -9H8L0 -1ZM-11 18L0 8L11 18Z', gold[500]);
  return centred(52, glass + sand + stroked('M-17 -20H17M-17 20H17', gold[700], 5));
}

/** An old tree in golden leaf. Its foot is its own point. */
function tree(): string {
  const r = random('resonance tree');
  const limb = (spine: string, width: number) => {
    const points = pts(spine);
    return shape(
      ribbon(
        points,
        points.map((_, i) => width * (1 - i / points.length) ** 1.3 + 3),
      ),
      '#2A2028',
    );
  };
  const side =
    limb('10 -150, 70 -270, 170 -330, 290 -350', 44) +
    limb('10 -240, 60 -380, 150 -470, 210 -540', 34) +
    limb('20 -40, 70 -6, 150 10', 44);
  const crown = (n: number, color: string, lift: number) =>
    count(n, () => {
      const [x, y] = turn(between(r, Math.PI, ROUND), Math.sqrt(between(r, 0.1, 1)));
      const [cx, cy] = [x * 340, -350 - lift + y * 290];
      const leaves = count(9, () =>
        at(
          cx + between(r, -52, 52),
          cy + between(r, -22, 22),
          shape('M-11 0Q0 -9 11 0Q0 9 -11 0Z', color),
          1,
          between(r, 0, 180),
        ),
      );
      return oval(cx, cy, 54, 19, color, 'opacity=".4"') + leaves.join('');
    }).join('');
  return (
    crown(44, jade[700], -20) +
    limb('0 10, -14 -130, 12 -280, -8 -430, 6 -580', 104) +
    side +
    at(0, -14, side, '-1 1') +
    crown(34, jade[500], 0) +
    crown(24, gold[500], 14) +
    crown(12, gold[100], 26)
  );
}

/** The middle of the platform lies at (360, 1100). */
export function platform(): Drawing {
  const [w, h] = [720, 1900];
  const tier = (y: number, half: number, top: string) =>
    oval(0, y + 22, half, half * 0.31, ink[900]) +
    oval(0, y, half, half * 0.31, top, `stroke="${gold[500]}" stroke-width="2.4"`);
  const inlay = (half: number) =>
    oval(0, 0, half, half * 0.31, 'none', `stroke="${gold[300]}" stroke-width="1.6" opacity=".7"`);
  const spokes = count(20, (i) => {
    const [x, y] = turn((i * ROUND) / 20, 1);
    return stroked(`M${x * 250} ${y * 77.5}L${x * 292} ${y * 90.5}`, gold[300], 1.4, 'opacity=".6"');
  });
  const stage =
    tier(26, 366, ink[700]) +
    tier(0, 318, wash([0, '#3A4666'], [1, '#66769C'])) +
    inlay(292) +
    inlay(250) +
    inlay(110) +
    spokes.join('') +
    oval(0, 0, 240, 74, glow([0, WARM, 0.6], [1, WARM, 0]));
  const body =
    rect(0, 0, w, h, wash([0, '#111526'], [0.35, '#222C4E'], [0.55, '#4A5C8A'], [0.7, ink[700]])) +
    stars('platform', 900) +
    mountains(w, 1060, 330, '#1B2340', 'platform far', { alpha: 0.6, peaks: 5 }) +
    fog(w, 950, 240, MIST, 0.5) +
    at(360, 1016, tree(), 0.92) +
    at(360, 1100, stage) +
    lamp(40, 1070, 1.1, true) +
    at(680, 1070, lamp(0, 0, 1.1, true), '-1 1') +
    mistBand(-40, 1200, 240, MIST, 2, 0.5) +
    mistBand(540, 1214, 240, MIST, 6, 0.5);
  return { width: w, height: h, body };
}

/** A column of jade that floats over the platform in a shaft of light. */
export function column(): Drawing {
  const shaft = oval(0, 40, 60, 170, glow([0, WARM, 0.55], [1, WARM, 0]));
  const stone = shape(
    polygon(pts('0 -110, 30 -80, 26 70, 0 112, -26 70, -30 -80')),
    washAcross([0, '#CFE8DC'], [0.5, jade[300]], [0.5, jade[500]], [1, jade[700]]),
    `stroke="${gold[300]}" stroke-width="2.4"`,
  );
  const pins = count(3, (i) => shape(diamond(0, -62 + i * 30, 8), gold[100]));
  return { width: 130, height: 350, body: at(65, 136, shaft + stone + pins.join('')) };
}

export function pearl(): Drawing {
  const swirl = count(3, (i) => at(0, 0, stroked('M0 0Q20 -6 14 -26', '#FFFDF0', 4), 1, i * 120));
  return centred(
    76,
    circle(0, 0, 34, glow([0, '#FFFDF0'], [0.6, WARM], [1, gold[500]])) + swirl.join('') + hoop(34, gold[100], 2),
  );
}

export const light = (): Drawing =>
  centred(260, circle(0, 0, 130, glow([0, '#FFFDF0', 0.9], [0.35, WARM, 0.5], [1, WARM, 0])));

/** The platform, small, for its tab. */
export const platformIcon = (): Drawing =>
  centred(
    88,
    oval(0, 26, 38, 13, '#66769C', `stroke="${gold[300]}" stroke-width="2.4"`) +
      at(-19.5, -36, column().body, 0.3) +
      at(-13.3, -44, pearl().body, 0.35),
  );
