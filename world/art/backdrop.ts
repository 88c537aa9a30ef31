/** Painted grounds behind screens and fights. Their names choose the time of day and what stands in them. */
import { demon } from './demon';
import {
  at,
  between,
  clipped,
  type Drawing,
  type Point,
  pick,
  pts,
  type Random,
  random,
  rect,
  stroked,
  text,
  wash,
} from './draw';
import { hero } from './hero';
import { type ObjectName, objects } from './object';
import { disc, fog, ground, landscape, type Mood, mistBand, moods, mountains, water } from './scene';
import { bamboo, boat, fence, house, lamp, ledge, pine, plum, shadow, stone } from './scenery';
import { gold, ink, paper } from './tokens';
import { bitten, sealMark } from './ui';

type Sizes = Record<string, [width: number, height: number]>;
/** Screens rely on the size of these; all others fill the stage. */
const sizes: Sizes = {
  area_battle_rank_1_top: [266, 286],
  clan_battle_bg: [720, 750],
  clan_battle_title: [720, 240],
  clan_list_top_bg: [720, 324],
  contest_login_shading: [720, 124],
  daily_bg: [720, 1133],
  daily_title: [720, 126],
  dragon_chain_bg: [510, 640],
  feature_foreshow_bg: [720, 1070],
  festival_money_info_img_newyear: [608, 536],
  festival_money_title_newyear: [420, 164],
  merge_lottery_bg: [720, 660],
  monster_exchange_newyear: [720, 378],
  monster_gift_bg: [720, 378],
  quests_chapter_info_top: [720, 100],
  rank_top3_bg: [656, 364],
  season_bottom: [534, 386],
  season_top: [700, 486],
  swop_buy_strip: [694, 60],
  sword_fight_sotp_bg: [720, 170],
  yaohe_full_bg: [792, 766],
};

const times: [words: RegExp, mood: keyof typeof moods][] = [
  [/lottery|festival|lantern|night|newyear|yama|devil|dream|treasure|wheel/, 'night'],
  [/fight|battle|boss|demon|apex|dragon|sword|arena|result|match/, 'dusk'],
  [/login|recharge|gift|daily|week|month|vip|major|warrior/, 'dawn'],
  [/./, 'day'],
];
export const moodOf = (name: string): Mood => moods[times.find(([words]) => words.test(name))![1]];
const isDark = (mood: Mood) => mood === moods.night || mood === moods.dusk;

/** A few things on both sides of the ground, the far ones first. */
function sides(w: number, top: number, bottom: number, mood: Mood, r: Random) {
  const lit = isDark(mood);
  const rows = Math.max(1, Math.round((bottom - top) / 260));
  const things = [pine, plum, bamboo, house, stone, lamp];
  return Array.from({ length: rows * 2 }, (_, i) => {
    const y = top + ((Math.floor(i / 2) + between(r, 0.2, 0.8)) / rows) * (bottom - top);
    const inset = between(r, 0.02, 0.17) * w;
    const x = i % 2 ? w - inset : inset;
    const seed = Math.floor(r() * 1000);
    const draw = pick(r, things);
    const body =
      draw === house
        ? house(i % 2 ? w - 118 : 118, y, between(r, 1.1, 1.35), seed, {
            floors: pick(r, [1, 1, 2, 3]),
            lit,
            sign: pick(r, ['茶寮', '客棧', '藥鋪']),
          })
        : draw === lamp
          ? lamp(x + (i % 2 ? -70 : 70), y, 1, lit)
          : draw === plum
            ? plum(x, y, 1.3, seed)
            : draw === stone
              ? stone(x + (i % 2 ? -60 : 60), y, 1, seed)
              : (draw as typeof pine)(x, y, 1.3, mood, seed);
    return { y, body };
  })
    .sort((a, b) => a.y - b.y)
    .map(({ body }) => body)
    .join('');
}

const trail = (w: number, top: number, bottom: number, r: Random): Point[] => {
  const h = bottom - top;
  const x = () => between(r, 0.3, 0.7) * w;
  return pts(`${x()} ${bottom + 60}, ${x()} ${top + h * 0.7}, ${x()} ${top + h * 0.36}, ${x()} ${top + 20}`);
};

/** Where fights happen: open ground under a large disc. */
export function battlefield(name: string, width = 720, height = 1580): Drawing {
  const r = random(`battle${name}`);
  const mood = /^\d+$/.test(name) ? moods[pick(r, ['dusk', 'dawn', 'night', 'day'] as const)] : moodOf(`${name}fight`);
  const horizon = height * 0.27;
  // The path parts the two sides, and whatever grows keeps to the corners that they leave free.
  const path = pts(`-80 ${height * 0.62}, 190 ${height * 0.54}, 520 ${height * 0.45}, ${width + 90} ${height * 0.39}`);
  const seed = () => Math.floor(r() * 1000);
  const tree = (x: number, y: number, size: number) =>
    pick(r, [() => pine(x, y, size, mood, seed()), () => bamboo(x, y, size, mood, seed())])();
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, mood.ground) +
      landscape(width, height * 0.4, mood, name, 0.56, {
        x: between(r, 0.6, 0.76) * width,
        y: height * 0.155,
        r: 104,
      }) +
      ground(width, horizon - 96, height, mood, path, name) +
      stone(width * 0.76, height * 0.32, 0.7, seed()) +
      tree(width * 0.9, height * 0.37, 1.15) +
      plum(width * 0.12, height * 0.7, 1.25, seed()) +
      stone(width * 0.3, height * 0.73, 0.9, seed()) +
      tree(width * 0.96, height * 0.86, 1.35),
  };
}

/** What lies before the fighters: nothing but mist at the foot, so that it never hides anybody. */
export function foreground(name: string, width = 720, height = 1580): Drawing {
  const mood = moodOf(name);
  const mist =
    mistBand(-90, height - 150, 420, mood.mist, `${name}a`, 0.6) +
    mistBand(430, height - 90, 380, mood.mist, name, 0.6);
  return { width, height, body: mist };
}

/** Behind words without a speaker: the moon above them, hills below, and nothing in the middle. */
export function preludeNight(width = 720, height = 1580): Drawing {
  const mood = moods.night;
  const hills = (foot: number, tall: number, color: string, alpha: number) =>
    mountains(width, foot, tall, color, `prelude${foot}`, { alpha, peaks: 4 });
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, ink[900]], [0.5, mood.sky[0]], [0.85, mood.sky[1]])) +
      disc(490, 420, 96, mood, 'prelude') +
      mistBand(250, 462, 330, mood.mist, 'moon', 0.5) +
      hills(1300, 360, mood.hill, 0.6) +
      fog(width, 1130, 260, mood.mist, 0.5) +
      hills(1460, 330, ink[900], 0.9) +
      mistBand(-60, 1250, 420, mood.mist, 'hills', 0.35) +
      rect(0, 1280, width, height - 1280, wash([0, ink[900], 0], [0.6, ink[900]])),
  };
}

/** Paper with faint hills, for screens full of rows. */
const sheet = (w: number, h: number, seed: string) =>
  rect(0, 0, w, h, wash([0, '#E6DABB'], [1, '#CDBB92'])) +
  mountains(w, h - 40, h * 0.3, '#3C5A62', seed, { alpha: 0.25 });

function stage(name: string, w: number, h: number): string {
  const r = random(`backdrop${name}`);
  const mood = moodOf(name);
  const sun = { x: between(r, 0.25, 0.75) * w, y: h * 0.24, r: Math.min(w * 0.18, h * 0.14) };
  const far = landscape(w, h * 0.72, mood, name, 0.6, sun);
  const top = h * 0.46;
  if (/lake|river|ferry|fish|water|boat/.test(name)) {
    const shore = pts(`-20 ${h * 0.84}, ${w * 0.24} ${h * 0.82}, ${w * 0.6} ${h * 0.72}, ${w + 20} ${h * 0.69}`);
    return (
      far +
      ground(w, top, h, mood, trail(w, top, h * 0.76, r), name) +
      water(shore, h, mood, name) +
      house(130, h * 0.62, 1.35, name, { floors: 2, sign: '茶寮' }) +
      pine(w * 0.9, h * 0.6, 1.3, mood, name) +
      fence(-30, h * 0.74, 150) +
      boat(w * 0.74, h * 0.84, 1.1)
    );
  }
  return far + ground(w, top, h, mood, trail(w, top, h, r), name) + sides(w, h * 0.58, h * 0.97, mood, r);
}

/** Wide pictures over lists and behind titles: a view, a disc, one thing that the name speaks of. */
function headpiece(name: string, w: number, h: number, thing?: ObjectName): string {
  const mood = moodOf(name);
  const sun = { x: w * 0.72, y: h * 0.46, r: h * 0.3 };
  const view = landscape(w, h * 1.1, mood, name, 0.62, sun);
  return (
    view +
    (thing ? at(sun.x, sun.y, objects[thing], h / 220) : '') +
    mistBand(w * 0.04, h * 0.72, w * 0.4, mood.mist, name, 0.8)
  );
}

/** A thing as large as the sun behind it, over misty hills. */
export function outlook(name: string, thing: string, width = 616, height = 400): Drawing {
  const mood = moodOf(name);
  const sun = { x: width / 2, y: height * 0.44, r: height * 0.34 };
  const view =
    landscape(width, height, mood, name, 0.66, sun) +
    at(sun.x, sun.y, thing, height / 130) +
    mistBand(width * 0.06, height * 0.72, width * 0.42, mood.mist, name, 0.85) +
    mistBand(width * 0.56, height * 0.84, width * 0.4, mood.mist, `${name}b`, 0.85);
  const frame = stroked(bitten(1.5, 1.5, width - 3, height - 3, 13), gold[700], 3);
  return { width, height, body: clipped(bitten(0, 0, width, height, 14), view) + frame };
}

/** Pictures of screens that are as large as a painting. */
export const isPainting = (name: string) => name in sizes;

/** The best players stand before it, so nothing else does. */
const PODIUM = 'rank_top3_bg';

/** By its file name without the ending. */
export function backdrop(name: string, spokenOf?: ObjectName): Drawing {
  const thing = name === PODIUM ? undefined : spokenOf;
  const [width, height] = sizes[name] ?? [720, 1580];
  if (height < 500) {
    const body = clipped(bitten(0, 0, width, height, 14), headpiece(name, width, height, thing));
    return {
      width,
      height,
      body:
        width < 720
          ? body + stroked(bitten(1.5, 1.5, width - 3, height - 3, 13), gold[700], 3)
          : headpiece(name, width, height, thing),
    };
  }
  const plain = /common|white|info|list|notice|talent|quests|preview/.test(name);
  return { width, height, body: plain ? sheet(width, height, name) : stage(name, width, height) };
}

/** The game's name, set top to bottom where the shortest stage still shows all of it. */
function gameName(x: number, y: number): string {
  const style = { size: 134, align: 'middle' as const, color: ink[900], rim: paper[50], rimWidth: 16 };
  const letters = [...'霽山錄'].map((letter, i) => text(x, y + i * 138, letter, style)).join('');
  return letters + sealMark(x, y + 378, '墨', 54);
}

/** The picture behind the login, where the game shows what it is about. */
export function loginPicture(width = 720, height = 1580): Drawing {
  const m = moods.dawn;
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, m.sky[0]], [1, m.sky[1]])) +
      disc(322, 520, 222, m, 'login') +
      mountains(width, 900, 500, m.hill, 'l1', { alpha: 0.26, peaks: 4, steep: 0.9 }) +
      fog(width, 640, 300, m.mist, 0.9) +
      at(334, 850, demon(8, 0, 'brute'), 2.75) +
      fog(width, 690, 260, m.mist, 1) +
      mountains(width, 1010, 260, m.hill, 'l2', { alpha: 0.6, peaks: 5 }) +
      fog(width, 850, 200, m.mist, 0.95) +
      mountains(width, 1170, 240, m.hill, 'l9', { alpha: 0.9, peaks: 4, steep: 1.6 }) +
      ledge(120, 900, 270, m, 1) +
      pine(48, 906, 1.25, m, 4) +
      shadow(170, 898, 70) +
      at(170, 898, hero(2), 0.84) +
      mistBand(360, 800, 400, m.mist, 2) +
      mistBand(-80, 1000, 420, m.mist, 5) +
      fog(width, 960, 400, m.mist, 1) +
      fog(width, 1000, 440, m.mist, 1) +
      rect(0, 1220, width, height - 1220, m.mist) +
      gameName(618, 292),
  };
}
