import { CURRENCIES, PROPS } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';

// Red dots that lead to heroes. A check marks the heroes themselves, and its feature counts those of the lineup.

/** What changes who is marked and counted. */
export const HERO_NEWS = ['WARRIOR_RECRUIT', 'PROFILE_LEVEL_UP', 'WARRIOR_RESET', 'FORMATION_DEFAULT_CHANGE'] as const;

const CARDS = 3;
/** Props that heroes grow by: pills, and the materials of stars. */
const [PROP_KIND, GROWTH] = [3, [331, 337]];

/** Has it look again whenever something comes or goes that heroes grow by. */
export function watchGoods(caller: object, check: () => void): void {
  const { itemData } = GameData;
  for (const pack of itemData.getItemPacks([CURRENCIES, CARDS])) pack.onUpdate(caller, check);
  itemData.getItemPack(PROPS).onCategoryUpdate(caller, check, PROP_KIND, GROWTH);
}

/** A closed feature keeps its number and the heroes their marks. */
export function countIfOpen(featureId: number, count: () => number): void {
  const { featureData } = GameData;
  if (featureData.isFeatureOpen(featureId)) featureData.getFeature(featureId).setTipNum(count());
}

/** Marks the warriors of whom it holds, takes the mark from the others, and gives the number of those who count. */
export function markHeroes(flag: number, holds: (warrior: Warrior) => boolean, lineupOnly = true): number {
  let count = 0;
  for (const warrior of GameData.warriorData.recruitedList) {
    if (!holds(warrior)) {
      warrior.removeFlag(flag);
      continue;
    }
    warrior.addFlag(flag);
    if (lineupOnly ? warrior.hasFlag(Warrior.FLAG_DEPLOYED) : !warrior.noPosAndLevel()) count++;
  }
  return count;
}

/** Has every slot look for itself, and tells whether any has the flag now. */
export function checkSlots<Slot extends WarriorSlot>(
  slots: readonly Slot[],
  flag: number,
  run: (slot: Slot) => void,
): boolean {
  for (const slot of slots) run(slot);
  return slots.some((slot) => slot.hasFlag(flag));
}
