import { PickGrid, QualityChecks, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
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

const worthOf = ({ template, num }: Item) =>
  (GameConfig.getCollectionFragmentTemplate(template.color)?.stoneNum ?? 0) * num;

export interface CollectionResolveView extends Named<typeof layout> {}

/** The tab on which fragments become the stones that repairs take. */
export class CollectionResolveView extends AbstractFullPopup {
  readonly grid = new PickGrid({ columns: 4, names: true, notes: true, emptyText: '沒有古董碎片' });
  private readonly checks = new QualityChecks(this.grid, COLORS);
  private readonly pack = GameData.itemData.getItemPack(ANTIQUES);

  /** In the order in which they were ticked. */
  get resolveItemList(): Item[] {
    return this.grid.pickedItems;
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawPicked);
    this.colorBox.addChild(this.checks);
    this.pack.onUpdate(this, () => this.callLater(this, this.setResolve));
    this.fill(true);
  }

  /** Lists what is left. */
  setResolve(): void {
    this.fill(false);
  }

  private fill(anew: boolean): void {
    const name = GameConfig.getItemTemplate(STONE)?.name;
    const entries = this.pack
      .getItemList()
      .filter(({ template }) => template.category === FRAGMENT)
      .sort((a, b) => a.template.color - b.template.color || a.templateId - b.templateId)
      .map((item) => ({ key: item.id, item, note: GameResource.getResource('{0}+{1}', name, worthOf(item)) }));
    this.grid.setData(entries, anew);
    this.checks.draw();
    this.drawPicked();
  }

  private drawPicked(): void {
    const { resolveItemList: picked } = this;
    const sum = picked.reduce((all, item) => all + worthOf(item), 0);
    const gain = TextUtil.getSmallPriceText(GameResource.getLongNumber(sum), STONE, '#g');
    writeIn(this.sumBox, `已選<#o>${picked.length}<#n>種，可得 ${gain}`, { size: 24 });
  }
}
