import type { ElfPosition } from '@/model/meta/elf/ElfPosition';
import type { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Item } from '@/model/meta/item/Item';

// What the red dots of the spirits stand for.

/** Gives the flag to those of whom it holds, takes it from the others, and tells how many have it. */
export function mark<T extends Flagable>(all: readonly T[], flag: number, holds: (one: T) => boolean): number {
  for (const one of all) {
    if (holds(one)) one.addFlag(flag);
    else one.removeFlag(flag);
  }
  return all.filter((one) => one.hasFlag(flag)).length;
}

export function hasBetterElf(position: ElfPosition): boolean {
  const candidates = position.activate ? GameData.elfData.getPositionElf(position.pos) : [];
  return candidates.some((elf) => position.isBetter(elf));
}

export function canUpgrade(elf: Item): boolean {
  const level = elf.getElfLevelTemplate();
  return !!level && !elf.strengthenMax && GameUtil.checkItemConsumeList(level.getConsumeList());
}

export function canUpgradeStar(elf: Item): boolean {
  const { elfData } = GameData;
  const step = elf.getElfStarStep();
  if (!step) return elf.checkOpenAwaken();
  return (
    GameUtil.checkItemConsumeList(step.consume) &&
    elfData.getBagElfListByRace(elf).length >= step.needNum &&
    !elfData.hasMoreStarElf(elf)
  );
}
