/** Parts of fights: the field's cells, bars and words over heads, and what the player presses. Their names say less than what they must look like. */
import {
  at,
  between,
  circle,
  type Drawing,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
  washAcross,
} from '../../../art/draw';
import { banner, numberArt } from '../../../art/lettering';
import { grounds } from '../../../art/skill';
import { element, gold, ink, lacquer, onDark, paper, quality, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { caption } from '../../../art/words';
import { formationCell } from './formation';

type Parts = Record<string, () => Drawing | null>;

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });
const line = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;
const numbered = (count: number, part: (n: number) => [string, () => Drawing]): Parts =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => part(i + 1)));

/** Life of the own side, of the other one, and morale. */
const bar = (width: number, height: number, light: string, deep: string): Drawing =>
  picture(width, height, rect(0, 0, width, height, wash([0, light], [1, deep]), 3));

/** A round button with two characters, in one of three moods. */
const round = (label: string, mood: 'usual' | 'on' | 'off' = 'usual'): Drawing => {
  const [ring, face, color] = {
    usual: [gold[300], ink[900], onDark.text],
    on: [seal[300], seal[700], paper[50]],
    off: [ink[500], ink[900], ink[300]],
  }[mood];
  const size = label.length > 1 ? 37 : 54;
  return picture(
    104,
    104,
    circle(52, 52, 49, face!, line(ring!, 5)) + text(52, 52, label, { size, align: 'middle', color }),
  );
};

const lock = (size: number, color = gold[500]): string => {
  const [x, y, w] = [size * 0.24, size * 0.46, size * 0.52];
  const bow = `M${size * 0.34} ${y}V${size * 0.34}a${size * 0.16} ${size * 0.16} 0 0 1 ${size * 0.32} 0V${y}`;
  return stroked(bow, color, size * 0.08) + rect(x, y, w, size * 0.36, color, size * 0.06, line(ink[900], 2));
};

/** One character that says why a skill can't be used. */
const state = (glyph: string, color: string) =>
  picture(60, 60, text(30, 30, glyph, { size: 44, align: 'middle', color, rim: ink[900] }));

/** Ink that thins out towards the field. It is stretched over the stage's width. */
const shade = (height: number, ...alphas: number[]) => {
  const stops = alphas.map((alpha, i): [number, string, number] => [i / (alphas.length - 1), ink[900], alpha]);
  return picture(64, height, rect(0, 0, 64, height, wash(...stops)));
};

const GOOD = '#B9F08A';
const BAD = '#FF8C74';
const CALM = '#BFE2FF';
const STRONG = '#FFD65A';

/** Words over fighters have the colour of their news. */
const wordColors: Record<string, string> = {
  text_attack_up: STRONG,
  text_furious: STRONG,
  text_morale_up: STRONG,
  text_niepan: STRONG,
  text_defence_up: CALM,
  text_shielded: CALM,
  text_defend: CALM,
  text_fantan: CALM,
  morale_defend: CALM,
  text_defence_down: BAD,
  text_burning: BAD,
  text_morale_down: BAD,
  text_betrayal: BAD,
  text_mending: GOOD,
  text_poisoned: GOOD,
  text_stunned: '#E3C8FF',
  text_hidden: paper[50],
};

function word(name: string, color: string, size = 24): Drawing {
  const value = caption(name);
  const [width, height] = [value.length * size + 10, size + 10];
  const style = { size, align: 'middle' as const, color, rim: ink[900], rimWidth: size / 4.5 };
  return picture(width, height, text(width / 2, height / 2, value, style));
}

const core: Parts = {
  cell_own: () => formationCell('own'),
  cell_other: () => formationCell('other'),
  shade_top: () => shade(90, 0.92, 0.8, 0.5, 0),
  shade_bottom: () => shade(160, 0, 0.42, 0.78, 0.9, 0.96),

  hp_new_bg: () => picture(78, 18, rect(0.75, 0.75, 76.5, 16.5, ink[900], 7, line(gold[500], 1.5))),
  hp_own: () => bar(70, 8, '#B5E07A', '#5E9C3A'),
  hp_other: () => bar(70, 8, seal[300], seal[500]),
  hp_lost: () => bar(70, 8, paper[50], gold[100]),
  hp_morale: () => bar(16, 6, '#FFE09A', '#F0A02E'),

  text_critical: () => word('text_critical', STRONG, 44),
  text_blocked: () => word('text_blocked', CALM, 30),
  text_missed: () => word('text_missed', paper[50], 34),
  ...Object.fromEntries(Object.entries(wordColors).map(([name, color]) => [name, () => word(name, color)])),
};

const seat = (glyph: string, color: string) =>
  picture(
    30,
    30,
    circle(15, 15, 13.5, ink[900], line(color, 2)) + text(15, 15, glyph, { size: 18, align: 'middle', color }),
  );

const before: Parts = {
  // Rounds and waves, and the wait for a choice, with room for its seconds
  round_bg: () => picture(104, 36, shape(bitten(1, 1, 102, 34, 8), lacquer[700], line(gold[500], 1.5))),
  wave_open: () => seat('', ink[500]),
  wave_won: () => seat('勝', gold[100]),
  wave_lost: () => seat('敗', ink[300]),
  title_wait_major: () => {
    const style = { size: 28, color: gold[100], rim: ink[900], align: 'middle' as const };
    const band = washAcross([0, ink[900], 0], [0.14, ink[900], 0.8], [0.86, ink[900], 0.8], [1, ink[900], 0]);
    return picture(292, 52, rect(0, 3, 292, 46, band) + text(92, 26, '選擇技能', style) + text(240, 26, '秒', style));
  },
  fight_title: () => {
    const board = 'M0 0H720V84L708 94H12L0 84Z';
    const versus = text(360, 46, '戰', { size: 52, align: 'middle', color: gold[100], rim: seal[700], rimWidth: 8 });
    const edge = stroked('M0 84L12 94H708L720 84', gold[500], 2);
    return picture(720, 96, shape(board, wash([0, lacquer[500]], [1, lacquer[900]])) + edge + versus);
  },

  // Numbers
  num_wait_major: () => numberArt('yellow_brown_46'),
  num_morale: () => numberArt('yellow_brown_26'),
  round_num: () => numberArt('yellow_26'),

  // Qi and morale
  qi_ground: () => picture(146, 146, circle(73, 73, 69, lacquer[900], line(gold[300], 4))),
  heti_lock: () => picture(128, 128, circle(64, 64, 62, ink[900], `opacity=".7" ${line(ink[500], 3)}`)),
  lock_green_small: () => picture(52, 52, lock(52)),
  morale_bg: () => {
    const part = (i: number) => rect(244.5 + i * 99, 11.5, 95, 15, ink[900], 4, line(gold[700], 1.2));
    return picture(720, 30, [0, 1, 2, 3].map(part).join(''));
  },
  morale_bar: () => {
    const part = (i: number) => rect(2 + i * 99, 2, 92, 12, wash([0, '#FFE09A'], [1, '#F08B2E']), 3);
    return picture(396, 16, [0, 1, 2, 3].map(part).join(''));
  },

  // Skills
  skill_mask: () => picture(90, 90, circle(45, 45, 38, ink[900], 'opacity=".5"')),
  team_mask: () => picture(74, 74, at(37, 37, shape(grounds.team, ink[900], 'opacity=".5"'), 0.85)),
  skill_empty: () => picture(90, 90, circle(45, 45, 35, ink[900], `opacity=".7" ${line(ink[500], 2)}`)),
  skill_morale_bg: () => picture(64, 26, rect(0.75, 0.75, 62.5, 24.5, ink[900], 12, line(gold[500], 1.5))),
  normal_skill: () => picture(64, 26, text(32, 13, '普攻', { size: 18, align: 'middle', color: onDark.text })),
  label_bg: () => picture(60, 24, rect(0.75, 0.75, 58.5, 22.5, lacquer[700], 11, line(gold[500], 1.5))),
  empty: () => picture(74, 74, at(37, 37, shape(grounds.team, ink[900], `opacity=".6" ${line(ink[500], 2)}`), 0.78)),
  die: () => state('亡', seal[300]),
  buff_chaos_icon: () => state('亂', paper[50]),
  buff_kuang_icon: () => state('狂', seal[300]),
  buff_revolt_icon: () => state('叛', paper[50]),

  // Buttons
  button_1_on: () => round('技', 'on'),
  button_1_off: () => round('技'),
  button_2_on: () => round('合', 'on'),
  button_2_off: () => round('合'),
  icon_selected: () => picture(62, 62, circle(31, 31, 29.5, 'none', line(gold[100], 2))),
  button_speed_gray: () => round('1倍', 'off'),
  button_speed_1: () => round('1倍'),
  button_speed_2: () => round('2倍', 'on'),
  button_speed_3: () => round('3倍', 'on'),
  btn_auto_fight: () => round('自動', 'on'),
  btn_manual_fight: () => round('自動'),
  btn_manual_fight_gray: () => round('自動', 'off'),
  btn_quick_end_fight: () => round('略過'),
  btn_quick_end_fight_gray: () => round('略過', 'off'),
  button_replay: () => round('重播'),
  btn_give_up_fight: () => round('撤退'),
};

const slot = (ring: string, ground: string, body = '') =>
  picture(60, 60, circle(30, 30, 28, ground, line(ring, 3)) + body);
const badge = (n: number, ring: string, color: string) =>
  picture(
    24,
    24,
    circle(12, 12, 11, lacquer[900], line(ring, 1.5)) + text(12, 12, n, { size: 18, align: 'middle', color }),
  );

/** Places of spirits. */
const formation: Parts = {
  position_bg: () => {
    const band = washAcross([0, ink[900], 0.6], [0.85, ink[900], 0.45], [1, ink[900], 0]);
    return picture(340, 72, rect(0, 0, 340, 72, band));
  },
  elf_open: () => slot(ink[500], ink[700]),
  elf_lock_item: () => slot(ink[500], ink[900], at(12, 11, lock(36, ink[300]))),
  ...numbered(quality.length, (n) => [`elf_color_${n}`, () => slot(quality[n - 1].line, quality[n - 1].deep)]),
  ...numbered(5, (n) => [`round_num_${n}`, () => badge(n, gold[300], gold[100])]),
  ...numbered(5, (n) => [`round_num_gray_${n}`, () => badge(n, ink[500], ink[300])]),
};

/** A wide stroke of the brush with dry hairs at its edges. */
function stroke(width: number, height: number, color: string, seed: string): string {
  const r = random(seed);
  const y = height / 2;
  const body = ribbon(pts(`2 ${y + 3}, ${width * 0.16} ${y}, ${width * 0.7} ${y - 1}, ${width - 2} ${y - 3}`), [
    height * 0.2,
    height * 0.78,
    height * 0.74,
    height * 0.06,
  ]);
  const hair = (i: number) => {
    const at = y + (i / 5 - 0.5) * height * 0.84;
    const [from, to] = [between(r, 0.03, 0.2) * width, between(r, 0.8, 0.99) * width];
    return shape(
      ribbon(pts(`${from} ${at + 2}, ${width / 2} ${at}, ${to} ${at - 2}`), [0.5, height * 0.08, 0.5]),
      color,
    );
  };
  return shape(body, color) + [0, 1, 2, 3, 4, 5].map(hair).join('');
}

/** What a skill is called, over who uses it. */
export function skillName(name: string): Drawing {
  const width = name.length * 32 + 84;
  const style = { size: 30, align: 'middle' as const, color: gold[100], gap: 2 };
  return picture(width, 52, stroke(width, 52, ink[900], name) + text(width / 2 - 4, 26, name, style));
}

/** Behind those who strike together: night, a disc, and the wind of their coming. */
function teamBand(): Drawing {
  const [width, height] = [840, 420];
  const r = random('team');
  const gust = () => {
    const [x, y, length] = [between(r, -100, width), between(r, 30, height - 30), between(r, 120, 340)];
    const spine = pts(`${x} ${y}, ${x + length * 0.3} ${y}, ${x + length} ${y}`);
    return shape(
      ribbon(spine, [0.5, between(r, 2, 6), 0.5]),
      gold[100],
      `opacity="${between(r, 0.1, 0.4).toFixed(2)}"`,
    );
  };
  return picture(
    width,
    height,
    rect(0, 0, width, height, wash([0, lacquer[900]], [0.6, lacquer[500]], [1, lacquer[900]])) +
      circle(width / 2, height / 2, 186, 'none', `${line(seal[500], 4)} opacity=".6"`) +
      circle(width / 2, height / 2, 168, wash([0, seal[500]], [1, seal[700]])) +
      Array.from({ length: 26 }, gust).join('') +
      [0, height - 6].map((y) => rect(0, y, width, 6, gold[300])).join(''),
  );
}

/** Too large for an atlas. */
const bg: Parts = {
  auto_fight_bg: () => picture(220, 52, stroke(220, 52, ink[900], 'auto')),
  fight_team_band: teamBand,
  fight_wave_won: () => banner('此局得勝'),
  fight_wave_lost: () => banner('此局落敗', 76, ink[700]),
};

/** Buffs are too small for characters: a colour tells what they touch, a mark in which way. */
const UP = 'M8 3L13 9H10V13H6V9H3Z';
const DOWN = 'M8 13L13 7H10V3H6V7H3Z';
const buffMarks: Record<string, [color: string, mark: string]> = {
  101: [seal[500], UP],
  102: [element.water.deep, UP],
  103: [element.water.deep, DOWN],
  115: [ink[500], 'M2 8Q8 2 14 8Q8 14 2 8ZM8 6a2 2 0 1 0 .1 0Z'],
  209: [quality[3].deep, 'M3 5L5 3L8 6L11 3L13 5L10 8L13 11L11 13L8 10L5 13L3 11L6 8Z'],
  213: [seal[700], 'M9 2L4 9H7L6 14L12 6H9Z'],
  231: [element.earth.deep, 'M2 13L6 4L9 9L11 6L14 13Z'],
};

export function buffIcon(name: string): Drawing {
  const [color, mark] = buffMarks[name] ?? [ink[700], 'M8 3L13 8L8 13L3 8Z'];
  const body = rect(0.5, 0.5, 15, 15, color, 3, line(ink[900], 1)) + shape(mark, paper[50], 'fill-rule="evenodd"');
  return picture(48, 48, at(0, 0, body, 3));
}

const parts: Parts = { ...core, ...before, ...formation, ...bg };

/** The client names many of them in pieces, so that nobody finds them in its code. */
export const fightPartNames = {
  core: Object.keys(core),
  before: Object.keys(before),
  formation: Object.keys(formation),
};

/** By the last part of an address, without its ending. */
export const fightPart = (name: string): Drawing | null => parts[name]?.() ?? null;
