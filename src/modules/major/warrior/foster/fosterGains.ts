import { GameConfig } from '@/conf/GameConfig';
import { FOSTER_VALUES, type Warrior } from '@/model/meta/warrior/Warrior';

export const FOSTER_ATTRIBUTES = FOSTER_VALUES.map(({ key }) => key);

type Gains = Record<(typeof FOSTER_ATTRIBUTES)[number], number>;

/** The attributes that so many breakthroughs have brought. `isFull`: with all five values of the layer after them. */
export function gainsAt(level: number, isFull = false): Gains {
  const done = GameConfig.getSheetList('warriorFoster', 'level').filter((one) => one.level <= level);
  const next = isFull ? GameConfig.getWarriorFosterTemplate(level + 1) : null;
  const sumOf = (key: keyof Gains) => done.reduce((sum, one) => sum + one[key] * one.breachRate, next?.[key] ?? 0);
  return Object.fromEntries(FOSTER_ATTRIBUTES.map((key) => [key, Math.floor(sumOf(key))])) as Gains;
}

/** The same for a hero, with the share of the next layer that his five values have reached. */
export function gainsOf(warrior: Warrior): Gains {
  const gains = gainsAt(warrior.getFosterLevel());
  const next = warrior.getNextFosterTemplate();
  if (!next) return gains;
  for (const { field, key } of FOSTER_VALUES) gains[key] += Math.floor((next[key] * warrior[field]) / next.fosterMax);
  return gains;
}
