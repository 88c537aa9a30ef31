import { attrText, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { GearRow, offersFor } from '../../GearRow';
import type layout from './EquipReplaceView.layout';
import { EquipSelectedItem } from './EquipSelectedItem';
import { EquipSlotsPopup } from './EquipSlotsPopup';

const BAG = 6;
/** Of one button, and of each of two from the middle. */
const BUTTON_STEP = 126;

export interface EquipReplaceView extends Named<typeof layout> {}

/** What the bag holds for one of a hero's slots, the strongest first. */
export class EquipReplaceView extends EquipSlotsPopup {
  constructor(slot: WarriorEquip) {
    super(slot, EquipSelectedItem.REPLACE);
  }

  override createChildren(): void {
    super.createChildren();
    this.equipList.itemRender = GearRow;
    GameData.itemData.getItemPack(BAG).onUpdate(this, this.onUpdate);
    this.showSlots();
  }

  override onSelectEquip(slot: WarriorEquip): void {
    super.onSelectEquip(slot);
    this.equipList.scrollTo(0);
  }

  protected draw(): void {
    const { pathBtn, exploreBtn } = this;
    const { item: worn, category } = this.selectEquip;
    const fitting = GameData.itemData
      .getItemPack(BAG)
      .getItemList()
      .filter(({ template }) => template.category === category.id)
      .sort((a, b) => b.getFc() - a.getFc() || b.getEquipStrengthenLevel() - a.getEquipStrengthenLevel());
    const offers = offersFor(worn, fitting);
    this.equipList.array = offers;
    this.nothingView.visible = exploreBtn.visible = !offers.length;
    pathBtn.visible = !!worn;
    const step = pathBtn.visible && exploreBtn.visible ? BUTTON_STEP : 0;
    pathBtn.centerX = -step;
    exploreBtn.centerX = step;
    const name = worn && `<${worn.template.getHexColorInBright()}>${worn.template.name}<#n>`;
    const text = worn ? `當前：${name}　${attrText(worn.getAttributes())}` : `尚未穿戴${category.name}`;
    writeIn(this.wornBox, text, { size: 23, align: 'center' });
  }
}
