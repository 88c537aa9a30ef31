/** The mountain on which swords are matched: by day for the challenges and the last rounds, by night for the groups. */
import {
  at,
  blob,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  polygon,
  pts,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { rock, times } from '../../../art/places/land';
import { disc, fog, mistBand, moods, mountains } from '../../../art/scene';
import { lamp, pine, plum, stone } from '../../../art/scenery';
import { gold, ink, lacquer, paper, quality, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { blade, flag, yard } from '../../trial/art/props';

const [WIDTH, HEIGHT] = [720, 1580];
const MIDDLE = WIDTH / 2;

/** A rock that a great sword has cleft. */
const cleft = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    blade(0, 14, 2.5, turn) +
      shape(blob(pts('-120 40, -96 -14, -44 -34, -8 -12, 12 -16, 52 -40, 104 -10, 126 40')), rock.plain, edge(2)) +
      stroked('M-70 20q16 -22 34 -22M30 16q18 -26 40 -22M-10 -8l-4 34', rock.dark, 2) +
      shape(blob(pts('-104 40, -80 24, -30 30, 20 22, 90 28, 116 40')), '#6F9463', edge(1.6)),
    size,
  );

export function battleGround(): Drawing {
  const mood = moods.dawn;
  const floor = 1130;
  const body =
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#B9C9C2'], [0.3, '#F3DFC0'], [1, '#E9DCC0'])) +
    disc(MIDDLE, 470, 176, mood, 'swords') +
    mountains(WIDTH, 700, 330, mood.hill, 'sword1', { alpha: 0.28, peaks: 4, steep: 0.9 }) +
    fog(WIDTH, 560, 240, mood.mist) +
    mountains(WIDTH, 880, 300, mood.hill, 'sword2', { alpha: 0.5, peaks: 5, steep: 1.3 }) +
    fog(WIDTH, 740, 220, mood.mist, 0.95) +
    cleft(MIDDLE, 800, 1.05) +
    cleft(104, 880, 0.52, -8) +
    cleft(620, 872, 0.58, 9) +
    mistBand(-40, 806, 300, mood.mist, 'sword1') +
    mistBand(470, 820, 320, mood.mist, 'sword2') +
    pine(44, floor - 20, 1.7, mood, 'sword') +
    plum(684, floor - 20, 1.6, 'sword') +
    flag(150, floor + 6, 1.5, '品劍') +
    flag(530, floor + 6, 1.5, '論道', '#3F6383') +
    yard(WIDTH, floor, HEIGHT, '#DCCBA6') +
    oval(MIDDLE, floor + 130, 330, 74, seal[700], `stroke="${gold[300]}" stroke-width="3"`) +
    oval(MIDDLE, floor + 130, 296, 60, 'none', `stroke="${gold[500]}" stroke-width="1.6"`);
  return { width: WIDTH, height: HEIGHT, body };
}

export function groupGround(): Drawing {
  const mood = moods.night;
  const stars = times(46, (i) =>
    circle((i * 157) % WIDTH, 40 + ((i * 89) % 520), i % 5 ? 1.3 : 2.4, gold[100], `opacity="${i % 3 ? 0.5 : 0.9}"`),
  ).join('');
  const pool = 1240;
  const body =
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#0E1522'], [0.45, '#24384A'], [1, '#141E2A'])) +
    stars +
    disc(MIDDLE, 380, 150, mood, 'pool') +
    mountains(WIDTH, 760, 380, '#0B121C', 'pool1', { alpha: 0.5, peaks: 5, steep: 0.9 }) +
    fog(WIDTH, 600, 260, '#6C8490', 0.45) +
    mountains(WIDTH, 1010, 330, '#0B121C', 'pool2', { alpha: 0.75, peaks: 4, steep: 1.3 }) +
    fog(WIDTH, 860, 280, '#6C8490', 0.4) +
    shape(`M0 ${pool}Q${MIDDLE} ${pool - 60} ${WIDTH} ${pool}V${HEIGHT}H0Z`, wash([0, '#35566A'], [1, '#0E1521'])) +
    circle(MIDDLE, pool + 60, 260, glow([0, '#C4E2F7', 0.45], [1, '#C4E2F7', 0])) +
    times(20, (i) =>
      stroked(`M${(i * 131) % 680} ${pool + 24 + ((i * 53) % 300)}q14 -6 28 0t28 0`, '#9DB9C6', 2, 'opacity=".45"'),
    ).join('') +
    [
      [58, 1250, 0.7, -12],
      [142, 1276, 0.5, 8],
      [664, 1252, 0.74, 11],
      [572, 1282, 0.5, -6],
    ]
      .map(([x, y, size, turn]) => blade(x, y, size, turn) + oval(x, y, 30 * size, 8 * size, '#0E1521', 'opacity=".7"'))
      .join('') +
    stone(92, 1300, 0.6, 'pool') +
    stone(634, 1310, 0.6, 'pool2') +
    lamp(24, 1300, 1, true) +
    lamp(698, 1300, 1, true) +
    mistBand(-60, 1180, 320, '#6C8490', 'pool1', 0.5) +
    mistBand(460, 1160, 320, '#6C8490', 'pool2', 0.5);
  return { width: WIDTH, height: HEIGHT, body };
}

/** For the last four: a glow without anything that could stand in the way of the bracket. */
export function finalsGround(): Drawing {
  const hill = '#241A28';
  const body =
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#2A1D2C'], [0.42, '#8A4A48'], [0.62, '#D08A62'], [1, '#3A2630'])) +
    mountains(WIDTH, 900, 420, hill, 'finals1', { alpha: 0.35, peaks: 4, steep: 0.9 }) +
    fog(WIDTH, 720, 300, '#E9B78C', 0.5) +
    mountains(WIDTH, 1120, 360, hill, 'finals2', { alpha: 0.6, peaks: 5, steep: 1.2 }) +
    fog(WIDTH, 960, 260, '#E9B78C', 0.45) +
    mountains(WIDTH, 1330, 260, hill, 'finals3', { alpha: 0.95, peaks: 4, steep: 1.4 }) +
    rect(0, 1180, WIDTH, 400, wash([0, hill, 0], [0.4, hill], [1, '#150F18'])) +
    mistBand(-80, 1190, 330, '#E9B78C', 'finals1', 0.4) +
    mistBand(480, 1170, 330, '#E9B78C', 'finals2', 0.4);
  return { width: WIDTH, height: HEIGHT, body };
}

interface Forged {
  steel: [string, string];
  hilt: string;
  gem: string;
  shine: string;
  guard: string;
}

/** The swords after which the groups are named. */
const swords: Record<string, Forged> = {
  1: {
    steel: ['#FFE3D0', '#D9674A'],
    hilt: '#7A1E14',
    gem: '#FFD65A',
    shine: '#FF8A5C',
    guard: 'M-62 0Q-40 -26 -14 -14H14Q40 -26 62 0L50 18Q26 8 0 22Q-26 8 -50 18Z',
  },
  2: {
    steel: ['#F4FBF4', '#79B39A'],
    hilt: '#24504B',
    gem: '#E9F7C8',
    shine: '#9FE3C2',
    guard: 'M-54 -14H54L62 4L40 18H-40L-62 4Z',
  },
  3: {
    steel: ['#F2F6FF', '#8E9FD0'],
    hilt: '#2B2350',
    gem: '#AE7FDB',
    shine: '#B9C4FF',
    guard: 'M-64 -12Q-34 4 0 -12Q34 4 64 -12Q56 16 20 14L0 28L-20 14Q-56 16 -64 -12Z',
  },
  4: {
    steel: ['#E4E9EC', '#4C5D68'],
    hilt: '#1A1D26',
    gem: '#5FA3DA',
    shine: '#8FC7E6',
    guard: 'M-50 -18L-58 10L-24 20H24L58 10L50 -18L18 -8H-18Z',
  },
};

export function groupSword(type: string): Drawing | null {
  const sword = swords[type];
  if (!sword) return null;
  const { steel, hilt, gem, shine, guard } = sword;
  const [width, height] = [180, 760];
  const body =
    oval(0, 380, 90, 380, glow([0, shine, 0.5], [0.6, shine, 0.16], [1, shine, 0])) +
    shape('M-22 176H22L19 690L0 742L-19 690Z', wash([0, steel[0]], [1, steel[1]]), edge(2.4)) +
    shape('M0 176H22L19 690L0 742Z', ink[900], 'opacity=".2"') +
    stroked('M0 190V700', paper[50], 2, 'opacity=".8"') +
    times(5, (i) => stroked(`M-9 ${250 + i * 76}l9 12l9 -12`, hilt, 2.4, 'opacity=".65"')).join('') +
    shape('M-12 60H12L10 160H-10Z', hilt, edge(2)) +
    times(6, (i) => stroked(`M-11 ${72 + i * 14}l22 8`, gold[300], 2.2)).join('') +
    at(0, 166, shape(guard, wash([0, gold[100]], [1, gold[500]]), edge()) + circle(0, 3, 9, gem, edge(1.8))) +
    circle(0, 48, 15, wash([0, gold[100]], [1, gold[500]]), edge(2)) +
    circle(0, 48, 6, gem) +
    stroked('M12 56Q46 66 40 110T56 190', seal[500], 5) +
    stroked('M56 188l-8 34M56 188l2 36M56 188l10 32', seal[500], 2.6);
  return { width, height, body: at(width / 2, 0, body) };
}

/** A scroll for an opponent, in the colour of his quality. Its figure and all words are the client's. */
export function opponentCard(color: string): Drawing | null {
  const tint = quality[Number(color) - 1];
  if (!tint) return null;
  const [width, height] = [224, 560];
  const outline = bitten(3, 3, width - 6, height - 10, 16);
  const view =
    rect(0, 0, width, height, wash([0, tint.pale], [0.62, '#F5EBD4'], [1, '#E3D3AE'])) +
    circle(112, 190, 118, glow([0, tint.line, 0.5], [1, tint.line, 0])) +
    circle(112, 190, 82, wash([0, tint.line], [1, tint.deep])) +
    mountains(width, 350, 150, tint.deep, `card${color}`, { alpha: 0.4, peaks: 3, steep: 1.1 }) +
    fog(width, 280, 120, '#F5EBD4', 0.9) +
    oval(112, 386, 84, 15, ink[900], 'opacity=".22"') +
    rect(0, 396, width, 170, wash([0, ink[900], 0], [0.1, ink[900], 0.9], [1, tint.deep]));
  const body =
    shape(bitten(3, 9, width - 6, height - 10, 16), ink[900], 'opacity=".35"') +
    clipped(outline, view) +
    stroked(outline, lacquer[900], 6) +
    stroked(outline, tint.line, 3.4) +
    stroked(bitten(11, 11, width - 22, height - 26, 12), tint.line, 1.3, 'opacity=".8"');
  return { width, height, body };
}

const HONOURS = [quality[6], quality[3], quality[2]];

/** A niche for one of the best three, with a disc behind him and a step under his feet. */
export function honourCard(place: string): Drawing | null {
  const tint = HONOURS[Number(place) - 1];
  if (!tint) return null;
  const [width, height] = [236, 600];
  const arch = `M3 ${height - 8}V120Q3 20 118 4Q233 20 233 120V${height - 8}Z`;
  const view =
    rect(0, 0, width, height, wash([0, tint.deep], [0.5, tint.line], [1, tint.pale])) +
    times(18, (i) => {
      const [a, b] = [i * 20, i * 20 + 9].map((angle) => (angle * Math.PI) / 180);
      const rays = polygon([
        [118, 210],
        [118 + 460 * Math.cos(a), 210 + 460 * Math.sin(a)],
        [118 + 460 * Math.cos(b), 210 + 460 * Math.sin(b)],
      ]);
      return shape(rays, paper[50], 'opacity=".13"');
    }).join('') +
    circle(118, 210, 96, wash([0, '#E8705A'], [1, seal[700]])) +
    circle(118, 210, 108, 'none', `stroke="${gold[100]}" stroke-width="3" stroke-dasharray="250 30"`) +
    fog(width, 300, 120, tint.pale, 0.8) +
    shape('M26 420H210L226 452H10Z', rock.light, edge(2)) +
    rect(10, 452, 216, 160, wash([0, lacquer[500]], [1, lacquer[900]]), 0, edge(2)) +
    stroked('M10 462H226', gold[500], 2);
  const body =
    clipped(arch, view) +
    stroked(arch, lacquer[900], 7) +
    stroked(arch, tint.line, 3.4) +
    at(
      118,
      30,
      shape(
        'M-34 -20H34V26L0 44L-34 26Z',
        wash([0, seal[500]], [1, seal[700]]),
        `stroke="${gold[300]}" stroke-width="3"`,
      ) + text(0, 4, ['魁', '亞', '季'][Number(place) - 1], { size: 32, align: 'middle', color: gold[100] }),
    );
  return { width, height, body };
}

/** A hand that approves, in the round of a button. */
export const thumb = (color: string) =>
  shape(
    'M-16 2H-6L0 -20Q10 -22 9 -10L7 -2H18Q24 2 21 8Q23 13 18 16Q19 21 13 22Q12 27 6 27H-4L-8 24H-16Z',
    color,
    edge(),
  ) + stroked('M-7 3V23', ink[900], 1.8);

export const thumbPicture = (): Drawing => ({ width: 52, height: 56, body: at(24, 25, thumb(gold[100])) });

/** What stands in a bracket for a match that isn't decided: it is fought, or still to come. */
export function matchMark(state: string): Drawing {
  const isFought = state === 'fight';
  const ground = isFought ? wash([0, seal[500]], [1, seal[700]]) : wash([0, ink[700]], [1, ink[900]]);
  const mark = isFought
    ? stroked('M-16 -16L14 14M16 -16L-14 14', ink[900], 9) +
      stroked('M-16 -16L14 14M16 -16L-14 14', paper[50], 4.6) +
      stroked('M4 16L18 4M-4 16L-18 4', gold[300], 4.6)
    : oval(0, 0, 19, 11, paper[200], edge(2)) + circle(0, 0, 7, ink[900]) + circle(-2, -2, 2.2, paper[50]);
  return {
    width: 72,
    height: 72,
    body: at(36, 36, circle(0, 0, 33, ground, `stroke="${gold[300]}" stroke-width="3"`) + mark),
  };
}
