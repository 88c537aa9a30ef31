/*
 * Shows a searchable catalogue of items in a grid, narrowed by a tab for the kind and by the typed
 * text. The catalogue is built once per view and the tabs are derived from it, so the field
 * catalogue must stay above tabs, whose initialiser calls kinds(). A change of tab and an input
 * event both end in refresh, which reads the tab and the field anew and refills the grid.
 */
import { BagGrid, ButtonTab, ButtonTabData, ButtonTabDataList } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Item } from '@/model/meta/item/Item';
import { AbstractFullPopup } from '@/view';
import { PinYinUtil } from './PinYinUtil';
import type layout from './ToolShopView.layout';

/**
 * Being falsy, it makes refresh skip the filter by kind.
 */
const ALL = 0;

export interface ToolShopView extends Named<typeof layout> {}

/** Every item there is, by its kind and by what is typed of its name or id. A tap raises "ITEM_CLICK" with it. */
export class ToolShopView extends AbstractFullPopup {
  private readonly catalogue = PinYinUtil.getItemPyMap();
  private readonly grid = new BagGrid({ names: true, emptyText: '沒有這樣的物品' });
  private readonly tabs = new ButtonTabDataList<number>([new ButtonTabData('全部', ALL), ...this.kinds()], 130, 62);

  override createChildren(): void {
    super.createChildren();
    this.listView.addChild(this.grid);
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => this.selectTab(data));
    this.inputTxt.on('input', this, this.refresh);
    this.selectTab(ALL);
  }

  private selectTab(type: number): void {
    this.tabs.selectByData(type);
    this.refresh();
  }

  private refresh(): void {
    const type = this.tabs.selected?.data;
    const typed = this.inputTxt.text.trim();
    const py = PinYinUtil.convertPinyin(typed);
    const entries = type ? (this.catalogue.get(type) ?? []) : [...this.catalogue.values()].flat();
    // Text with a reading matches the letters of the name in order, or the start of the id: 'ys'
    // finds 'yushi', and '601' finds id 60100001. Text without any reading, such as a character
    // missing from the table, is sought in the name itself. A blank field goes that way too and
    // lets every entry through.
    const found = entries.filter(({ template, py: name }) =>
      py ? PinYinUtil.match(name, py) || String(template.id).startsWith(typed) : template.name.includes(typed),
    );
    this.grid.setData(
      found.map(({ template }) => Item.createBy(template.id, 1)),
      true,
    );
  }

  /** Most kinds have a bag of their own, which names them. */
  private kinds(): ButtonTabData<number>[] {
    const named = new Set<string>();
    // A kind enters the catalogue together with its first item, so there is always a first entry
    // to take apart.
    return [...this.catalogue].map(([type, [{ template }]]) => {
      const { name, packIndex } = template.getItemCategoryTemplate();
      const pack = GameConfig.getItemPackTemplate(packIndex)?.name ?? name;
      // The first kind of a bag takes the bag's name; a later kind with the same bag falls back to
      // its own category name.
      const title = named.has(pack) ? name : pack;
      named.add(title);
      return new ButtonTabData(title, type);
    });
  }
}
