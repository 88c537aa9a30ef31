import {
  AttrRows,
  attrLines,
  FcView,
  showRedDot,
  WeaponItemView_104_96,
  WeaponOwner,
  WeaponSkills,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import type { Item } from '@/model/meta/item/Item';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { AbstractPopup } from '@/view';
import type layout from './ItemWeaponInfoView.layout';

/** What the screen behind offers to do with the weapon. Each leads away from here. */
export interface ItemWeaponContext {
  strengthen: () => void;
  wear: () => void;
  unequip: () => void;
}

export interface ItemWeaponInfoView extends Named<typeof layout> {}

/** All about one of the player's weapons. */
export class ItemWeaponInfoView extends AbstractPopup {
  private readonly fcView = new FcView();
  private readonly owner = new WeaponOwner(580);
  private readonly rows = new AttrRows({ width: 520, columns: 2 });
  private readonly skills = new WeaponSkills(556);

  constructor(
    readonly item: Item,
    readonly context: ItemWeaponContext,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const cell = new WeaponItemView_104_96(120, 112);
    this.itemBox.addChild(Object.assign(cell, { mouseEnabled: false, dataSource: this.item }));
    this.fcBox.addChild(this.fcView);
    this.ownerBox.addChild(this.owner);
    this.attrBox.addChild(this.rows);
    this.skillBox.addChild(this.skills);
    this.item.onUpdate(this, this.draw);
    this.draw();
  }

  draw(): void {
    const { item } = this;
    const { template } = item;
    const weapon = item.needInstance(Weapon);
    writeIn(this.nameBox, template.name, { font: 'title', size: 32, color: template.getHexColorInBright() });
    this.fcView.setValue(item.getFc());
    this.owner.setData(weapon.getWarriorFormTemplate());
    this.rows.setData(attrLines(item.getAttributes()));
    this.skills.setData(weapon.getWeaponTemplate(), weapon.star);
    this.unequipBtn.visible = weapon.warriorTemplateId > 0;
    this.wearBtn.visible = !this.unequipBtn.visible;
    this.strengthenBtn.visible = !!weapon.getNextStep();
    showRedDot(this.strengthenBtn, weapon.checkStarUp());
    this.buttonBox.refresh();
    this.showLock(item.lock);
  }

  showLock(isLocked: boolean): void {
    this.lockBtn.label = isLocked ? '解鎖' : '鎖定';
  }
}
