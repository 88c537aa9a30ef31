/** The three pets of the race. They run from the viewer; before it they look back at him. */
import { at, blob, circle, edge, oval, pts, ribbon, shape, stroked, wash } from '../../../art/draw';
import { machinery } from '../../../art/machinery';
import { ink, seal } from '../../../art/tokens';

interface Coat {
  light: string;
  plain: string;
  dark: string;
  sash: string;
}

const coats: Record<string, Coat> = {
  hare: { light: '#FFFFFF', plain: '#F3EEE2', dark: '#C6BCA8', sash: '#4FA7C9' },
  fox: { light: '#FFB066', plain: '#EC7A34', dark: '#A9431B', sash: '#F4D06A' },
  tortoise: { light: '#B9CE8A', plain: '#8CA95E', dark: '#4F6B3A', sash: seal[500] },
};

const furOf = ({ light, plain, dark }: Coat) => wash([0, light], [0.6, plain], [1, dark]);

const eyes = (y = 0, apart = 13) =>
  [-apart, apart].map((x) => oval(x, y, 4.6, 6, ink[900]) + circle(x - 1.6, y - 2.4, 1.7, '#FFFFFF')).join('');

const ear = (side: number, spine: string, widths: number[], fill: string, inner: string) =>
  at(
    0,
    0,
    shape(ribbon(pts(spine), widths), fill, edge(2.4)) +
      (inner &&
        shape(
          ribbon(
            pts(spine),
            widths.map((width) => width * 0.45),
          ),
          inner,
        )),
    `${side} 1`,
  );
const ears = (spine: string, widths: number[], fill: string, inner = '') =>
  [-1, 1].map((side) => ear(side, spine, widths, fill, inner)).join('');

/** Heads with their middle at 0, 0 and about 60 wide. Without a face they are seen from behind. */
const heads: Record<string, (hasFace: boolean) => string> = {
  hare: (hasFace) =>
    ears('12 -18, 17 -44, 22 -70', [13, 17, 5], coats.hare.plain, hasFace ? '#F2B8B0' : '') +
    shape(blob(pts('-29 2, -22 -22, 0 -29, 22 -22, 29 2, 18 22, 0 27, -18 22')), furOf(coats.hare), edge(2.4)) +
    (hasFace
      ? eyes(-1) +
        shape('M-4 8H4L0 12Z', '#E08A84', edge(1.4)) +
        stroked('M0 12V15M0 15Q-5 20 -9 16M0 15Q5 20 9 16', ink[700], 2) +
        oval(-19, 9, 5, 3, '#F5C2B6') +
        oval(19, 9, 5, 3, '#F5C2B6')
      : stroked('M-6 -22L-4 -13M0 -24V-12M6 -22L4 -13', coats.hare.dark, 2.4)),
  fox: (hasFace) =>
    ears('15 -14, 22 -32, 27 -50', [24, 17, 2], coats.fox.plain, hasFace ? '#5A2A1C' : '') +
    shape(blob(pts('-33 4, -22 -22, 0 -27, 22 -22, 33 4, 14 20, 0 28, -14 20')), furOf(coats.fox), edge(2.4)) +
    (hasFace
      ? shape('M-31 5Q-14 2 -7 8L0 26L7 8Q14 2 31 5Q16 24 0 29Q-16 24 -31 5Z', '#FFF4E2') +
        eyes(-3, 12) +
        oval(0, 22, 5, 4, ink[900])
      : stroked('M-6 -21L-4 -12M0 -23V-10M6 -21L4 -12', coats.fox.dark, 2.4)),
  tortoise: (hasFace) =>
    shape(blob(pts('-25 6, -23 -16, 0 -27, 23 -16, 25 6, 12 23, -12 23')), furOf(coats.tortoise), edge(2.4)) +
    (hasFace
      ? eyes(-5, 12) +
        stroked('M-13 9Q0 18 13 9', ink[900], 2.6) +
        stroked('M-20 -15L-8 -13M20 -15L8 -13', coats.tortoise.dark, 3.4)
      : [-9, 0, 9].map((x) => oval(x, -15 + Math.abs(x) * 0.3, 3, 4, coats.tortoise.dark)).join('')),
};

export const petHead = (pet: string): string => heads[pet](true);

const paw = (x: number, lift: number, { plain, dark }: Coat, size = 1) =>
  at(x, -8 - lift, oval(0, 0, 13, 10, plain, edge(2.4)) + (lift > 4 ? oval(0, 1, 6, 4, dark) : ''), size);

/** Hind legs that push off by turns, the body over them, and the head far in front. */
function runner(name: string, back: (stride: number) => string, high: number) {
  const coat = coats[name];
  return (open: number, beat: number): string => {
    const isRunning = open > 0 && Math.abs(open - (beat * 12) / 11) < 0.01;
    const isLooking = open > 0 && !isRunning;
    const stride = isRunning ? Math.sin(beat * 2 * Math.PI) : 0;
    const breath = isRunning ? 0 : Math.sin(beat * 2 * Math.PI) * 0.02;
    const leap = Math.abs(stride) * 13;
    const head = at(isLooking ? 4 : stride * 2, -high, heads[name](isLooking || !isRunning), 1, isLooking ? 6 : 0);
    return (
      oval(0, -2, 40 - leap, 9, ink[900], 'opacity=".24"') +
      paw(-23, Math.max(0, stride) * 20, coat) +
      paw(23, Math.max(0, -stride) * 20, coat) +
      at(0, -leap, (isRunning ? head : '') + back(stride) + (isRunning ? '' : head), `1 ${1 + breath}`)
    );
  };
}

const sash = (y: number, half: number, color: string) =>
  stroked(`M${-half} ${y}Q0 ${y + 11} ${half} ${y}`, ink[900], 12) +
  stroked(`M${-half} ${y}Q0 ${y + 11} ${half} ${y}`, color, 8);

const hare = runner(
  'hare',
  (stride) =>
    shape(blob(pts('-35 -24, -30 -56, 0 -72, 30 -56, 35 -24, 16 -9, -16 -9')), furOf(coats.hare), edge(2.4)) +
    sash(-56, 27, coats.hare.sash) +
    circle(stride * 5, -26, 13, '#FFFFFF', edge(2.4)),
  88,
);

const fox = runner(
  'fox',
  (stride) =>
    shape(blob(pts('-30 -22, -27 -56, 0 -72, 27 -56, 30 -22, 14 -9, -14 -9')), furOf(coats.fox), edge(2.4)) +
    sash(-56, 24, coats.fox.sash) +
    shape(
      ribbon(pts(`0 -30, ${8 + stride * 12} -14, ${30 + stride * 18} -18, ${44 + stride * 16} -44`), [12, 26, 31, 3]),
      coats.fox.plain,
      edge(2.4),
    ) +
    shape(
      ribbon(pts(`${33 + stride * 18} -22, ${39 + stride * 17} -32, ${44 + stride * 16} -44`), [25, 18, 2]),
      '#FFF4E2',
    ),
  86,
);

const tortoise = runner(
  'tortoise',
  () =>
    shape(
      blob(pts('-45 -26, -38 -60, 0 -82, 38 -60, 45 -26, 22 -8, -22 -8')),
      wash([0, '#C9B27A'], [0.6, '#8B6B42'], [1, '#54402C']),
      edge(2.8),
    ) +
    shape('M-15 -58H15L24 -40L15 -22H-15L-24 -40Z', '#B8955A', edge(2)) +
    stroked('M-15 -58L-22 -70M15 -58L22 -70M24 -40H44M-24 -40H-44M-15 -22L-20 -9M15 -22L20 -9', ink[900], 2.2) +
    stroked('M-8 -49H8L13 -40', '#E3C88E', 3) +
    sash(-71, 24, coats.tortoise.sash),
  92,
);

const racers = machinery('thing_racing_', 611401, {
  hare: { draw: hare, high: 150, reach: 62, lively: true },
  fox: { draw: fox, high: 132, reach: 62, lively: true },
  tortoise: { draw: tortoise, high: 120, reach: 62, lively: true },
});

/** By the ids of the race's pets. */
export const pets = ['hare', 'fox', 'tortoise'];
export const { roleRows, assetsRows, FIGURE: RACER } = racers;
export const racerFrames = racers.frames;
