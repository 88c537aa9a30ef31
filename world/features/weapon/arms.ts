/** How a weapon is built. */
export type ArmKind = 'sword' | 'saber' | 'spear' | 'staff' | 'brush' | 'fan';

export interface Arm {
  id: number;
  /** The form that it is made for. */
  formId: number;
  name: string;
  color: number;
  kind: ArmKind;
  /** What it becomes behind its last star. */
  nextId: number;
}

export const [BLUE, PURPLE, ORANGE] = [3, 4, 5];
export const STARS = 6;
const FIRST = 210100001;

type Line = [formId: number, name: string, color: number, kind: ArmKind];

const lines: Line[] = [
  // The protagonist's own line: each is reforged into the next.
  [10101, '青竹劍', BLUE, 'sword'],
  [10101, '寒江劍', PURPLE, 'sword'],
  [10101, '霽月劍', ORANGE, 'sword'],

  [20101, '蒲葉扇', BLUE, 'fan'],
  [20201, '守更槍', BLUE, 'spear'],
  [20401, '撥珠筆', BLUE, 'brush'],
  [20501, '量天秤', BLUE, 'staff'],
  [20601, '夜行刀', PURPLE, 'saber'],
  [21101, '聽雨扇', PURPLE, 'fan'],
  [21201, '提燈杖', PURPLE, 'staff'],
  [21301, '剪影刀', PURPLE, 'saber'],
  [21601, '採藥杖', PURPLE, 'staff'],
  [22101, '潑墨筆', ORANGE, 'brush'],
  [22301, '負山戟', ORANGE, 'spear'],
  [22501, '停雲劍', ORANGE, 'sword'],

  // Made for legendary forms.
  [10103, '焚城刀', ORANGE, 'saber'],
  [23001, '七星杖', ORANGE, 'staff'],
];

const RISING = 2;

export const arms: Arm[] = lines.map(([formId, name, color, kind], i) => ({
  id: FIRST + i,
  formId,
  name,
  color,
  kind,
  nextId: i < RISING ? FIRST + i + 1 : 0,
}));

export const armOf = (name: string): number => arms.find((arm) => arm.name === name)!.id;

/** A weapon's skill with that number, 1 to 3. */
export const armSkill = (kind: ArmKind, number: number): number =>
  4700 + 10 * ['sword', 'saber', 'spear', 'staff', 'brush', 'fan'].indexOf(kind) + number;
/** Stars at which a weapon teaches its skills. */
export const SKILL_STARS = [1, 3, 5];
