import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { ItemInfoOptions } from '@/core/ui/dialogs';
import type { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { NumSelectView } from '../../control/NumSelectView';
import { writeIn } from '../../control/writeIn';
import { dialogText } from '../../dialog/dialogText';
import { sourcesText } from '../../tooltip/sourcesText';
import { ItemView_104_96 } from '../sizes';
import type layout from './ItemInfoView.layout';

const TOP = 70;
const GAP = 20;
const FOOT = 30;
const BUTTON_ROOM = 96;
/** Longer descriptions scroll. */
const MOST_TEXT = 260;
const LEAST_TEXT = 64;

export interface ItemInfoView extends Named<typeof layout> {}

/** What an item is and how many are held, with the ways to show it to others and to use it. */
export class ItemInfoView extends AbstractPopup {
  readonly counter = new NumSelectView(true);
  private readonly cell = new ItemView_104_96();

  constructor(
    public item: Item,
    readonly options: ItemInfoOptions,
  ) {
    super(true);
  }

  /** How many the player wants to use. */
  get currNum(): number {
    return this.asksCount ? this.counter.num : 1;
  }

  override createChildren(): void {
    super.createChildren();
    const { cell, item } = this;
    const template = item.getTemplate();
    cell.showNum = cell.mouseEnabled = false;
    this.headBox.addChild(cell);
    writeIn(this.nameBox, TextUtil.escape(template.name), {
      font: 'title',
      size: 32,
      color: template.getHexColorInBright(),
    });
    this.showBtn.visible = !!this.options.showItem;
    this.useBtn.visible = !!this.options.handler && this.isUsable;
    this.countBox.addChild(this.counter);
    this.writeDescription();
    this.contentBox.visible = this.fillContent();
    this.setItem(item);
    this.stack([this.headBox, this.descBox, this.contentBox, this.countBox]);
  }

  /** The item as it lies in the bag now. The chosen count stays as far as it can. */
  setItem(item: Item): void {
    const { counter } = this;
    const { id, resNum } = item.getTemplate();
    const held = GameData.itemData.getItemNum(id);
    const kind = item.getCategoryTemplate().name;
    const chosen = counter.num;
    this.item = this.cell.dataSource = item;
    // What is worn lies in no bag.
    const count = held ? `　持有 <#c>${GameResource.getLongNumber(held)}<#n>` : '';
    writeIn(this.heldBox, kind + count, { color: onPaper.soft });
    // Fragments are used by the whole that they make up.
    counter.init(item.getTemplate().isFragment() ? item.num / Math.max(1, resNum) : item.num);
    counter.num = chosen;
  }

  protected get isUsable(): boolean {
    return this.item.getTemplate().usable;
  }

  protected get asksCount(): boolean {
    return this.useBtn.visible && this.item.getTemplate().batch;
  }

  /** Puts what the item holds into `contentWell`. False: it holds nothing. */
  protected fillContent(): boolean {
    return false;
  }

  private writeDescription(): void {
    const { descPanel, item } = this;
    const template = item.getTemplate();
    const attributes = item.getAttributes();
    const gains = PropertyConstants.getValueDescList(attributes, Object.keys(attributes)).join('　');
    const text = descPanel.addChild(TextUtil.createHtmlDivElement(23, true, onPaper.text));
    Object.assign(text.style, { width: descPanel.width, leading: 8 });
    text.innerHTML = dialogText(
      [gains, GameData.itemData.getDesc(template), sourcesText(template.path)].filter(Boolean).join('<br>'),
    );
    descPanel.height = Math.min(MOST_TEXT, Math.max(LEAST_TEXT, text.contextHeight));
    this.descBox.height = descPanel.height + 2 * descPanel.y;
  }

  private stack(sections: Sprite[]): void {
    this.countBox.visible = this.asksCount;
    let y = TOP;
    for (const section of sections.filter(({ visible }) => visible)) {
      section.y = y;
      y += section.height + GAP;
    }
    this.height = y + FOOT + (this.useBtn.visible ? BUTTON_ROOM : 0);
  }
}
