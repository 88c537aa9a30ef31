// The two limited hero events: a sea of ink under the moon, and snow on the peaks.
import { at, between, circle, type Drawing, glow, oval, pts, random, rect, shape, text, wash } from '../../../art/draw';
import { count } from '../../../art/marks';
import { type ObjectName, object } from '../../../art/object';
import { disc, fog, landscape, type Mood, mistBand, mountains } from '../../../art/scene';
import { bamboo, boat, lamp, pine, plum, reeds, stone } from '../../../art/scenery';
import { gold, ink, paper } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { altar, heaven, hills, land, painting, petals, stars } from './grounds';

const W = 720;

interface Look {
  mood: Mood;
  top: string;
  side: string;
  plate: [string, string];
  /** What stands before the hills, around a ground at y = 940. */
  stand(mood: Mood): string;
  /** At the foot of the entrance, below its buttons. */
  foot(mood: Mood): string;
}

const snow = (seed: string) => {
  const r = random(seed);
  return count(150, () =>
    circle(between(r, 0, W), between(r, 0, 1500), between(r, 1.4, 5), '#FFFFFF', `opacity="${between(r, 0.4, 0.95)}"`),
  ).join('');
};

/** Small lights on the water. */
const drifting = (places: string) =>
  pts(places)
    .map(([x, y]) => circle(x, y - 6, 40, glow([0, '#FFD98A', 0.6], [1, '#FFD98A', 0])) + object('lantern', x, y, 0.5))
    .join('');

const looks: Record<string, Look> = {
  1: {
    mood: {
      sky: ['#12303A', '#5F928C'],
      mist: '#A8C6BA',
      hill: '#10262E',
      disc: '#F0DFAE',
      ground: '#1D4348',
      path: '#7FA79C',
      leaf: '#2F6A5C',
    },
    top: '#3D6B69',
    side: '#14292F',
    plate: ['#2C6A68', '#123238'],
    stand: (mood) =>
      stars('ink', 500) +
      boat(120, 930, 1.5) +
      boat(640, 900, 0.8) +
      reeds(20, 1090, 1.8, mood, 'ink') +
      at(706, 1100, reeds(0, 0, 1.8, mood, 'ink b'), '-1 1') +
      lamp(60, 1180, 1.7, true),
    foot: (mood) =>
      drifting('150 1290, 330 1350, 560 1300, 430 1420, 250 1440, 650 1400') +
      boat(440, 1300, 1.7) +
      reeds(30, 1500, 2, mood, 'foot') +
      at(696, 1500, reeds(0, 0, 2, mood, 'foot b'), '-1 1'),
  },
  2: {
    mood: {
      sky: ['#7E9AC0', '#E6EDF3'],
      mist: '#F4F8FB',
      hill: '#48607F',
      disc: '#D2452B',
      ground: '#DCE6EE',
      path: '#FFFFFF',
      leaf: '#5B7A86',
    },
    top: '#F4F8FB',
    side: '#8FA6BC',
    plate: ['#5C7EA6', '#2C4264'],
    stand: (mood) =>
      pine(60, 920, 2, mood, 'snow') +
      at(735, 1050, plum(0, 0, 2.4, 'snow', '#E9806C'), '-1 1') +
      stone(120, 1180, 1.6, 'snow') +
      petals('snow', '#F2A99B', 1000) +
      snow('snow'),
    foot: (mood) =>
      fog(W, 1230, 260, mood.mist, 0.5) +
      pine(640, 1420, 1.5, mood, 'foot') +
      stone(120, 1400, 1.8, 'foot') +
      plum(20, 1480, 1.9, 'foot', '#E9806C'),
  },
};

const lookOf = (theme: string) => looks[theme] ?? looks[1];

/** Where the hero of a theme stands; his feet at y = 940. */
export function themePool(theme: string): Drawing {
  const { mood, top, side, stand } = lookOf(theme);
  return painting(
    heaven(mood),
    disc(360, 620, 214, mood, `pool${theme}`),
    hills(mood, `pool${theme}`),
    mistBand(-60, 740, 340, mood.mist, `pool${theme}`, 0.6),
    land(mood),
    stand(mood),
    altar(360, top, side, gold[300]),
  );
}

/** The entrance: the heroes stand above, and the lower half is calm for its buttons. */
export function themeEntrance(theme: string): Drawing {
  const { mood, top, side, stand, foot } = lookOf(theme);
  return painting(
    heaven(mood),
    disc(440, 420, 190, mood, `hub${theme}`),
    at(0, -262, hills(mood, `hub${theme}`)),
    mistBand(380, 520, 340, mood.mist, `hub${theme}`, 0.6),
    at(0, -262, land(mood) + stand(mood) + altar(430, top, side, gold[300])),
    rect(0, 740, W, 840, wash([0, mood.hill, 0], [0.3, mood.hill, 0.9], [0.5, mood.hill], [1, ink[900]])),
    mistBand(-40, 800, 420, mood.mist, `hub${theme} low`, 0.24),
    foot(mood),
  );
}

/** A gorge where the boss waits, on ground at y = 880. */
export function themeDen(theme: string): Drawing {
  const { mood } = lookOf(theme);
  const dark: Mood = { ...mood, sky: [mood.hill, '#8A4A42'], mist: '#D9A088', disc: '#E9684A', ground: '#3A2C30' };
  const cliff = shape('M-20 300Q90 420 70 560Q150 660 120 800Q190 860 150 960H-20Z', '#1B1519');
  const embers = random(`den${theme}`);
  return painting(
    heaven(dark),
    disc(360, 560, 230, dark, `den${theme}`),
    mountains(W, 900, 300, dark.hill, `den${theme}`, { alpha: 0.8, peaks: 6, steep: 1.6 }),
    fog(W, 760, 200, dark.mist, 0.5),
    cliff + at(W, 0, cliff, '-1 1'),
    land(dark),
    oval(360, 900, 300, 60, glow([0, '#FFB36B', 0.5], [1, '#FFB36B', 0])),
    lamp(40, 980, 1.7, true) + at(680, 980, lamp(0, 0, 1.7, true), '-1 1'),
    ...count(60, () => circle(between(embers, 0, W), between(embers, 200, 1000), between(embers, 1, 3.6), '#FFC27A')),
  );
}

const THINGS: Record<string, ObjectName> = {
  warriorup_quest_day: 'scroll',
  warriorup_quest_battle: 'flag',
  warriorup_pass: 'token',
  warrior_up_total_login: 'lantern',
  warrior_up_exchange: 'jade',
  warrior_up_gift: 'pouch',
  warrior_up_star_gift: 'vial',
};
const AIR = pts('96 250, 250 130, 330 330, 620 200, 470 90, 200 330');

/** Behind the head of one of the screens. Its middle is free for a hero. */
export function themeHead(theme: string, name: string): Drawing {
  const { mood } = lookOf(theme);
  const seed = `${name}${theme}`;
  const r = random(seed);
  const things = AIR.map(([x, y]) =>
    object(THINGS[name] ?? 'lantern', x + between(r, -20, 20), y + between(r, -20, 20), between(r, 0.7, 1.2)),
  );
  const body =
    landscape(W, 900, mood, seed, 0.66, { x: 520, y: 470, r: 128 }) +
    (theme === '2' ? plum(690, 640, 1.5, seed) : bamboo(650, 640, 1.3, mood, seed)) +
    things.join('');
  return { width: W, height: 680, body };
}

export type Entry = [name: string, line: string, thing: ObjectName];

const ENTRIES: Record<string, Entry> = {
  1: ['限時召喚', '機率提升', 'talisman'],
  2: ['累計登入', '每日贈禮', 'calendar'],
  3: ['限時任務', '通行令', 'scroll'],
  4: ['限時首領', '傷害排行', 'mask'],
  5: ['限時商店', '兌換·禮包', 'stall'],
  6: ['升星贈禮', '夥伴同行', 'star'],
};

export function entryPlate(theme: string, kind: string): Drawing {
  const { plate, mood } = lookOf(theme);
  return plateOf(ENTRIES[kind] ?? ENTRIES[1], plate, mood.disc);
}

/** A plate of lacquer for one of an event's screens, with the thing that it is about before a small disc. */
export function plateOf([name, line, thing]: Entry, plate: readonly [string, string], moon: string): Drawing {
  const [w, h] = [310, 152];
  const frame = bitten(5, 5, w - 10, h - 14, 18);
  const body =
    shape(bitten(5, 9, w - 10, h - 14, 18), ink[900], 'opacity=".5"') +
    shape(frame, wash([0, plate[0]], [1, plate[1]]), `stroke="${gold[700]}" stroke-width="3.4"`) +
    shape(bitten(13, 13, w - 26, h - 30, 13), 'none', `stroke="${gold[300]}" stroke-width="1.6"`) +
    circle(80, 72, 50, moon, 'opacity=".92"') +
    circle(80, 72, 56, 'none', `stroke="${gold[100]}" stroke-width="1.4" opacity=".7"`) +
    object(thing, 80, 72, 1.42) +
    text(146, 58, name, { size: 35, color: gold[100], rim: ink[900], rimWidth: 6 }) +
    text(147, 100, line, { size: 21, color: paper[100] });
  return { width: w, height: h, body };
}

/** Whoever hasn't been chosen yet: a straw hat and a cloak, and nothing more to be seen. */
export function stranger(): Drawing {
  const edge = `stroke="${paper[50]}" stroke-width="7" stroke-linejoin="round"`;
  const cloak = 'M200 150C300 170 340 330 366 640Q200 690 34 640C60 330 100 170 200 150Z';
  const hat = 'M20 170Q120 150 200 40Q280 150 380 170Q200 232 20 170Z';
  const body =
    shape(cloak, wash([0, ink[700]], [1, ink[900]]), edge) +
    shape('M200 210L176 640H224Z', ink[900], 'opacity=".6"') +
    shape(hat, wash([0, '#8A6A3C'], [1, '#4A3620']), edge) +
    text(200, 400, '？', { size: 170, align: 'middle', color: gold[300], rim: ink[900], rimWidth: 12 });
  return { width: 400, height: 690, body };
}
