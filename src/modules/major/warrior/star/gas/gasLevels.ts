import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

export const LEVELS_A_FLOOR = 5;
const NUMERALS = '一二三四五六七八九十';

export const nextRaise = ({ warrior, gasStage, gasLevel }: WarriorFormState) =>
  warrior.getNextWarriorGasTemplate(gasStage, gasLevel);

/** The level under way, counted from 1. At the end it is the last one. */
export const shownLevel = (form: WarriorFormState): number => form.gasLevel + (nextRaise(form) ? 1 : 0);

/** As "第2層·七重". */
export const levelName = (level: number): string =>
  `第${Math.ceil(level / LEVELS_A_FLOOR)}層·${NUMERALS[level - 1] ?? level}重`;

export const pentagonUrl = (lit: number) => `ui/bg/gas_formation_${lit}.png`;
