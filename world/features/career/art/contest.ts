/** The contest of the careers: its places, what floats before them, and the creels of its small game. */
import { at, circle, type Drawing, edge, glow, oval, pts, rect, ribbon, shape, stroked, wash } from '../../../art/draw';
import { featureMotif } from '../../../art/feature';
import { beingOf, draw as figure } from '../../../art/figure';
import { hero } from '../../../art/hero';
import { count, turn } from '../../../art/marks';
import { motif, objects } from '../../../art/object';
import { disc, fog, type Mood, mistBand, moods, mountains, water } from '../../../art/scene';
import { bamboo, boat, fence, fireflies, house, lamp, pine, reeds, shadow } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { jetty } from '../../summon/art/grounds';
import { produce } from './crops';
import { fish } from './fish';

const [WIDTH, HEIGHT] = [720, 1580];
/** Where people stand. Below it the buttons float. */
const SHORE = 600;

interface Place {
  mood: Mood;
  /** Lies below the shore, and stands on it. */
  ground: (mood: Mood) => string;
  people: (mood: Mood) => string;
  /** Carries the player where he stands there alone. */
  footing?: (mood: Mood) => string;
}

const lily = (x: number, y: number, size: number, blooms = false) =>
  at(
    x,
    y,
    shape('M0 0L46 -10A48 19 0 1 1 40 -14Z', '#4F8262', edge(1.8)) +
      stroked('M0 0L-40 4M0 0L-20 -14M0 0L-10 16M0 0L24 13', '#2F5A46', 1.6) +
      (blooms
        ? shape(
            'M-4 -4C-22 -12 -20 -28 -14 -32C-10 -26 -6 -20 -4 -4C-8 -24 -2 -36 2 -40C8 -32 8 -18 -4 -4C4 -18 14 -24 20 -24C20 -12 10 -6 -4 -4Z',
            '#F3C3B5',
            edge(1.6),
          )
        : ''),
    size,
  );

const PLACES: Record<string, Place> = {
  1: {
    mood: moods.dawn,
    ground: (mood) =>
      rect(0, SHORE + 30, WIDTH, HEIGHT - SHORE - 30, mood.sky[1]) +
      water(pts(`-20 ${SHORE + 20}, 180 ${SHORE}, 420 ${SHORE + 14}, 740 ${SHORE - 10}`), HEIGHT, mood, 'contest') +
      rect(0, SHORE + 260, WIDTH, HEIGHT - SHORE - 260, wash([0, mood.hill, 0], [1, ink[900], 0.62])) +
      boat(132, SHORE + 66, 1.15) +
      [
        lily(640, 760, 1.1, true),
        lily(560, 820, 0.8),
        lily(60, 900, 0.9),
        lily(640, 1140, 1.2, true),
        lily(96, 1240, 1),
      ].join(''),
    footing: (mood) => jetty(mood, 815, 360),
    people: (mood) =>
      shape(`M330 ${SHORE + 34}L720 ${SHORE + 2}V${SHORE + 30}L350 ${SHORE + 58}Z`, '#8A5A38', edge(2.4)) +
      count(7, (i) => stroked(`M${380 + i * 52} ${SHORE + 32 - i * 4}v26`, '#4B2D25', 2)).join('') +
      count(4, (i) => rect(392 + i * 92, SHORE + 48 - i * 7, 10, 60, '#5A3626', 0, edge(1.8))).join('') +
      at(500, SHORE + 24, hero(110112), 1.3) +
      stroked(`M470 ${SHORE - 70}Q380 ${SHORE - 160} 286 ${SHORE - 150}`, '#4B2D25', 5) +
      stroked(`M286 ${SHORE - 150}Q278 ${SHORE - 110} 280 ${SHORE - 62}`, paper[50], 1.8, 'opacity=".8"') +
      at(282, SHORE - 30, fish(3), 1.3, 62) +
      reeds(676, SHORE + 36, 1.2, mood, 'contest') +
      reeds(30, SHORE + 20, 0.9, mood, 'left'),
  },
  2: {
    mood: { ...moods.night, disc: '#E8705A', ground: '#2F3F47' },
    ground: (mood) =>
      rect(0, SHORE - 30, WIDTH, HEIGHT, wash([0, mood.ground, 0], [0.08, mood.ground], [1, ink[900]])) +
      count(9, (i) =>
        stroked(`M${(i * 137) % 700} ${SHORE + 70 + i * 96}q14 -18 4 -34m6 34q6 -22 20 -28`, mood.leaf, 4),
      ).join('') +
      fireflies(WIDTH, SHORE, HEIGHT - 200, 26),
    people: (mood) =>
      pine(66, SHORE + 10, 2, mood, 'contest') +
      bamboo(690, SHORE + 40, 1.7, mood, 'contest') +
      shadow(570, SHORE + 12, 150) +
      at(574, SHORE + 10, figure(beingOf('brute_4')), '-1.2 1.2') +
      shadow(330, SHORE + 40, 100) +
      at(330, SHORE + 40, hero(110119), 1.3) +
      lamp(196, SHORE + 50, 1.1, true),
  },
  3: {
    mood: moods.day,
    ground: (mood) =>
      rect(0, SHORE - 30, WIDTH, HEIGHT, wash([0, '#C3C98A', 0], [0.05, '#C3C98A'], [0.5, '#93A765'], [1, '#4C6239'])) +
      count(10, (i) => {
        const y = SHORE + 90 + i * 92;
        return (
          shape(
            ribbon(pts(`-20 ${y + 14}, 220 ${y}, 480 ${y + 12}, 740 ${y - 6}`), [44, 46, 44, 46]),
            '#8A6240',
            'opacity=".8"',
          ) + count(13, (k) => at(20 + k * 58 + (i % 2) * 26, y - 4, objects.herb, 0.7)).join('')
        );
      }).join('') +
      fog(WIDTH, SHORE - 60, 120, mood.mist, 0.7),
    people: () =>
      house(590, SHORE + 10, 1.3, 'contest farm') +
      fence(-20, SHORE + 26, 290) +
      shadow(400, SHORE + 40, 110) +
      at(400, SHORE + 40, hero(110125), 1.3) +
      at(286, SHORE + 40, produce[3] ?? '', 1.6) +
      at(506, SHORE + 46, produce[5] ?? '', 1.4),
  },
};

function view(type: string, nearer: (place: Place) => string = () => ''): Drawing | null {
  const place = PLACES[type];
  if (!place) return null;
  const { mood } = place;
  const sky = rect(0, 0, WIDTH, SHORE + 40, wash([0, mood.sky[0]], [1, mood.sky[1]]));
  const far =
    disc(470, 330, 122, mood, `contest${type}`) +
    mountains(WIDTH, 520, 240, mood.hill, `contest${type}a`, { alpha: 0.3, peaks: 4, steep: 0.9 }) +
    fog(WIDTH, 400, 150, mood.mist) +
    mountains(WIDTH, 590, 190, mood.hill, `contest${type}b`, { alpha: 0.6, peaks: 5 }) +
    fog(WIDTH, 510, 130, mood.mist) +
    mistBand(-60, 430, 320, mood.mist, type, 0.7);
  return { width: WIDTH, height: HEIGHT, body: sky + far + place.ground(mood) + nearer(place) };
}

/** The hub, with those who take part; where the player stands alone; and the landscape for all other screens. */
export const hub = (type: string) => view(type, ({ people, mood }) => people(mood));
export const stand = (type: string) => view(type, ({ footing, mood }) => footing?.(mood) ?? '');
export const quiet = (type: string) => view(type);

/** Light behind whoever stands before the landscape. */
export function backLight(): Drawing {
  const size = 480;
  const light = glow([0, '#FFFBE2', 0.95], [0.45, gold[100], 0.5], [1, gold[100], 0]);
  return { width: size, height: size, body: circle(size / 2, size / 2, size / 2, light) };
}

const PAD = 190;

/** A lily pad, a target of straw, a winnowing tray. */
const pads: Record<string, string> = {
  1:
    shape('M8 4L92 -16A90 86 0 1 1 78 -42Z', wash([0, '#77AC84'], [1, '#3F7356']), edge(3)) +
    count(9, (i) => stroked(`M0 4L${turn(0.3 + i * 0.62, 72).join(' ')}`, '#2F5A46', 2.4, 'opacity=".55"')).join('') +
    oval(-24, -50, 30, 9, paper[50], 'opacity=".3"'),
  2:
    [
      [88, '#D9B877'],
      [70, seal[500]],
      [54, paper[50]],
      [36, seal[500]],
    ]
      .map(([r, color]) => circle(0, 0, Number(r), String(color), edge(2.6)))
      .join('') +
    count(24, (i) =>
      stroked(`M${turn(i * 0.262, 72).join(' ')}L${turn(i * 0.262 + 0.06, 86).join(' ')}`, '#8A6A3A', 2),
    ).join(''),
  3:
    circle(0, 0, 88, '#A9793F', edge(3)) +
    circle(0, 0, 75, wash([0, '#F0DDAC'], [1, '#D5B577']), edge(2)) +
    count(9, (i) =>
      stroked(
        `M${-70 + i * 17.5} ${-Math.sqrt(5200 - (-70 + i * 17.5) ** 2)}V${Math.sqrt(5200 - (-70 + i * 17.5) ** 2)}`,
        '#B28E50',
        2.2,
        'opacity=".7"',
      ),
    ).join('') +
    count(9, (i) =>
      stroked(
        `M${-Math.sqrt(5200 - (-70 + i * 17.5) ** 2)} ${-70 + i * 17.5}H${Math.sqrt(5200 - (-70 + i * 17.5) ** 2)}`,
        '#B28E50',
        2.2,
        'opacity=".7"',
      ),
    ).join(''),
};

const things: Record<string, Record<string, string>> = {
  daily: { '*': at(0, 4, motif(featureMotif('', '登入獎勵')), 2) },
  contest: {
    1: at(-4, 0, fish(11), 2),
    2: at(0, 4, objects.bow, 2.2),
    3: at(0, 16, produce[5] ?? objects.herb, 2.2),
  },
  game: { 1: at(0, 2, creel() + lid(), 0.76), 2: jigsaw(), 3: at(0, 0, knot(), 1) },
  award: { '*': at(0, 0, motif(featureMotif('', '大賽兌換')), 1.8) },
};

export function floating(type: string, name: string): Drawing | null {
  const thing = things[name]?.[type] ?? things[name]?.['*'];
  if (!thing || !pads[type]) return null;
  const body = oval(0, 84, 74, 12, ink[900], 'opacity=".28"') + pads[type] + thing;
  return { width: PAD, height: PAD, body: at(PAD / 2, PAD / 2 - 2, body, 0.94) };
}

/** Four pieces of a picture, one of which has still to come. */
function jigsaw(): string {
  const piece = (x: number, y: number, color: string, tilt = 0) =>
    at(
      x,
      y,
      rect(-25, -25, 50, 50, color, 5, edge(2.6)) +
        shape('M-25 16L-8 -6L4 8L12 -2L25 14V25H-25Z', ink[700], 'opacity=".45"'),
      1,
      tilt,
    );
  return (
    rect(-56, -56, 112, 112, lacquer[500], 8, edge(3)) +
    piece(-26, -26, '#8FB9A8') +
    piece(26, -26, '#E8B07A') +
    piece(-26, 26, '#B9D0CC') +
    piece(40, 38, '#F6E3AF', 16)
  );
}

/** A house that is drawn in one stroke, and the brush. */
function knot(): string {
  return (
    stroked('M-38 44L38 44L38 -8L-38 -8L-38 44L38 -8L0 -48L-38 -8L38 44', ink[900], 13) +
    stroked('M-38 44L38 44L38 -8L-38 -8L-38 44L38 -8L0 -48L-38 -8L38 44', gold[100], 7) +
    [pts('-38 44, 38 44, 38 -8, -38 -8, 0 -48')]
      .flat()
      .map(([x, y]) => circle(x, y, 9, seal[500], edge(2.4)))
      .join('')
  );
}

/** Rises from the water, the moonlight or the morning dew around a day's award. */
const bubbles: Record<string, [light: string, deep: string]> = {
  1: ['#D7F1EE', '#4C8F95'],
  2: ['#F8E3B4', '#8A5A38'],
  3: ['#E7F2BE', '#5E9A4E'],
};
export function bubble(type: string): Drawing | null {
  const colors = bubbles[type];
  if (!colors) return null;
  const [light, deep] = colors;
  const size = 212;
  const body =
    circle(0, 0, 100, glow([0, light, 0.3], [0.72, light, 0.5], [0.95, deep, 0.85], [1, light, 0.95])) +
    circle(0, 0, 99, 'none', `stroke="${paper[50]}" stroke-width="3" opacity=".85"`) +
    shape(ribbon(pts('-76 -30, -58 -62, -24 -80'), [3, 12, 2]), '#FFFFFF', 'opacity=".85"') +
    oval(42, 70, 22, 8, '#FFFFFF', 'opacity=".35"') +
    circle(-82, -6, 4.5, '#FFFFFF', 'opacity=".8"');
  return { width: size, height: size, body: at(size / 2, size / 2, body) };
}

const CREEL = 148;

/** From above: a round basket, dark inside. */
function creel(): string {
  const rim = count(26, (i) => {
    const [a, b] = [turn(i * 0.2417, 56), turn(i * 0.2417 + 0.16, 68)];
    return stroked(`M${a.join(' ')}L${b.join(' ')}`, '#6E4A22', 3.4);
  }).join('');
  return (
    circle(0, 0, 69, wash([0, '#D9AF68'], [1, '#9A6C34']), edge(3)) +
    rim +
    circle(0, 0, 54, glow([0, '#5E8F97'], [0.75, '#2C5560'], [1, '#16303A']), edge(2.6))
  );
}

function lid(): string {
  const rings = [60, 47, 34, 21].map((r) => circle(0, 0, r, 'none', 'stroke="#8A5E2C" stroke-width="3" opacity=".7"'));
  const spokes = count(16, (i) =>
    stroked(`M${turn(i * 0.3927, 14).join(' ')}L${turn(i * 0.3927, 65).join(' ')}`, '#8A5E2C', 2.6, 'opacity=".6"'),
  );
  return (
    circle(0, 0, 68, wash([0, '#EBC888'], [1, '#B8843F']), edge(3)) +
    [...rings, ...spokes].join('') +
    circle(0, 0, 15, wash([0, seal[300]], [1, seal[700]]), edge(2.4)) +
    circle(-4, -5, 4, paper[50], 'opacity=".55"')
  );
}

const centred = (body: string): Drawing => ({ width: CREEL, height: CREEL, body: at(CREEL / 2, CREEL / 2, body) });
export const openCreel = () => centred(creel());
export const creelLid = () => centred(lid());

/** Eight that differ in outline and colour; the light behind each tells them apart from the corner of an eye. */
const CAUGHT: [fish: number, light: string][] = [
  [1, '#7DB661'],
  [3, '#E8705A'],
  [4, '#F6E3AF'],
  [5, '#FFD65A'],
  [7, '#E7EEF0'],
  [9, '#5FA3DA'],
  [10, '#AE7FDB'],
  [11, '#F08B2E'],
];
export function caught(number: string): Drawing | null {
  const kind = CAUGHT[Number(number) - 1];
  if (!kind) return null;
  const [id, light] = kind;
  return centred(
    circle(0, 0, 46, glow([0, light, 0.95], [0.62, light, 0.55], [1, light, 0])) + at(0, 0, fish(id), 1.5, -16),
  );
}
