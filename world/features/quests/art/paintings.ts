/** Moments of the story, each painted to any size: for cards, pages, discs and whole screens. */
import { at, clipped, type Drawing, faded, oval, pts, random, rect, stroked, wash } from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import type { Prop } from '../../../art/places/Painting';
import { tree, willow } from '../../../art/places/plants';
import * as things from '../../../art/places/things';
import { ground, landscape, type Mood, mistBand, moods, water } from '../../../art/scene';
import { bamboo, boat, house, lamp, pine, plum, reeds, shadow, stone } from '../../../art/scenery';
import { gold } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const [HERO, WEAVER, MILLER, CLERK, SCALE_MAN, WEASEL, SHADOW] = [
  110101, 110104, 110105, 110107, 110108, 410102, 440107,
];

/** Dreams have a night of their own. */
export const dreaming: Mood = {
  sky: ['#1B1836', '#5A527E'],
  hill: '#171430',
  mist: '#9289B4',
  disc: '#F6E3AF',
  ground: '#4B4770',
  path: '#736C96',
  leaf: '#272A4A',
};

const who = (id: number, x: number, y = 0, facing = 1, size = 0.9) =>
  shadow(x, y, 76 * size) + at(x, y, draw(beingOf(String(id))), `${facing * size} ${size}`);
const put = ({ body }: Prop, x: number, y: number, size = 1) => at(x, y, body, size);
const pond = (x: number, y: number, { hill, mist }: Mood) =>
  oval(x, y, 104, 24, wash([0, hill, 0.5], [1, hill, 0.85]), `stroke="${mist}" stroke-width="4"`);
const beacon = (x: number, y: number, lit: boolean) => at(x, y, things.ferryLamp(lit), 1.15);

interface Moment {
  mood: Mood;
  byWater?: boolean;
  /** Drawn around the middle of the foot line. What matters stands within 120 of it, so that narrow cuts show it. */
  cast(mood: Mood): string;
}

const moments = {
  ferry: {
    mood: moods.dusk,
    byWater: true,
    cast: (m) =>
      put(things.steelyard(), -220, -30) +
      reeds(290, -30, 1, m, 1) +
      beacon(10, -50, false) +
      who(SCALE_MAN, 74, -6, -1) +
      who(HERO, -66, 10) +
      boat(230, 66, 0.9),
  },
  reeds: {
    mood: moods.day,
    byWater: true,
    cast: (m) =>
      [-280, -190, -90, 20, 130, 250].map((x, i) => reeds(x, -56 + (i % 2) * 16, 1.5, m, i)).join('') +
      put(things.jars(), -190, 20, 0.8) +
      who(WEASEL, 66, -4, -1, 0.62) +
      who(WEAVER, -58, 10) +
      put(things.egret(), 250, 50),
  },
  mill: {
    mood: moods.dusk,
    cast: (m) =>
      pine(-250, -50, 1.7, m, 3) +
      put(things.cottage(), 250, -60, 0.8) +
      faded(0.9, who(SHADOW, 40, -60, -1, 1.3)) +
      put(things.millstones(70), 70, 16) +
      put(things.sacks(), -190, 20) +
      who(MILLER, -62, 18),
  },
  lantern: {
    mood: moods.night,
    byWater: true,
    cast: () =>
      house(-240, -56, 1.15, 4, { floors: 2, lit: true, sign: '渡口' }) +
      beacon(40, -30, true) +
      who(SCALE_MAN, -150, 6) +
      who(HERO, -56, 14) +
      boat(210, 62),
  },
  sail: {
    mood: moods.dawn,
    byWater: true,
    cast: () => put(willow(random('sail')), -250, -30, 0.85) + put(things.sail(1.5), 100, 56) + who(MILLER, -72, 8),
  },
  pass: {
    mood: moods.day,
    cast: (m) =>
      pine(80, -40, 2.1, m, 8) +
      bamboo(-230, -30, 1.4, m, 2) +
      put(things.signpost('霽山'), 220, 0) +
      stone(90, 26, 1, 1) +
      who(HERO, -46, 12),
  },
  town: {
    mood: moods.night,
    cast: () =>
      house(-240, -50, 1.1, 1, { floors: 2, lit: true }) +
      house(240, -50, 1.1, 2, { lit: true }) +
      house(0, -40, 1.25, 3, { floors: 3, lit: true, sign: '紙城' }) +
      lamp(130, 24, 1.2, true) +
      who(HERO, -90, 30, 1, 0.7),
  },
  summit: {
    mood: moods.dawn,
    cast: (m) => pine(-230, -30, 1.6, m, 5) + plum(70, -30, 2.1, 7) + put(things.shrine(), 200, 0) + who(HERO, -56, 14),
  },
  /** The lamp is lit, and the boat is still far out. */
  waiting: {
    mood: moods.dusk,
    byWater: true,
    cast: (m) =>
      reeds(-270, -16, 1.2, m, 4) +
      beacon(-40, -46, true) +
      put(things.sail(0.5), 262, -34) +
      who(SCALE_MAN, -150, -2) +
      who(HERO, 30, 6),
  },
  vigil: {
    mood: dreaming,
    cast: () =>
      put(things.cottage(true), -230, -56, 0.9) +
      plum(250, -20, 1.7, 2) +
      lamp(-14, -24, 2, true) +
      who(WEAVER, 84, 8, -1) +
      who(HERO, -76, 12),
  },
  twins: {
    mood: dreaming,
    byWater: true,
    cast: (m) =>
      reeds(-220, -10, 1.3, m, 2) + beacon(0, -50, true) + faded(0.6, who(HERO, 84, 0, -1)) + who(HERO, -80, 10),
  },
  goose: {
    mood: moods.dawn,
    cast: (m) =>
      put(tree(random('goose'), ['#E9A552', '#C2742F']), 200, -50) +
      house(-220, -50, 1.1, 6, { sign: '帳房' }) +
      who(CLERK, -56, 4) +
      pond(96, 14, m) +
      put(things.goose(), 96, 16, 1.5),
  },
} satisfies Record<string, Moment>;

export type MomentName = keyof typeof moments;
export const isMoment = (name: string): name is MomentName => name in moments;

interface Cut {
  /** Of the figures. */
  scale: number;
  /** How far above the lower edge they stand. */
  foot: number;
  /** In place of the moment's own light. */
  mood?: Mood;
}

/** Hills keep their shape in a narrow cut: they are painted this wide, and at most this high. */
const HILLS = { width: 720, height: 900, foot: 0.74 };

export function painting(name: MomentName, width: number, height: number, cut: Cut): Drawing {
  const moment: Moment = moments[name];
  const { scale, mood = moment.mood } = cut;
  const [w, h] = [Math.max(HILLS.width, width / scale), height / scale];
  const [x, y] = [w / 2, h - cut.foot / scale];
  const top = y - 120;
  const hills = Math.max(300, Math.min(HILLS.height, top / HILLS.foot));
  const sky = top - hills * HILLS.foot;
  const sun = { x: x + 40, y: Math.max(hills * 0.3, 80 - sky), r: Math.min(96, hills * 0.2) };
  const shore = pts(`-20 ${y + 110}, ${x - 90} ${y + 62}, ${x + 110} ${y + 22}, ${w + 20} ${y - 24}`);
  const body =
    rect(0, 0, w, h, mood.ground) +
    rect(0, 0, w, Math.max(0, sky) + 1, mood.sky[0]) +
    at(0, sky, landscape(w, hills, mood, name, 0.62, sun)) +
    ground(w, top, h, mood, [], name) +
    (moment.byWater ? water(shore, Math.max(h, y + 160), mood, name) : '') +
    mistBand(x - 330, top - 90, 280, mood.mist, name, 0.6) +
    at(x, y, moment.cast(mood));
  return { width, height, body: at((width - w * scale) / 2, 0, body, scale) };
}

export const framed = ({ width, height, body }: Drawing): Drawing => ({
  width,
  height,
  body:
    clipped(bitten(1, 1, width - 2, height - 2, 11), body) +
    stroked(bitten(1.5, 1.5, width - 3, height - 3, 11), gold[700], 3),
});
