/*
 * Works out whether a warrior's stone slot is open, whether the bag holds a stronger stone for it,
 * and whether the worn one can rise a level. Each check writes its answer both to the slot's own
 * flag and to the gear piece of the same position, so the two marks agree.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { STONE_AURA } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';

const BAG = 9;
export const OPEN_LEVELS = 7410;

/** A slot for a devil stone, by its position from 1 on. */
export class WarriorDevilStone extends WarriorSlot {
  static readonly FLAG_SLOT_SELECTED = 1;
  static readonly FLAG_SLOT_BETTER_STONE = 2;
  static readonly FLAG_SLOT_UPGRADE = 4;

  constructor(
    warrior: Warrior,
    readonly pos: number,
  ) {
    super(warrior);
  }

  /** The slots open one after another with the warrior's level. */
  isOpen(): boolean {
    const levels = ConstantTemplate.getValueList(OPEN_LEVELS);
    // A position beyond the configured list gets an infinite threshold and stays closed.
    return this.warrior.recruited && this.warrior.level >= (levels[this.pos - 1] ?? Number.POSITIVE_INFINITY);
  }

  checkAdvantageDevilStone(): void {
    // A closed slot yields no candidate, so the check still runs on and clears an old mark.
    const best = this.isOpen() ? GameData.itemData.getItemPack(BAG).getBestItem() : null;
    // Fragments, which may lie there too, are worth 0.
    const better = (best?.getFc() ?? 0) > (this.item?.getFc() ?? 0);
    this.setFlag(WarriorDevilStone.FLAG_SLOT_BETTER_STONE, better);
    this.warrior.gear.equipList[this.pos - 1]?.markStone(WarriorEquip.FLAG_BETTER_STONE, better);
  }

  checkDevilStoneUpgrade(): void {
    const now = this.item?.getDevilStoneTemplate();
    // The price stands with the level to be reached: a stone at 3 pays the `upgradeNum` of 4.
    // Without a stone or a further level, the flag goes out.
    const next = now && GameConfig.getDevilStoneTemplate(now.id, now.level + 1);
    const upgrade = !!next && GameUtil.checkItem(STONE_AURA, next.upgradeNum);
    this.setFlag(WarriorDevilStone.FLAG_SLOT_UPGRADE, upgrade);
    this.warrior.gear.equipList[this.pos - 1]?.markStone(WarriorEquip.FLAG_STONE_UPGRADE, upgrade);
  }
}
