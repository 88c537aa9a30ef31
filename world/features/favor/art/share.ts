/** Sharing the game: its painting, and the boxes that open for it. */
import { at, circle, type Drawing, edge, glow, pts, shape, stroked, wash } from '../../../art/draw';
import { object } from '../../../art/object';
import { landscape, mistBand, moods } from '../../../art/scene';
import { ledge, plum, shadow } from '../../../art/scenery';
import { gold, ink, jade, lacquer, seal } from '../../../art/tokens';

const EDGE = edge(3);

/** Two friends on a hill, and letters that fly to others. The right stays free for a box. */
export function friendsPainting(): Drawing {
  const mood = moods.dawn;
  const letters = pts('250 200, 380 120, 520 210, 640 130, 300 330, 660 300');
  const body =
    landscape(720, 900, mood, 'share', 0.64, { x: 500, y: 470, r: 150 }) +
    letters.map(([x, y], i) => object(i % 2 ? 'feather' : 'letter', x, y, 0.5 + y / 700)).join('') +
    ledge(500, 622, 480, mood, 'share') +
    plum(706, 640, 1.3, 'share') +
    mistBand(300, 650, 440, mood.mist, 'share', 0.55);
  return { width: 720, height: 680, body };
}

interface Wood {
  side: [string, string];
  trim: string;
  gem: string;
}
const DAILY: Wood = { side: [lacquer[500], lacquer[900]], trim: gold[300], gem: jade[300] };
const WEEKLY: Wood = { side: [seal[500], seal[700]], trim: gold[100], gem: '#F6E3AF' };

/** Closed, or with its lid up and light in it. */
function box({ side, trim, gem }: Wood, open: boolean): Drawing {
  const band = `stroke="${ink[900]}" stroke-width="2"`;
  const front =
    shape('M-104 10H104L94 104H-94Z', wash([0, side[0]], [1, side[1]]), EDGE) +
    [-84, 60].map((x) => shape(`M${x} 10h24l-2 94h-20Z`, trim, band)).join('') +
    stroked('M-104 12H104', trim, 7) +
    shape('M-22 4H22V44Q0 62 -22 44Z', trim, EDGE) +
    circle(0, 26, 11, gem, band);
  const lid = open
    ? shape('M-104 10L-118 -74Q0 -116 118 -74L104 10Z', wash([0, side[1]], [1, side[0]]), EDGE) +
      shape('M-92 8Q0 -34 92 8Z', wash([0, '#FFFDF0'], [1, '#FFD978']), band) +
      circle(0, -30, 104, glow([0, '#FFF3C4', 0.85], [1, '#FFD978', 0])) +
      object('jade', -44, -30, 0.9) +
      object('ingot', 40, -22, 1) +
      object('coin', 0, -52, 0.8)
    : shape('M-106 10Q-112 -72 0 -78Q112 -72 106 10Z', wash([0, side[0]], [1, side[1]]), EDGE) +
      [-84, 60]
        .map((x) => shape(`M${x} 9Q${x * 0.94} -50 ${x * 0.72 + 6} -66h20Q${x + 22} -44 ${x + 24} 9Z`, trim, band))
        .join('') +
      stroked('M-62 -52Q0 -72 62 -52', trim, 4);
  const size = 300;
  return { width: size, height: size, body: at(size / 2, 160, shadow(0, 104, 250) + lid + front, 1.16) };
}

export const shareBox = (open: boolean) => box(DAILY, open);
export const weekBox = (open: boolean) => box(WEEKLY, open);
