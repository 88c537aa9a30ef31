/** Small parts of fights: bars over heads, and what the player presses. Their names say less than what they must look like. */
import { circle, type Drawing, rect, shape, text, wash } from './draw';
import { numberArt } from './lettering';
import { gold, ink, lacquer, onDark, paper, seal } from './tokens';
import { bitten } from './ui';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });
const line = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;

/** Life of the own side, of the other one, and morale. */
const bar = (width: number, height: number, light: string, deep: string): Drawing =>
  picture(width, height, rect(0, 0, width, height, wash([0, light], [1, deep]), 3));

/** A round button with two characters, in one of three moods. */
const round = (label: string, mood: 'usual' | 'on' | 'off' = 'usual'): Drawing => {
  const [ring, color] = { usual: [gold[300], onDark.text], on: [seal[300], seal[300]], off: [ink[500], ink[300]] }[
    mood
  ];
  const face = circle(52, 52, 48, ink[900], line(ring!, 4));
  return picture(
    104,
    104,
    face + text(52, 53, label, { size: label.length > 2 ? 28 : 34, align: 'middle', color: color! }),
  );
};

const lock = (size: number): string => {
  const [x, y, w] = [size * 0.24, size * 0.46, size * 0.52];
  const bow = `<path d="M${size * 0.34} ${y}V${size * 0.34}a${size * 0.16} ${size * 0.16} 0 0 1 ${size * 0.32} 0V${y}" fill="none" ${line(gold[300], size * 0.08)}/>`;
  return bow + rect(x, y, w, size * 0.36, gold[500], size * 0.06, line(ink[900], 2));
};

const ball = circle(73, 73, 69, lacquer[900], line(gold[300], 4)) + circle(73, 73, 65, ink[900], 'opacity=".5"');

const parts: Record<string, () => Drawing | null> = {
  // Over heads
  hp_new_bg: () => picture(84, 20, rect(0, 0, 84, 20, ink[900], 10, line(gold[500], 1.5))),
  hp_own: () => bar(78, 8, '#B5E07A', '#5E9C3A'),
  hp_other: () => bar(78, 8, seal[300], seal[500]),
  hp_morale: () => bar(78, 8, '#FFD08A', '#F08B2E'),

  // Rounds, and the wait for a choice, with room for its seconds
  round_bg: () => picture(120, 40, rect(0, 0, 120, 40, ink[900], 20, `opacity=".62" ${line(gold[500], 1.5)}`)),
  title_wait_major: () => {
    const style = { size: 32, color: gold[100], rim: ink[900], align: 'middle' as const };
    return picture(320, 52, text(76, 26, '選擇技能', style) + text(258, 26, '秒', style));
  },

  // Numbers
  num_wait_major: () => numberArt('yellow_brown_52'),
  num_morale: () => numberArt('yellow_brown_30'),
  round_num: () => numberArt('yellow_26'),

  // Qi and morale
  qi_ground: () => picture(146, 146, ball),
  heti_lock: () => picture(128, 128, circle(64, 64, 62, ink[900], `opacity=".55" ${line(ink[500], 3)}`)),
  lock_green_small: () => picture(52, 52, lock(52)),
  morale_bg: () => picture(720, 30, rect(0, 0, 720, 30, ink[900], 0, 'opacity=".7"')),
  morale_bar: () => bar(400, 16, '#FFD08A', '#F08B2E'),

  // Skills
  skill_mask: () => picture(90, 90, circle(45, 45, 41, ink[900], 'opacity=".58"')),
  skill_morale_bg: () => picture(64, 26, rect(0, 0, 64, 26, ink[900], 13, `opacity=".85" ${line(gold[500], 1.5)}`)),
  normal_skill: () => picture(64, 26, text(32, 13, '普攻', { size: 18, align: 'middle', color: onDark.text })),
  label_bg: () => picture(60, 24, rect(0, 0, 60, 24, lacquer[700], 12, line(gold[500], 1.5))),
  empty: () => picture(74, 74, shape(bitten(4, 4, 66, 66, 10), ink[900], `opacity=".45" ${line(gold[500], 1.5)}`)),
  die: () => picture(60, 60, text(30, 30, '亡', { size: 44, align: 'middle', color: seal[300], rim: ink[900] })),
  buff_chaos_icon: () =>
    picture(60, 60, text(30, 30, '亂', { size: 44, align: 'middle', color: paper[50], rim: ink[900] })),
  buff_kuang_icon: () =>
    picture(60, 60, text(30, 30, '狂', { size: 44, align: 'middle', color: seal[300], rim: ink[900] })),
  buff_revolt_icon: () =>
    picture(60, 60, text(30, 30, '叛', { size: 44, align: 'middle', color: paper[50], rim: ink[900] })),

  // Buttons
  button_speed_gray: () => round('1倍', 'off'),
  button_speed_1: () => round('1倍'),
  button_speed_2: () => round('2倍', 'on'),
  button_speed_3: () => round('3倍', 'on'),
  btn_auto_fight: () => round('自動', 'on'),
  btn_manual_fight: () => round('自動'),
  btn_manual_fight_gray: () => round('自動', 'off'),
  btn_quick_end_fight: () => round('略過'),
  btn_quick_end_fight_gray: () => round('略過', 'off'),
  btn_give_up_fight: () => round('撤退'),
};

/** Those that the client names in parts, so that nobody finds them in its code. */
export const fightPartNames = Object.keys(parts);

/** By the last part of an address, without its ending. */
export const fightPart = (name: string): Drawing | null => parts[name]?.() ?? null;
