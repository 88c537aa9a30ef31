import { BagGrid, ItemView_88_80 } from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { TextUtil } from '@/media/TextUtil';
import type { Item } from '@/model/meta/item/Item';
import type { ItemPack } from '@/model/meta/item/ItemPack';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './MazeBagView.layout';

const RULE = 1402;
/** One that glows comes before all others of its quality. */
const factorOf = (item: Item): number => {
  const { color, halo } = item.getTemplate();
  return color * 10_000 + (halo ? 1000 : -1000);
};

/** The most precious first. Of equal ones the smaller count, then what came later. */
export const bySpoils = (a: Item, b: Item): number => factorOf(b) - factorOf(a) || a.num - b.num || b.id - a.id;

export interface MazeBagView extends Named<typeof layout> {}

/** What this run has brought so far. */
export class MazeBagView extends AbstractPopup {
  private readonly grid = new BagGrid({ cell: ItemView_88_80, names: true, tooltips: 'tap' });
  private pack: ItemPack | null = null;

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid);
    const text = this.ruleBox.addChild(TextUtil.createHtmlDivElement(21, true, onPaper.text));
    Object.assign(text.style, { width: this.ruleBox.width, leading: 8 });
    text.innerHTML = dialogText(GameConfig.getRuleTemplate(RULE)?.content ?? '');
  }

  setReliable(pack: ItemPack | null): void {
    this.pack = pack;
    follow(this, pack, this.draw);
    if (pack) this.grid.setData(this.items, true);
  }

  private get items(): Item[] {
    return [...this.pack!.getItemList()].sort(bySpoils);
  }

  private draw(): void {
    this.grid.setData(this.items);
  }
}
