// The paintings behind the pools. The lowest stage shows their middle; heroes stand with their feet at y = 940.
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  faded,
  glow,
  line,
  oval,
  type Point,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { objects } from '../../../art/object';
import { disc, fog, landscape, type Mood, mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, house, lamp, ledge, pine, plum, reeds, stone } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { gear } from './things';

const [W, H] = [720, 1580];
const EDGE = edge(2.4);
const WARM = '#FFD98A';

export const painting = (...parts: string[]): Drawing => ({ width: W, height: H, body: parts.join('') });
const mirrored = (x: number, y: number, body: string) => at(x, y, body, '-1 1');

export const heaven = ({ sky, mist }: Mood) => rect(0, 0, W, H, wash([0, sky[0]], [0.5, sky[1]], [0.62, mist]));

export function stars(seed: string, down = 760): string {
  const r = random(seed);
  const star = () =>
    circle(between(r, 0, W), between(r, 0, down), between(r, 0.8, 2.2), gold[100], `opacity="${between(r, 0.3, 0.9)}"`);
  return count(80, star).join('');
}

export const hills = ({ hill, mist }: Mood, seed: string) =>
  mountains(W, 860, 330, hill, `${seed} far`, { alpha: 0.35, peaks: 4, steep: 0.9 }) +
  fog(W, 700, 220, mist, 0.7) +
  mountains(W, 930, 230, hill, `${seed} near`, { alpha: 0.8, peaks: 5, steep: 1.4 });

export const land = ({ ground, hill, mist }: Mood) =>
  rect(0, 860, W, H - 860, wash([0, ground, 0], [0.08, ground], [1, hill])) + fog(W, 820, 130, mist, 0.75);

/** Three round steps, with a circle of marks on the highest. */
export function altar(x: number, top: string, side: string, inlay: string): string {
  const step = (y: number, half: number) =>
    shape(`M${x - half} ${y}v22a${half} ${half * 0.24} 0 0 0 ${2 * half} 0v-22Z`, side, EDGE) +
    oval(x, y, half, half * 0.24, top, EDGE);
  const marks = count(24, (i) => {
    const [dx, dy] = turn((i / 24) * 2 * Math.PI, 248);
    return oval(x + dx, 940 + dy * 0.24, i % 3 ? 4 : 9, i % 3 ? 1.6 : 3, inlay);
  });
  const ring = (half: number) => oval(x, 940, half, half * 0.24, 'none', `stroke="${inlay}" stroke-width="2"`);
  return step(1010, 420) + step(975, 350) + step(940, 286) + ring(268) + ring(228) + marks.join('');
}

/** Lanterns that rise into the night, the higher the smaller. */
function skyLanterns(places: string): string {
  const lantern = circle(0, 0, 50, glow([0, WARM, 0.55], [1, WARM, 0]));
  const body = shape('M-13 20L-20 -12Q-18 -26 0 -26Q18 -26 20 -12L13 20Z', wash([0, '#E2703A'], [1, '#FFE3A0']), EDGE);
  const one =
    lantern + body + oval(0, 20, 13, 3.6, '#FFF6D8', EDGE) + stroked('M-6 18L-8 -24M6 18L8 -24', '#B4560A', 1.2);
  return pts(places)
    .map(([x, y], i) => at(x, y, one, 0.45 + y / 900, ((i % 3) - 1) * 7))
    .join('');
}

export function petals(seed: string, color: string, down = 1150): string {
  const r = random(seed);
  const petal = () =>
    at(between(r, 0, W), between(r, 40, down), oval(0, 0, 7, 3.4, color, 'opacity=".8"'), 1, r() * 180);
  return count(44, petal).join('');
}

/** A morning at the ferry, where the road begins. The hero brings his own disc. */
export function newPool(mood = moods.dawn): Drawing {
  const cranes = pts('470 150, 540 196, 610 132, 420 236').map(([x, y]) =>
    stroked(`M${x - 20} ${y - 4}q12 -10 20 4q8 -16 22 -10`, mood.hill, 3),
  );
  return painting(
    heaven(mood),
    ...cranes,
    hills(mood, 'first'),
    mistBand(430, 640, 320, mood.mist, 'first'),
    land(mood),
    house(650, 880, 1.2, 'first', { floors: 2, sign: '渡口' }),
    bamboo(20, 900, 1.5, mood, 'first'),
    altar(360, '#E9DDC0', '#A59A84', gold[500]),
    mirrored(735, 1040, plum(0, 0, 2.3, 'first', '#E9806C')),
    lamp(56, 1070, 1.7, true),
    stone(110, 1180, 1.6, 'first'),
    petals('first', '#E9A08C'),
  );
}

/** An altar under the full moon, from which lanterns rise to call whoever is meant to come. */
export const commonPool = (mood = moods.night): Drawing =>
  painting(
    heaven(mood),
    stars('common'),
    disc(316, 640, 196, mood, 'common'),
    skyLanterns('90 60, 300 120, 470 50, 600 190, 410 250, 560 330, 660 90, 150 420, 200 190'),
    hills(mood, 'common'),
    mistBand(-60, 730, 330, mood.mist, 'common', 0.6),
    land(mood),
    pine(690, 930, 2, mood, 'common'),
    altar(316, '#4A5864', ink[700], gold[300]),
    oval(316, 940, 250, 60, glow([0, WARM, 0.45], [1, WARM, 0])),
    lamp(34, 1090, 1.8, true),
    mirrored(600, 1110, lamp(0, 0, 1.8, true)),
  );

/** A bough across the sky, hung with red threads and the tablets on them. */
function boughOfThreads(): string {
  const spine = pts('770 50, 690 110, 620 130, 540 146, 470 150, 380 124');
  const twigs = ['620 130, 650 180, 710 210', '470 150, 430 60, 440 -10', '690 110, 620 20, 540 -40'].map((twig) =>
    shape(ribbon(pts(twig), [16, 9, 2]), '#2E2524'),
  );
  const r = random('bough');
  const blossoms = [...spine, ...pts('650 180, 710 200, 430 60, 620 20, 540 -40, 450 -10, 400 130')].flatMap(([x, y]) =>
    count(12, (i) =>
      circle(x + between(r, -50, 50), y + between(r, -40, 30), between(r, 4, 9), i % 3 ? seal[300] : '#F6D7C8'),
    ),
  );
  const tablet = ([x, y]: Point, i: number) => {
    const end = y + 40 + ((i * 53) % 80);
    const board = rect(-11, 0, 22, 46, i % 2 ? paper[100] : seal[500], 3, EDGE);
    const script = stroked('M0 10v26M-5 16h10M-5 27h10', i % 2 ? seal[700] : gold[100], 1.8);
    return stroked(`M${x} ${y}V${end}M${x} ${end + 46}v22`, seal[500], 2.4) + at(x, end, board + script);
  };
  const tablets = pts('380 130, 440 150, 510 150, 570 144, 690 110').map(tablet);
  return (
    tablets.join('') + shape(ribbon(spine, [48, 34, 26, 18, 11, 3]), '#2E2524') + twigs.join('') + blossoms.join('')
  );
}

/** Dusk under the tree where threads are tied. One of them runs between the two who stand there. */
export const relationPool = (mood = moods.dusk): Drawing =>
  painting(
    heaven(mood),
    disc(360, 640, 190, mood, 'relation'),
    hills(mood, 'relation'),
    mistBand(440, 740, 330, mood.mist, 'relation', 0.8),
    land(mood),
    stroked(line(pts('-20 830, 120 770, 250 800, 360 730, 330 680, 310 740, 470 800, 600 760, 740 810')), seal[700], 4),
    at(0, 70, boughOfThreads()),
    altar(360, '#7C4640', lacquer[700], gold[300]),
    lamp(36, 1090, 1.8, true),
    mirrored(684, 1090, lamp(0, 0, 1.8, true)),
    petals('relation', '#F6D7C8'),
  );

const INDIGO: Mood = { ...moods.night, sky: ['#151733', '#4A4C7C'], mist: '#8286AE', hill: '#12132B' };

/** Boards that lead from the shore out onto the lake. Heroes stand on them, at the far end or a few steps nearer. */
export function jetty({ hill }: Mood, end = 882, middle = 376): string {
  const half = (y: number) => 122 + (y - end) * 0.26;
  const boards = count(22, (i) => {
    const [top, foot] = [i, i + 1].map((n) => end + n * 15 + n * n * 0.9);
    const [near, far] = [half(foot), half(top)];
    const outline = `M${middle - far} ${top}H${middle + far}L${middle + near} ${foot}H${middle - near}Z`;
    return shape(outline, ['#A97B52', '#9A6C46', '#B0855A'][i % 3], EDGE);
  });
  const posts = [0, 5, 9, 13].flatMap((i) => {
    const [y, size] = [end + 8 + i * 15 + i * i * 0.9, 1 + i * 0.07];
    const post = shape('M-9 18V-30Q0 -38 9 -30V18Z', '#6B4630', EDGE) + stroked('M-9 -16H9M-9 -10H9', paper[300], 3);
    return [-1, 1].map((side) => at(middle + side * (half(y) + 4), y, post, size));
  });
  const dusk = `M${middle - half(end)} ${end}H${middle + half(end)}L${middle + half(H)} ${H}H${middle - half(H)}Z`;
  return (
    oval(middle, end + 16, half(end) + 40, 16, ink[900], 'opacity=".3"') +
    boards.join('') +
    shape(dusk, wash([0, hill, 0.12], [0.5, hill, 0.6])) +
    posts.join('')
  );
}

/** The moon on a still lake: whom one misses appears in it. */
export function meetPool(mood = INDIGO): Drawing {
  const r = random('lake');
  const glints = count(26, (i) => {
    const [y, half] = [862 + i * 13, between(r, 30, 150) * (1 - i / 40)];
    return rect(360 - half + between(r, -40, 40), y, 2 * half, 4, mood.disc, 2, `opacity="${0.55 - i * 0.018}"`);
  });
  const lotus = ([x, y]: Point) =>
    circle(x, y - 8, 46, glow([0, WARM, 0.5], [1, WARM, 0])) +
    oval(x, y + 8, 34, 8, '#24504B', EDGE) +
    [-48, 48, -22, 22, 0]
      .map((lean) => at(x, y + 6, shape('M0 0Q-15 -16 0 -34Q15 -16 0 0Z', '#F4B7B0', EDGE), 1, lean))
      .join('');
  return painting(
    heaven(mood),
    stars('meet'),
    skyLanterns('120 70, 420 110, 610 40, 520 250, 100 400, 300 390'),
    disc(360, 710, 176, mood, 'meet'),
    mountains(W, 865, 170, mood.hill, 'meet', { alpha: 0.75, peaks: 6, steep: 1.3 }),
    rect(0, 850, W, H - 850, wash([0, '#3A3D6B'], [0.5, mood.hill])),
    fog(W, 810, 90, mood.mist, 0.7),
    ...glints,
    mistBand(-70, 470, 300, mood.mist, 'meet', 0.4),
    mistBand(470, 380, 300, mood.mist, 'meet b', 0.3),
    jetty(mood),
    ...pts('70 980, 660 930, 110 1100, 640 1120').map(lotus),
    reeds(14, 1330, 1.7, mood, 'meet'),
    mirrored(706, 1340, reeds(0, 0, 1.7, mood, 'meet b')),
  );
}

/** Inside the works of the box: wheels in the dark, and a stand for it. */
export function boxGround(): Drawing {
  const mood: Mood = { ...moods.night, sky: ['#0E1A22', '#24504B'], mist: '#3F7C70', disc: gold[300] };
  const wheels = [
    [30, 470, 170, 16],
    [700, 600, 130, 12],
    [640, 130, 190, 18],
    [90, 880, 90, 10],
    [690, 900, 70, 8],
    [120, 60, 110, 12],
  ].map(([x, y, radius, teeth]) => faded(0.22, at(x, y, gear(radius, teeth, gold[500]))));
  return painting(
    heaven(mood),
    stars('box', 1000),
    ...wheels,
    faded(0.8, disc(360, 740, 200, mood, 'box')),
    mountains(W, 1010, 170, ink[900], 'box', { alpha: 0.8, peaks: 6 }),
    rect(0, 960, W, H - 960, wash([0, ink[900], 0], [0.1, '#16262B'], [1, ink[900]])),
    at(0, 104, altar(360, '#1F3A3C', ink[900], gold[500])),
  );
}

/** Swords stand in the cliff where those who have carried them rest. It is hung from its foot. */
export function swordCliff(mood = moods.dusk): Drawing {
  const planted = (x: number, y: number, size: number, lean: number) => at(x, y, objects.sword, size, 135 + lean);
  const body =
    landscape(W, 900, mood, 'swords', 0.64, { x: 470, y: 420, r: 150 }) +
    planted(210, 560, 1.5, -10) +
    planted(286, 540, 2.3, 6) +
    planted(350, 586, 1.2, 14) +
    ledge(470, 640, 620, mood, 'swords') +
    petals('swords', '#F6D7C8', 600) +
    mistBand(-40, 620, 360, mood.mist, 'swords', 0.6);
  return { width: W, height: 680, body };
}
