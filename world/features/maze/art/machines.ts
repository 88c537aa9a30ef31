/** What the hero works, opens and asks for help in the levels. Each is drawn by how far it has gone. */
import { at, circle, edge, faded, glow, oval, rect, shape, stroked, text, wash } from '../../../art/draw';
import type { Machine } from '../../../art/machinery';
import { alpha, d, rock, times, wood } from '../../../art/places/land';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';

const wave = (beat: number) => Math.sin(beat * 2 * Math.PI);
const stone = () => wash([0, rock.light], [1, rock.plain]);
const foot = (reach: number) => oval(0, 4, reach, reach * 0.24, ink[900], alpha(0.25));

/** A staff in a block of stone; the eye below tells which way it was pulled. */
const lever = (open: number) =>
  foot(58) +
  at(
    0,
    -44,
    rect(-6, -92, 12, 96, wood.plain, 5, edge()) +
      rect(-6, -62, 12, 8, gold[300]) +
      circle(0, -96, 16, open < 1 ? seal[500] : jade[500], edge()) +
      circle(-5, -101, 4, paper[50]),
    1,
    -38 + open * 76,
  ) +
  shape('M-50 4L-40 -40H40L50 4Z', stone(), edge()) +
  rect(-30, -46, 60, 12, rock.dark, 4, edge()) +
  oval(0, -16, 18, 11, ink[900]) +
  circle(0, -16, 7, open < 1 ? seal[300] : jade[300]);

/** It lies over the whole gap between two rooms. */
const bridge = () =>
  shape('M-128 62H128V78Q0 92 -128 78Z', wood.dark, edge()) +
  times(13, (i) => rect(i * 20 - 130, -56, 20, 120, i % 2 ? wood.light : '#C29A66', 3, edge(1.6))).join('') +
  [-52, 60]
    .map(
      (y) =>
        stroked(d`M-120 ${y - 34}Q0 ${y - 8} 120 ${y - 34}`, ink[700], 5) +
        [-120, 120]
          .map((x) => rect(x - 7, y - 62, 14, 66, lacquer[500], 3, edge()) + circle(x, y - 64, 8, gold[300], edge(1.6)))
          .join(''),
    )
    .join('');

/** Fallen stones, held together by thorns. */
const rubble = (_: number, beat: number) => {
  const boulder = (x: number, y: number, r: number, turn: number) =>
    at(
      x,
      y,
      shape('M-40 8L-34 -24L-8 -38L26 -32L42 -4L32 20L-22 22Z', stone(), edge()) +
        stroked('M-10 -36L-4 -12L14 2M-34 -22L-4 -12', rock.dark, 2.4),
      r,
      turn,
    );
  return (
    foot(104) +
    boulder(-66, -16, 1, 8) +
    boulder(64, -18, 1.05, 150) +
    boulder(-6, -22, 1.25, -6) +
    boulder(-38, -66, 0.9, 60) +
    boulder(40, -68, 0.95, 20) +
    boulder(2, -104, 0.8, 100) +
    stroked('M-104 2Q-70 -80 -8 -62Q54 -44 70 -112M104 4Q60 -40 8 -92Q-30 -124 -64 -96', '#4C3B52', 9) +
    stroked('M-104 2Q-70 -80 -8 -62Q54 -44 70 -112M104 4Q60 -40 8 -92Q-30 -124 -64 -96', '#7A5C80', 4) +
    [
      [-72, -58],
      [28, -62],
      [66, -100],
      [-50, -106],
      [62, -32],
    ]
      .map(([x, y], i) => circle(x, y, 6 + wave(beat + i / 5) * 1.4, seal[300], edge(1.4)))
      .join('')
  );
};

/** A slab with a carved picture, some pieces of which are askew. */
const gate = (open: number, beat: number) => {
  const leaf = rect(-72, -178, 144, 180, wash([0, '#AEB6B6'], [1, '#6F7C84']), 3, edge());
  const tiles = times(9, (i) => {
    const [column, row] = [i % 3, Math.floor(i / 3)];
    const turn = open ? 0 : [0, 90, 0, 0, -90, 0, 180, 0, 0][i];
    const glowing = turn ? 0.35 + wave(beat) * 0.15 : 0;
    return at(
      column * 38 - 38,
      row * 38 - 128,
      rect(-17, -17, 34, 34, '#8F999D', 3, edge(1.6)) +
        stroked(['M-15 8Q0 -14 15 8', 'M-15 0H15M0 -15V15', 'M-15 -8Q0 14 15 -8'][row], jade[700], 5) +
        (glowing ? rect(-17, -17, 34, 34, '#FFD978', 3, alpha(glowing)) : ''),
      1,
      turn,
    );
  }).join('');
  const post = (x: number) =>
    rect(x - 16, -200, 32, 206, stone(), 4, edge()) + rect(x - 22, -8, 44, 18, rock.plain, 4, edge());
  return (
    foot(112) +
    leaf +
    tiles +
    post(-86) +
    post(86) +
    rect(-112, -222, 224, 28, lacquer[500], 5, edge()) +
    text(0, -208, '石門', { size: 22, color: gold[100], align: 'middle' })
  );
};

const spring = (dry: number, beat: number) =>
  foot(98) +
  oval(0, -12, 92, 42, rock.plain, edge()) +
  oval(0, -22, 92, 42, stone(), edge()) +
  oval(0, -24, 74, 32, dry ? rock.dark : '#2F7C92', edge(1.6)) +
  (dry
    ? stroked('M-34 -28l22 8l-8 14M18 -36l8 14l24 4', ink[900], 2.4, alpha(0.6))
    : oval(0, -26, 66, 27, glow([0, '#D8F8F0'], [0.6, '#7CCFD0'], [1, '#3F95A8'])) +
      times(3, (i) => {
        const reach = (beat + i / 3) % 1;
        return faded(
          1 - reach,
          oval(0, -26, 18 + reach * 46, 7 + reach * 19, 'none', `stroke="${paper[50]}" stroke-width="3"`),
        );
      }).join('') +
      times(7, (i) => {
        const rise = (beat + i / 7) % 1;
        return faded(1 - rise, circle(Math.cos(i * 2.4) * 40, -30 - rise * 96, 7 - rise * 4, '#DFFBF0', edge(1)));
      }).join('')) +
  at(
    0,
    -46,
    shape('M-20 -6Q-26 -50 0 -62Q26 -50 20 -6Z', stone(), edge()) +
      circle(0, -34, 9, dry ? ink[700] : jade[300], edge(1.4)),
    0.9,
  );

const altar = (done: number, beat: number) => {
  const flame = (x: number, i: number) =>
    done
      ? stroked(d`M${x} -122q6 -10 0 -20`, paper[50], 3, alpha(0.4))
      : circle(x, -134, 26, glow([0, '#FFE9A0', 0.9], [1, '#FFB84A', 0])) +
        shape(
          d`M${x - 9} -122Q${x - 11} -138 ${x + wave(beat + i / 3) * 4} -156Q${x + 11} -138 ${x + 9} -122Z`,
          '#FFC25E',
          edge(1.4),
        );
  return (
    foot(104) +
    shape('M-100 4L-84 -26H84L100 4Z', rock.plain, edge()) +
    shape('M-70 -26L-60 -84H60L70 -26Z', stone(), edge()) +
    rect(-86, -100, 172, 20, '#B9C0BF', 4, edge()) +
    shape('M-30 -80H30V-34L0 -20L-30 -34Z', lacquer[500], edge()) +
    text(0, -56, '福', { size: 34, color: done ? gold[500] : gold[100], align: 'middle' }) +
    [-56, 0, 56]
      .map((x, i) => rect(x - 13, -122, 26, 24, [seal[500], gold[500], jade[500]][i], 4, edge(1.8)) + flame(x, i))
      .join('')
  );
};

/** The trader's own: an awning, a lamp, and whatever he has found down here. */
const cart = () =>
  foot(100) +
  [-64, 64].map((x) => circle(x, -16, 24, wood.plain, edge()) + circle(x, -16, 8, gold[300], edge(1.6))).join('') +
  rect(-92, -74, 184, 48, wood.light, 4, edge()) +
  stroked('M-92 -58H92M-92 -42H92', wood.dark, 2) +
  [-82, 82].map((x) => rect(x - 5, -190, 10, 120, wood.dark, 2, edge(1.8))).join('') +
  shape('M-64 -74V-104H-28V-74ZM-14 -74Q-20 -112 6 -112Q30 -112 24 -74Z', '#8A6A9E', edge(1.8)) +
  [44, 62].map((x) => shape(d`M${x - 9} -74V-98L${x} -108L${x + 9} -98V-74Z`, jade[500], edge(1.6))).join('') +
  shape('M-108 -168L-86 -206H86L108 -168Z', seal[500], edge()) +
  times(5, (i) => shape(d`M${i * 43 - 108} -168a21.5 18 0 0 0 43 0Z`, i % 2 ? paper[100] : seal[300], edge(1.6))).join(
    '',
  ) +
  at(
    98,
    -138,
    circle(0, 0, 30, glow([0, '#FFD98A', 0.8], [1, '#FFD98A', 0])) +
      shape('M-11 -14H11L14 6Q0 16 -14 6Z', '#FFC25E', edge(1.6)),
  );

/** A box that was waiting for somebody. It snaps as it runs. */
const mimic = (open: number, beat: number) => {
  const [jaw, bob] = [14 + open * 26, wave(beat) * 2];
  const teeth = (y: number, way: number) =>
    times(6, (i) => shape(d`M${i * 16 - 46} ${y}l7 ${13 * way}l7 ${-13 * way}Z`, paper[50], edge(1.2))).join('');
  return (
    foot(64) +
    [-34, 34]
      .map((x, i) =>
        shape(
          d`M${x - 12} -16L${x + (i ? 8 : -8) + bob * 3} 4h${i ? 16 : -16}`,
          ink[900],
          'stroke="#1A1D26" stroke-width="7"',
        ),
      )
      .join('') +
    at(
      0,
      bob,
      rect(-50, -48 - jaw, 100, jaw + 6, lacquer[900], 0, edge()) +
        shape(d`M-20 -44Q0 ${-30 - jaw} 26 -46L40 -28Q20 -22 6 -32Z`, seal[500], edge(1.6)) +
        rect(-54, -50, 108, 42, wash([0, '#8A3C28'], [1, lacquer[500]]), 5, edge()) +
        [-38, 26].map((x) => rect(x, -50, 12, 42, gold[300], 0, edge(1.4))).join('') +
        teeth(-50, -1) +
        at(
          0,
          -50 - jaw,
          shape('M-54 0V-14Q-54 -38 -32 -38H32Q54 -38 54 -14V0Z', wash([0, '#9A4630'], [1, '#74301F']), edge()) +
            [-38, 26].map((x) => rect(x, -36, 12, 36, gold[300], 0, edge(1.4))).join('') +
            [-20, 20].map((x) => circle(x, -18, 10, '#FFD65A', edge(1.8)) + oval(x, -18, 3, 8, ink[900])).join('') +
            teeth(0, 1),
          1,
          -4 - open * 6,
        ),
    )
  );
};

export const machines = {
  lever: { draw: lever, high: 130 },
  bridge: { draw: bridge, high: 60, wide: 150 },
  rubble: { draw: rubble, high: 140, reach: 90, lively: true },
  gate: { draw: gate, high: 222, reach: 90, lively: true },
  spring: { draw: spring, high: 108, reach: 80, lively: true },
  altar: { draw: altar, high: 160, reach: 86, lively: true },
  cart: {
    draw: cart,
    high: 206,
    reach: 90,
    block: [
      { x: -90, y: -10 },
      { x: 90, y: -10 },
    ],
  },
  mimic: { draw: mimic, high: 104, lively: true },
} satisfies Record<string, Machine>;
