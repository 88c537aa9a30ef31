import { type PickEntry, PickGrid, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { CheckBox } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './CollectionResolveView.layout';

const ANTIQUES = 12;
const FRAGMENT = 1201;
const STONE = 10100121;
/** A box for each of these ticks all its fragments. */
const COLORS = [3, 4, 5];

const ofColor = (color: number) => (entry: PickEntry) => entry.item.template.color === color;
const worthOf = ({ template, num }: Item) =>
  (GameConfig.getCollectionFragmentTemplate(template.color)?.stoneNum ?? 0) * num;

export interface CollectionResolveView extends Named<typeof layout> {}

/** The tab on which fragments become the stones that repairs take. */
export class CollectionResolveView extends AbstractFullPopup {
  readonly grid = new PickGrid({ columns: 4, names: true, notes: true, emptyText: '沒有古董碎片' });
  private readonly colorChecks = new Map<number, CheckBox>();
  private readonly pack = GameData.itemData.getItemPack(ANTIQUES);

  /** In the order in which they were ticked. */
  get resolveItemList(): Item[] {
    return this.grid.pickedItems;
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawPicked);
    for (const color of COLORS) this.addColorCheck(color);
    this.pack.onUpdate(this, () => this.callLater(this, this.setResolve));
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
    const name = GameConfig.getItemTemplate(STONE)?.name;
    const entries = this.pack
      .getItemList()
      .filter(({ template }) => template.category === FRAGMENT)
      .sort((a, b) => a.template.color - b.template.color || a.templateId - b.templateId)
      .map((item) => ({ key: item.id, item, note: GameResource.getResource('{0}+{1}', name, worthOf(item)) }));
    this.grid.setData(entries, anew);
    this.drawPicked();
  }

  private drawPicked(): void {
    const { resolveItemList: picked, grid } = this;
    const sum = picked.reduce((all, item) => all + worthOf(item), 0);
    const gain = TextUtil.getSmallPriceText(GameResource.getLongNumber(sum), STONE, '#g');
    writeIn(this.sumBox, `已選<#o>${picked.length}<#n>種，可得 ${gain}`, { size: 24 });
    for (const [color, check] of this.colorChecks) check.selected = grid.areAllPicked(ofColor(color));
  }
}
