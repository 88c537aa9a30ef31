import { GameConfig } from '@/conf/GameConfig';
import type { SoulEquipForgeTemplate } from '@/conf/gear/gear';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Item } from '@/model/meta/item/Item';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';
import { SoulEquip } from './SoulEquip';

const BAG = 17;
/** The categories of the four slots follow it. */
export const SOUL_EQUIP = 1500;

/** A slot for soul equipment: 1 top left, 2 top right, 3 bottom left, 4 bottom right. */
export class SoulEquipCell extends WarriorSlot {
  /** Chosen on the popup that replaces pieces, which alone sets it. */
  static readonly FLAG_SELECTED = 1;
  static readonly FLAG_WEAR = 2;
  static readonly FLAG_FORGE = 4;

  constructor(
    warrior: Warrior,
    readonly pos: number,
  ) {
    super(warrior);
  }

  /** How a piece is forged; null for one that can't be. */
  static getForgeTemplate(item: Item): SoulEquipForgeTemplate | null {
    const type = GameConfig.getSoulEquipTemplate(item.templateId)?.type ?? 0;
    return GameConfig.getSoulEquipForgeTemplate(item.getTemplate().color, item.getCategoryTemplate().soulSlot, type);
  }

  get equipItem(): Item | null {
    return this.item;
  }

  set equipItem(item: Item | null) {
    this.item = item;
  }

  /** A better piece lies in the bag. Warriors who show no red dots get none here. */
  checkWearEquip(showDots: boolean): void {
    const best = showDots ? GameData.itemData.getItemPack(BAG).getBestItem(SOUL_EQUIP + this.pos) : null;
    this.setFlag(SoulEquipCell.FLAG_WEAR, !!best && (!this.item || best.getFc() > this.item.getFc()));
  }

  checkForge(showDots: boolean): void {
    const soul = this.item?.instance;
    const forge = showDots && soul instanceof SoulEquip && !soul.forge && SoulEquipCell.getForgeTemplate(this.item!);
    this.setFlag(SoulEquipCell.FLAG_FORGE, !!forge && GameUtil.checkItemConsumeList(forge.consumes));
  }
}
