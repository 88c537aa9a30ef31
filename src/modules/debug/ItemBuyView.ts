import { ItemView_104_96, writeIn } from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { INN_COPPER } from '@/conf/inn/InnConstants';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ItemBuyView.layout';

const MOST = 100_000_000;
const MOST_STACKS = 50;

export interface ItemBuyView extends Named<typeof layout> {}

/** How many of an item a developer wants. Its mediator listens to `buyBtn`. */
export class ItemBuyView extends AbstractPopup {
  buyCount = 1;

  constructor(readonly item: Item) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const template = this.item.getTemplate();
    this.itemBox.addChild(new ItemView_104_96()).dataSource = this.item;
    const name = { size: 28, font: 'title', color: template.getHexColorInBright() } as const;
    writeIn(this.nameBox, TextUtil.escape(template.name), name);
    writeIn(this.kindBox, `<#o>[${template.getItemCategoryTemplate().name}]<#n>　${template.id}`, { size: 22 });
    const text = this.innerView.addChild(TextUtil.createHtmlDivElement(22, true, onPaper.text));
    Object.assign(text.style, { width: this.innerView.width, leading: 6 });
    text.innerHTML = dialogText(`<#o>物品描述<#n><br/>${GameData.itemData.getDesc(template)}`);
    this.sub10Btn.on('click', this, () => this.choose(this.buyCount - 10));
    this.subBtn.on('click', this, () => this.choose(this.buyCount - 1));
    this.addBtn.on('click', this, () => this.choose(Math.min(MOST, this.buyCount + 1)));
    this.maxBtn.on('click', this, () => this.choose(Math.max(this.most, this.buyCount)));
    this.numInput.on('input', this, () => {
      const { text } = this.numInput;
      // An empty field is one that is being written in.
      if (text) this.choose(Math.min(this.most, Number.parseInt(text, 10) || 1));
    });
    this.choose(1);
  }

  /** At once. One by one there can be more. */
  private get most(): number {
    const { id, stack } = this.item.getTemplate();
    return id === INN_COPPER ? GameResource.ONE_ZHAO : stack * MOST_STACKS || MOST;
  }

  private choose(count: number): void {
    this.buyCount = Math.max(1, count);
    this.numInput.text = String(this.buyCount);
  }
}
