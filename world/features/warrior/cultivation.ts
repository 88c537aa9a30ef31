import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import { needRow, row } from '../../sheets';
import { type Warrior, warriorOf } from './warriors';

/** In the order of their types, each with the attribute that it raises. */
export const VALUES = [
  ['fosterAtt', 'att'],
  ['fosterHp', 'hp'],
  ['fosterPhyDef', 'phyDef'],
  ['fosterMagDef', 'magDef'],
  ['fosterAgi', 'agi'],
] as const;

declare module './warriors' {
  interface Warrior extends Partial<Record<(typeof VALUES)[number][0], number>> {
    /** The slot of the platform in which he stands. */
    troughPosId?: number;
  }
}

export const cultivationOf = area('cultivation', () => ({
  /** What each hero's talent and cultivation have cost, by item. */
  paid: {} as Record<number, Record<number, number>>,
  isCritDue: false,
}));

/** A hero whose talent and cultivation are his own. */
export function traineeOf(player: Player, templateId: number): Warrior {
  const warrior = warriorOf(player, templateId);
  return warrior.troughPosId ? player.refuse('夥伴正在共鳴槽位中') : warrior;
}

export const talentRow = (warrior: Warrior, level: number) =>
  row('warriorTalent', needRow('warriorForm', warrior.formId).type!, level);

export function setValues(warrior: Warrior, value: number) {
  for (const [field] of VALUES) warrior[field] = value;
}

export function payFor(player: Player, { templateId }: Warrior, costs: Goods[]) {
  player.bag.take(costs);
  const paid = (cultivationOf(player).paid[templateId] ??= {});
  for (const { id, num } of costs) paid[id] = (paid[id] ?? 0) + num;
}

/** Takes a hero's talent and cultivation back to their beginning, and returns what they have cost. */
export function unlearn(player: Player, warrior: Warrior): Goods[] {
  const { paid } = cultivationOf(player);
  const goods = Object.entries(paid[warrior.templateId] ?? {}).map(([id, num]) => ({ id: Number(id), num }));
  delete paid[warrior.templateId];
  player.bag.give(goods, true);
  Object.assign(warrior, { talentLevel: 0, talentExp: 0, fosterLevel: 0 });
  setValues(warrior, 0);
  return goods;
}

/** Whether a step counts twice. `luck` lies between 0 and 1. */
export function isCrit(player: Player, luck: number): boolean {
  const state = cultivationOf(player);
  const { isCritDue } = state;
  state.isCritDue = false;
  return isCritDue || luck < 0.15;
}
