import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Facade, type NoticeName } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { follow, type Updater } from '@/model/meta/Updater';
import { type Cost, listOf, Quote } from '@/model/service/common/pay/Quote';
import { AbstractPopup } from '@/view';
import { AwardStrip } from '../claim/AwardStrip';
import { dressTitle } from '../control/dress';
import { NumSelectView } from '../control/NumSelectView';
import { writeIn } from '../control/writeIn';
import { dialogText } from '../dialog/dialogText';
import { type ItemLike, templateOf } from '../item/shown';
import { ItemView_104_96 } from '../item/sizes';
import type layout from './CountPopup.layout';
import { priceText, purseOf } from './price';

export interface CountChoice {
  title?: string;
  /** `max` and `limit` are asked for again when this changes, and when the player gets or spends what he pays with. */
  of?: Updater;
  /** With 0 there is nothing to buy. */
  max: () => number;
  first?: number;
  /** All that so many take. Null for what is free. */
  price?: (count: number) => Cost;
  item?: ItemLike;
  /** Tagged texts: about the item, and how many are left. */
  description?: string;
  limit?: () => string;
  /** What the count comes to: a tagged text, and the awards below it. */
  text?: (count: number) => string;
  awards?: (count: number) => readonly ItemLike[];
  buyLabel?: string;
}

const TOP = 66;
const GAP = 18;
/** For the button. */
const FOOT = 120;
/** Longer descriptions scroll. */
const MOST_TEXT = 240;
const LEAST_TEXT = 64;

export interface CountPopup extends Named<typeof layout> {}

/** Asks how many of something the player wants. Its mediator says by `onBuy` what follows. */
export class CountPopup extends AbstractPopup {
  readonly counter = new NumSelectView(true);
  private readonly awardList = new AwardStrip(88, 'center');
  private readonly quote = new Quote((count) => this.choice.price?.(count));

  constructor(
    private readonly choice: CountChoice,
    easing = true,
  ) {
    super(easing);
  }

  get currNum(): number {
    return this.counter.num;
  }

  override createChildren(): void {
    super.createChildren();
    const { counter, awardList, awardBox, choice } = this;
    const { title = '購買', buyLabel = '購買', first = 1, item, description, price, of } = choice;
    dressTitle(this, title);
    this.buyBtn.label = buyLabel;
    if (item) this.showItem(item);
    if (description) this.showDescription(description);
    awardBox.addChild(awardList).pos(16, 17).width = awardBox.width - 32;
    this.countBox.addChild(counter).on('NUM_CHANGE', this, this.drawCount);
    follow(this, [of, ...listOf(price?.(1)).flatMap(purseOf)], () => this.setRange(this.currNum));
    this.setRange(first);
    this.stack();
  }

  /** The player has agreed to what so many cost. `answer`: what tells that he has them, and closes the popup. */
  onBuy(caller: unknown, buy: (count: number) => void, answer?: NoticeName): void {
    // Until then the answer is about another purchase.
    let hasBought = false;
    // Another tap may still wait for its turn, and was for this popup.
    let isDone = false;
    const pay = (count: number) => {
      if (isDone) return;
      hasBought = true;
      buy(count);
    };
    this.buyBtn.on('click', caller, () => this.quote.accept(pay));
    if (!answer) return;
    Facade.addNotify(answer, this, () => {
      if (!hasBought) return;
      isDone = true;
      this.event('CLOSE');
    });
  }

  /** The count comes as near to this as it can. */
  private setRange(count: number): void {
    const { counter, choice } = this;
    counter.init(choice.max());
    counter.num = count;
    this.drawCount();
    this.drawLimit(choice.limit?.() ?? '');
  }

  private drawLimit(limit: string): void {
    const hasItem = !!this.choice.item;
    const box = hasItem ? this.itemLimitBox : this.limitBox;
    writeIn(box, limit, { size: hasItem ? 22 : 20, color: onPaper.soft, align: hasItem ? 'left' : 'center' });
    this.nameBox.y = limit ? 10 : 30;
  }

  /** What stands one below the other. A subclass may put a part of its own among them. */
  protected sections(): Sprite[] {
    const { item, description, text, awards, limit, price } = this.choice;
    return [
      item && this.itemBox,
      description && this.descBox,
      text && this.textBox,
      awards && this.awardBox,
      this.countBox,
      limit?.() && !item && this.limitBox,
      price && this.priceBox,
    ].filter((section) => !!section);
  }

  private stack(): void {
    for (const ground of [this.descBox, this.awardBox]) ground.visible = false;
    let y = TOP;
    for (const section of this.sections()) {
      if (!section.parent) this.addChild(section);
      section.visible = true;
      section.y = y;
      y += section.height + GAP;
    }
    this.height = y + FOOT;
  }

  private showItem(item: ItemLike): void {
    const template = templateOf(item);
    this.itemBox.addChild(new ItemView_104_96()).dataSource = item;
    const name = TextUtil.escape(template?.name ?? '');
    writeIn(this.nameBox, name, { font: 'title', size: 30, color: template?.getHexColorInBright() });
  }

  private showDescription(description: string): void {
    const { descPanel } = this;
    const text = descPanel.addChild(TextUtil.createHtmlDivElement(22, true, onPaper.text));
    Object.assign(text.style, { width: descPanel.width, leading: 6 });
    text.innerHTML = dialogText(description);
    descPanel.height = Math.min(MOST_TEXT, Math.max(LEAST_TEXT, text.contextHeight));
    this.descBox.height = descPanel.y + descPanel.height + GAP;
  }

  private drawCount(): void {
    const { currNum: count, choice } = this;
    this.buyBtn.disabled = count < 1;
    writeIn(this.textBox, choice.text?.(count), { size: 24, align: 'center' });
    if (choice.awards) this.awardList.setAwards(choice.awards(count));
    if (!choice.price) return;
    this.quote.read(count);
    const prices = listOf(choice.price(Math.max(1, count))).map(priceText);
    writeIn(this.priceBox, `花費：${prices.join('　') || priceText(null)}`, { size: 26, bold: true, align: 'center' });
  }
}
