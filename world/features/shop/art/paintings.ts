import { at, between, clipped, column, type Drawing, pts, random, rect, shape, stroked, text } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count, wings } from '../../../art/marks';
import { type ObjectName, object } from '../../../art/object';
import { ground, landscape, type Mood, mistBand, moods } from '../../../art/scene';
import { bamboo, house, pine, plum, shadow, stone } from '../../../art/scenery';
import { gold, ink } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { jadeChest } from './treasures';

/** The grounds of the market, of the VIP pages and of the offers' posters. */

const isDark = (mood: Mood) => mood === moods.night || mood === moods.dusk;

/** Lanterns on a cord that sags between two points. */
export function lanternString(x0: number, x1: number, y: number, sag: number, lanterns: number): string {
  const hung = count(lanterns, (i) => {
    const t = (i + 0.5) / lanterns;
    return object('lantern', x0 + (x1 - x0) * t, y + 4 * sag * t * (1 - t) + 20, 0.72);
  });
  return stroked(`M${x0} ${y}Q${(x0 + x1) / 2} ${y + 2 * sag} ${x1} ${y}`, ink[900], 2.4) + hung.join('');
}

/** The street around the stall. Its roofs look over the stall's own on every stage. */
export function market(): Drawing {
  const mood = moods.dusk;
  const body =
    rect(0, 0, 720, 1580, mood.ground) +
    landscape(720, 640, mood, 'market', 0.66, { x: 540, y: 150, r: 70 }) +
    ground(720, 480, 1580, mood, [], 'market') +
    house(70, 560, 1.5, 'left', { floors: 3, lit: true, sign: '布莊' }) +
    house(660, 580, 1.5, 'right', { floors: 3, lit: true, sign: '藥鋪' }) +
    lanternString(-10, 730, 56, 30, 7);
  return { width: 720, height: 1580, body };
}

const skyLanterns = (seed: string) => {
  const r = random(`lanterns${seed}`);
  return count(6, (i) => object('lantern', 70 + i * 116, between(r, 170, 400), between(r, 0.5, 0.95))).join('');
};

const cranes = () =>
  pts('150 470, 260 420, 330 490')
    .map(([x, y], i) => at(x, y, wings(0.15 * i, '', true), 0.7 - i * 0.12))
    .join('');

/** A page's head shows its foot: 300 of it on the shortest stage, and up to all on the tallest. */
export function head(name: string, mood: Mood, sun: { x: number; y: number; r: number }, things: string): Drawing {
  const body =
    rect(0, 0, 720, 1000, mood.sky[0]) +
    mistBand(-60, 190, 380, mood.mist, name, 0.35) +
    at(0, 240, landscape(720, 800, mood, name, 0.72, { ...sun, y: sun.y - 240 })) +
    mistBand(400, 330, 360, mood.mist, `${name}b`, 0.35) +
    (isDark(mood) ? skyLanterns(name) : cranes()) +
    at(0, -24, things) +
    mistBand(300, 944, 460, mood.mist, name, 0.6);
  return { width: 720, height: 1000, body };
}

export const heads: Record<string, () => Drawing> = {
  recharge: () =>
    head(
      'recharge',
      moods.dawn,
      { x: 500, y: 800, r: 104 },
      plum(690, 960, 1.4, 'recharge') +
        at(560, 960, jadeChest(), 1.35) +
        at(446, 972, hero(5), 1.15) +
        object('ingot', 660, 945, 1),
    ),
  power: () =>
    head(
      'power',
      moods.night,
      { x: 420, y: 790, r: 90 },

      pine(700, 950, 1.2, moods.night, 'power') +
        house(570, 960, 1.25, 'power', { floors: 2, lit: true, sign: '貴賓樓' }) +
        at(432, 972, hero(2), 0.95),
    ),
  month: () =>
    head(
      'month',
      moods.night,
      { x: 420, y: 660, r: 190 },
      bamboo(690, 990, 1.5, moods.night, 'month') + plum(204, 1024, 1.1, 'month', '#F6E3AF'),
    ),
  privilege: () =>
    head('privilege', moods.dusk, { x: 420, y: 760, r: 150 }, pine(700, 990, 1.4, moods.dusk, 'privilege')),
};

const WIDTH = 648;

const LETTERS = { color: gold[100], rim: ink[900] };
const slogan = (x: number, y: number, words: string) => column(x, y, words, { size: 66, ...LETTERS });
/** In lines, at the left of a poster. */
const headline = (y: number, ...lines: string[]) =>
  lines.map((words, i) => text(36 + i * 24, y + i * 72, words, { size: 60, ...LETTERS })).join('');

/** In two layers, between which the client turns its rays. */
interface Poster {
  back: Drawing;
  front: Drawing;
}

function poster(
  name: string,
  height: number,
  mood: Mood,
  sun: { x: number; y: number; r: number },
  things = '',
): Poster {
  const view =
    landscape(WIDTH, height * 1.12, mood, name, 0.66, sun) +
    mistBand(-50, height - 64, 300, mood.mist, name, isDark(mood) ? 0.4 : 0.8);
  const outline = bitten(1.5, 1.5, WIDTH - 3, height - 3, 13);
  const layer = (body: string) => ({
    width: WIDTH,
    height,
    body: clipped(outline, body) + stroked(outline, gold[700], 3),
  });
  return { back: layer(view), front: layer(things) };
}

/** Presents in a heap around a point. */
export const presents = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    shadow(0, 0, 300) +
      object('gourd', 108, -52, 1.8) +
      object('scroll', -104, -30, 1.6) +
      object('box', 0, -78, 3.2) +
      object('ingot', -56, -10, 1.2) +
      object('pouch', 72, -22, 1.3),
    scale,
  );

/** For what a platform gives: the thing that it asks for stands before the sun. */
const errand = (name: string, mood: Mood, thing: ObjectName, ...words: string[]) =>
  poster(
    name,
    340,
    mood,
    { x: 470, y: 176, r: 104 },
    plum(640, 350, 1.1, name) +
      object(thing, 480, 150, 2.4) +
      at(386, 330, hero(name), 0.8) +
      presents(500, 326, 0.5) +
      headline(126, ...words),
  );

export const posters: Record<string, () => Poster> = {
  first: () =>
    poster(
      'first',
      600,
      moods.dawn,
      { x: 324, y: 230, r: 150 },
      plum(640, 630, 1.3, 'first') + stone(80, 590, 1.2, 3) + slogan(574, 96, '首儲贈俠'),
    ),
  today: () =>
    poster(
      'today',
      380,
      moods.dusk,
      { x: 470, y: 186, r: 112 },
      lanternString(240, 660, 30, 24, 4) +
        shadow(530, 348, 240) +
        at(540, 346, jadeChest('today'), 1.4) +
        at(392, 350, hero(110133), 0.9) +
        headline(130, '今日儲值', '今日有禮'),
    ),
  feast: () =>
    poster(
      'feast',
      380,
      moods.dusk,
      { x: 470, y: 170, r: 112 },
      lanternString(240, 580, 30, 24, 4) +
        at(392, 322, hero(110118), 0.8) +
        at(580, 322, hero(110115), 0.82) +
        shape('M338 292H632L614 312H356Z', '#B9794A', `stroke="${ink[900]}" stroke-width="2.4"`) +
        shape('M352 312H618V330H352ZM372 330H392V372H372ZM578 330H598V372H578Z', '#7A3E27') +
        object('jar', 396, 268, 0.9) +
        object('fish', 458, 280, 0.95) +
        object('bowl', 518, 272, 0.95) +
        object('peach', 566, 276, 0.7) +
        object('tea', 602, 278, 0.7) +
        headline(120, '客棧開席', '好酒好菜'),
    ),
  open: () =>
    poster(
      'open',
      380,
      moods.dawn,
      { x: 470, y: 186, r: 112 },
      plum(640, 388, 1.2, 'open') +
        shadow(540, 348, 220) +
        presents(540, 346, 0.82) +
        at(392, 350, hero(110119), 0.9) +
        headline(130, '開服儲值', '日日有禮'),
    ),
  limit: () =>
    poster(
      'limit',
      380,
      moods.dusk,
      { x: 440, y: 186, r: 112 },
      lanternString(240, 660, 30, 24, 5) +
        shadow(430, 350, 190) +
        at(430, 348, jadeChest('limit'), 1.2) +
        headline(116, '限時累儲', '層層有禮'),
    ),
  after: () => poster('after', 560, moods.night, { x: 410, y: 262, r: 150 }, pine(650, 580, 1.3, moods.night, 'after')),
  delivery: () =>
    poster(
      'delivery',
      440,
      moods.night,
      { x: 452, y: 220, r: 124 },
      lanternString(250, 660, 34, 26, 4) + presents(452, 396, 1.15),
    ),
  zero: () =>
    poster(
      'zero',
      380,
      moods.day,
      { x: 470, y: 180, r: 112 },
      bamboo(640, 390, 1.2, moods.day, 'zero') +
        shadow(480, 342, 260) +
        at(480, 340, jadeChest('zero'), 1.8) +
        headline(136, '今日買下', '明日全返'),
    ),
  recommend: () =>
    poster(
      'recommend',
      250,
      moods.dawn,
      { x: 500, y: 130, r: 80 },
      plum(636, 270, 1, 'recommend') +
        at(430, 246, hero(110130), 0.86) +
        presents(536, 238, 0.55) +
        headline(104, '精挑細選', '物超所值'),
    ),
  share: () =>
    poster(
      'share',
      520,
      moods.dawn,
      { x: 430, y: 250, r: 150 },
      plum(650, 540, 1.4, 'share') +
        object('letter', 300, 110, 1) +
        object('letter', 560, 84, 0.8) +
        shadow(430, 452, 320) +
        at(372, 450, hero(110104), 1.5) +
        at(504, 452, hero(110107), 1.5) +
        headline(170, '一人江湖', '不如同行'),
    ),
  survey: () => errand('survey', moods.dawn, 'scroll', '江湖問卷', '答有好禮'),
  home: () => errand('home', moods.day, 'hall', '加到首頁', '即得好禮'),
  sidebar: () => errand('sidebar', moods.day, 'flag', '側欄進入', '即得好禮'),
  collect: () => errand('collect', moods.night, 'star', '收藏遊戲', '即得好禮'),
  club: () => errand('club', moods.dawn, 'chat', '圈中一敘', '日日有禮'),
  account: () => errand('account', moods.day, 'letter', '江湖消息', '搶先知曉'),
};
