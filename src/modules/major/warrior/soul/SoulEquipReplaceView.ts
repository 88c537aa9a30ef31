/*
 * Shows a hero's slots, the piece in the selected one, and what could take its place. The selected
 * cell is the state that all else is drawn from: onSelectEquip changes it, and the mediator reads
 * it to equip and unequip. A tap on another slot or a change of the set filter comes through
 * onSelectEquip and starts the list from its top. Updates of the two packs just draw again.
 */
import { attrLines, dressNote, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameData } from '@/model/meta/GameData';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { GearRow, offersFor } from '../GearRow';
import type layout from './SoulEquipReplaceView.layout';
import { SoulEquipWearView } from './SoulEquipWearView';
import { SoulItemView } from './SoulItemView';
import { SuitComboBox } from './SuitComboBox';
import { BAG, NOTHING_HERE, WORN } from './souls';

/**
 * A row of the list that compares pieces by their main attributes alone.
 */
class SoulEquipReplaceViewItem extends GearRow {
  constructor() {
    super(new SoulItemView(92, 84));
  }

  protected override attributesOf(item: Item): object {
    return item.getSoulEquipMainAttr();
  }
}

export interface SoulEquipReplaceView extends Named<typeof layout> {}

/** What fits one of a hero's four slots: from the bag, and then what others wear. */
export class SoulEquipReplaceView extends AbstractPopup {
  readonly wearView = new SoulEquipWearView(true);
  /**
   * Reads the selected cell when the filter changes, not when the box is made, so the current slot
   * is kept.
   */
  private readonly suits = new SuitComboBox(() => this.onSelectEquip(this.selectEquip));

  constructor(public selectEquip: SoulEquipCell) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.wearBox.addChild(this.wearView);
    this.comboBox.addChild(this.suits);
    this.equipList.itemRender = SoulEquipReplaceViewItem;
    dressNote(this, NOTHING_HERE);
    // Putting on or taking off moves a piece between the bag and the worn pack, and either may
    // report it.
    for (const pack of GameData.itemData.getItemPacks([BAG, WORN])) pack.onUpdate(this, this.onUpdate);
    this.onSelectEquip(this.selectEquip);
  }

  onSelectEquip(selected: SoulEquipCell): void {
    // Set before the drawing, which reads it.
    this.selectEquip = selected;
    // Goes through all the hero's slots, so the flag of the one selected before is cleared as
    // well. The slot views show their frame by this flag.
    for (const cell of selected.warrior.gear.getSoulEquipCellItem())
      cell.setFlag(SoulEquipCell.FLAG_SELECTED, cell === selected);
    this.draw();
    this.equipList.scrollTo(0);
  }

  onUpdate(): void {
    // Put off with callLater, and without a scroll, so the list is not sent back to its top.
    this.callLater(this, this.draw);
  }

  private draw(): void {
    const { warrior, item } = this.selectEquip;
    const owner = GameResource.fill('{0}的禦魂', warrior.getFormTemplate().name);
    // An empty slot gives no lines, and a note takes their place below.
    const lines = item ? attrLines(item.getAttributes()).map(({ name, value }) => `${name} <#g>${value}<#n>`) : [];
    this.wearView.setWarriorData(warrior);
    writeIn(this.ownerBox, owner, { font: 'title', size: 26, align: 'center' });
    const color = item?.template.getHexColorInBright();
    writeIn(this.nameBox, item?.template.name, { font: 'title', size: 26, align: 'center', color });
    writeIn(this.wornBox, item ? lines.join('<br>') : '這個位置還空著', { align: 'center', color: onPaper.soft });
    this.unequipBtn.visible = !!item;
    this.updateList();
  }

  private updateList(): void {
    const { pos, item: worn } = this.selectEquip;
    // Sorted within each pack and not across both, so the bag stays in front however strong the
    // worn pieces are. With powers of 100 and 300 in the bag and 500 worn, the order is 300, 100,
    // 500.
    const fitting = [BAG, WORN].flatMap((pack) =>
      GameData.itemData
        .getEquipListFromPackAndType(pack, pos)
        .filter((item) => this.suits.passes(item))
        .sort((a, b) => b.getFc() - a.getFc()),
    );
    const offers = offersFor(worn, fitting);
    this.equipList.array = offers;
    // The small button goes with a filled list, the large one with the note, so there is one way
    // to get more in either case.
    this.equipList.visible = this.toGetBtn.visible = offers.length > 0;
    this.nothingView.visible = this.pathBtn.visible = !offers.length;
  }
}
