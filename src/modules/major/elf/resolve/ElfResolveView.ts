import { type PickEntry, PickGrid, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { ElfLevelTemplate } from '@/conf/elf/elf';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { CheckBox } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractFullPopup } from '@/view';
import { ElfItemView } from '../ElfItemView';
import { elfColors } from '../elfLooks';
import type layout from './ElfResolveView.layout';

const { EXPERIENCE } = ElfLevelTemplate;

const experienceOf = (elf: Item) => elf.getElfItemExp() * elf.num;
const ofColor = (color: number) => (entry: PickEntry) => entry.item.template.color === color;

export interface ElfResolveView extends Named<typeof layout> {}

/** The tab on which spare spirits become experience. */
export class ElfResolveView extends AbstractFullPopup {
  readonly grid = new PickGrid({
    cell: ElfItemView,
    columns: 4,
    names: true,
    notes: true,
    emptyText: '沒有閒置的禦靈',
  });
  /** A box for each quality, which ticks all its spirits. */
  private readonly colorChecks = new Map<number, CheckBox>();

  /** In the order in which they were ticked. */
  get resolveItemList(): Item[] {
    return this.grid.pickedItems;
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawPicked);
    for (const color of elfColors().reverse()) this.addColorCheck(color);
    GameData.elfData.onUpdate(this, this.setResolve);
    this.fill(true);
  }

  /** Lists what is left. */
  setResolve(): void {
    this.fill(false);
  }

  private addColorCheck(color: number): void {
    const check = this.colorBox.addChild(new CheckBox(skinUrl('check'), `全選${ColorTemplate.getName(color)}色`));
    const labelColors = ColorTemplate.getHexColorInBright(color);
    Object.assign(check, { name: `color${color}`, selectedSkin: skinUrl('checkOn'), labelSize: 22, labelColors });
    check.on('click', this, () => {
      this.grid.pickAll(ofColor(color), !this.grid.areAllPicked(ofColor(color)));
      this.callLater(this, this.drawPicked);
    });
    this.colorChecks.set(color, check);
  }

  private fill(anew: boolean): void {
    const name = GameConfig.getItemTemplate(EXPERIENCE)?.name;
    const entries = GameData.elfData
      .getSpareElfList()
      .map((item) => ({ key: item.id, item, note: GameResource.getResource('{0}+{1}', name, experienceOf(item)) }));
    this.grid.setData(entries, anew);
    this.drawPicked();
  }

  private drawPicked(): void {
    const { resolveItemList: picked, grid } = this;
    const sum = picked.reduce((all, elf) => all + experienceOf(elf), 0);
    const gain = TextUtil.getSmallPriceText(GameResource.getLongNumber(sum), EXPERIENCE, '#g');
    writeIn(this.sumBox, `已選<#o>${picked.length}<#n>只，可得 ${gain}`, { size: 24 });
    for (const [color, check] of this.colorChecks) check.selected = grid.areAllPicked(ofColor(color));
  }
}
