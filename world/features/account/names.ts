import { chance } from '@/engine/time/sources';

const SURNAMES = ['秤', '葦', '石', '舟', '燈', '磨', '霜', '鷺', '雲', '橋', '渡', '蘆'];
const BOYS = ['無咎', '三更', '聽濤', '問渠', '折柳', '小滿', '長庚', '見山'];
const GIRLS = ['如晦', '采薇', '照影', '晚晴', '拾螢', '半夏', '青禾', '聞笛'];
const GIRL = 2;

/** Names that nobody may take. */
const refusedNames = new Set(['管理員', '系統']);

/** People of the story. A player's name is taken, too. */
export const storyNames = new Set(['阿蒲', '秤伯', '鵝帳房', '石七']);

/** 6 Chinese characters; Latin ones count half. */
const NAME_WIDTH = 12;
export const widthOf = (name: string) =>
  [...name].reduce((sum, letter) => sum + (letter.charCodeAt(0) > 128 ? 2 : 1), 0);

/** Whether anybody may be called so. */
export const isSoundName = (name: string) => !!name.trim() && !refusedNames.has(name) && widthOf(name) <= NAME_WIDTH;

const pick = (list: string[]) => list[Math.floor(chance() * list.length)];

const nameEach = (given: string[]) => SURNAMES.flatMap((surname) => given.map((name) => surname + name));

/** One that is free. People with two surnames come when all others are here. */
export function randomName(sex: number, isTaken: (name: string) => boolean): string {
  const usual = nameEach(sex === GIRL ? GIRLS : BOYS);
  const free = usual.filter((name) => !isTaken(name));
  return pick(free.length ? free : nameEach(usual).filter((name) => !isTaken(name)));
}
