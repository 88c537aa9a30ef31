import { Service } from '@/core/mvc';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';
import { GameUtil } from '@/utils/GameUtil';

const BETTER_EQUIP = 1004010102;
const EQUIP_STRENGTHEN = 900201;
const EQUIP_FORGE = 1004010103;
const CHAIN_SKILL = 1004010109;
const BETTER_DEVIL_STONE = 1004010105;
const DEVIL_STONE_UPGRADE = 1004010106;
const SOUL_EQUIP = 10040106;
const SOUL_EQUIP_FORGE = 1004010612;

/** The red dots of what warriors wear. Each check marks the warriors, and its feature counts those of the lineup. */
export abstract class ItemGearTips extends Service {
  checkEquip(): void {
    GameUtil.addCallLater(this, this.doCheckAdvanceEquip);
    this.checkEquipStrengthen();
    this.checkEquipForge();
  }

  checkEquipStrengthen(): void {
    GameUtil.addCallLater(this, this.doCheckEquipStrengthen);
  }

  checkEquipForge(): void {
    GameUtil.addCallLater(this, this.doCheckEquipForge);
  }

  checkWarriorChain(): void {
    GameUtil.addCallLater(this, this.doCheckWarriorChain);
  }

  checkDevilSet(): void {
    GameUtil.addCallLater(this, this.doCheckAdvanceDevilStone);
    GameUtil.addCallLater(this, this.doCheckDevilStoneUpgrade);
  }

  checkSoulEquipTip(): void {
    GameUtil.addCallLater(this, this.doCheckSoulEquipTip);
  }

  checkSoulEquipForgeTip(): void {
    GameUtil.addCallLater(this, this.doCheckSoulEquipForgeTip);
  }

  doCheckAdvanceEquip(): void {
    this.countIfOpen(BETTER_EQUIP, () =>
      mark(Warrior.FLAG_BETTER_EQUIP, ({ equipList }) =>
        check(equipList, WarriorEquip.FLAG_BETTER, (slot) => slot.checkAdvantageEquip()),
      ),
    );
  }

  doCheckEquipStrengthen(): void {
    this.countIfOpen(EQUIP_STRENGTHEN, () =>
      mark(Warrior.FLAG_EQUIP_STRENGTHEN, ({ equipList }) =>
        check(equipList, WarriorEquip.FLAG_STRENGTHEN, (slot) => slot.checkStrengthenEquip()),
      ),
    );
  }

  /** A warrior can count twice: for what can be forged, and for what can be explored for. */
  doCheckEquipForge(): void {
    this.countIfOpen(EQUIP_FORGE, () => {
      const forge = mark(Warrior.FLAG_EQUIP_FORGE, ({ equipList }) =>
        check(equipList, WarriorEquip.FLAG_FORGE, (slot) => {
          slot.checkForgeEquip();
          slot.checkExploreEquip();
        }),
      );
      const explore = mark(Warrior.FLAG_EXPLORE_EQUIP, ({ equipList }) =>
        equipList.some((slot) => slot.haveStrengthenExplore()),
      );
      GameData.warriorData.checkNeedMaterial();
      return forge + explore;
    });
  }

  doCheckWarriorChain(): void {
    this.countIfOpen(CHAIN_SKILL, () => mark(Warrior.FLAG_CHAIN_SKILL, (warrior) => warrior.hasChainTip(), false));
  }

  /** Without a number: the feature counts only stones that can rise. */
  doCheckAdvanceDevilStone(): void {
    if (!GameData.featureData.isFeatureOpen(BETTER_DEVIL_STONE)) return;
    mark(Warrior.FLAG_BETTER_DEVIL_STONE, ({ devilStoneList }) =>
      check(devilStoneList, WarriorDevilStone.FLAG_SLOT_BETTER_STONE, (slot) => slot.checkAdvantageDevilStone()),
    );
  }

  doCheckDevilStoneUpgrade(): void {
    this.countIfOpen(DEVIL_STONE_UPGRADE, () =>
      mark(Warrior.FLAG_DEVIL_STONE_UPGRADE, ({ devilStoneList }) =>
        check(devilStoneList, WarriorDevilStone.FLAG_SLOT_UPGRADE, (slot) => slot.checkDevilStoneUpgrade()),
      ),
    );
  }

  doCheckSoulEquipTip(): void {
    this.countIfOpen(SOUL_EQUIP, () => {
      const count = mark(Warrior.FLAG_SOUL_EQUIP, (warrior) =>
        check(warrior.getSoulEquipCellItem(), SoulEquipCell.FLAG_WEAR, (cell) =>
          cell.checkWearEquip(!warrior.noPosAndLevel()),
        ),
      );
      this.checkSoulEquipForgeTip();
      return count;
    });
  }

  /** Runs with its feature closed, too, and counts warriors outside the lineup. */
  doCheckSoulEquipForgeTip(): void {
    const count = mark(
      Warrior.FLAG_SOUL_EQUIP_FORGE,
      (warrior) =>
        check(warrior.getSoulEquipCellItem(), SoulEquipCell.FLAG_FORGE, (cell) =>
          cell.checkForge(!warrior.noPosAndLevel()),
        ),
      false,
    );
    GameData.featureData.getFeature(SOUL_EQUIP_FORGE).setTipNum(count);
  }

  /** A closed feature keeps its number and the warriors their marks. */
  private countIfOpen(featureId: number, count: () => number): void {
    const { featureData } = GameData;
    if (featureData.isFeatureOpen(featureId)) featureData.getFeature(featureId).setTipNum(count());
  }
}

/** Marks the warriors of whom it holds, takes the mark from the others, and gives the number of those who count. */
function mark(flag: number, holds: (warrior: Warrior) => boolean, lineupOnly = true): number {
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
function check<Slot extends WarriorSlot>(slots: readonly Slot[], flag: number, run: (slot: Slot) => void): boolean {
  for (const slot of slots) run(slot);
  return slots.some((slot) => slot.hasFlag(flag));
}
