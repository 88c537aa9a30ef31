import type { Named } from '@/component/layout';
import { skins } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import type { AlertContext, Goods } from '@/core/ui';
import { measureTextHeight, type RichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { ItemView_88_80 } from '../item/sizes';
import type layout from './AlertView.layout';
import { dialogText } from './dialogText';

const TITLE = '提示';
/** Questions with this title bear the seal of the shop. */
const PURCHASE = '購買';
const YES = '確定';
const CANCEL = '取消';
/** Of boxes whose state the asking screen keeps itself. */
const CHECK = '本次登入期間不再提示';

/** Room beside the title on its board. */
const TITLE_ENDS = 110;
const TEXT_TOP = 92;
/** A question of a line or two is larger than an explanation. */
const TEXT_SIZES = { short: 27, long: 24 };
const SHORT = 110;
const LEADING = 10;
/** Longer texts scroll. */
const MAX_TEXT = 560;
/** A short text stands in the middle of this room. */
const MIN_TEXT = 110;
/** More awards scroll. */
const MAX_LINES = 3;
const BOTTOM_SIZE = 22;
const GAP = 26;
const STROKE = 3;
/** The buttons with the room above and below them. */
const FOOT = 190;

const countLines = ({ contextHeight, style: { fontSize, leading } }: RichText) =>
  Math.round((contextHeight + leading) / (measureTextHeight('', fontSize) + leading));

/** What of it may change while it is open. */
const faceOf = ({ content, bottomContent, yesConsume }: AlertContext) =>
  [content, bottomContent, yesConsume?.id, yesConsume?.num].join('\n');

export interface AlertView extends Named<typeof layout> {}

/** A question, or news that the player has to confirm. */
export class AlertView extends AbstractPopup {
  private texts: RichText[] = [];

  constructor(
    readonly context: AlertContext,
    private readonly hasCancel: boolean,
  ) {
    super(true);
    this.closeAnyWhere = context.closeAnyWhere;
  }

  override createChildren(): void {
    super.createChildren();
    const { context, checkBox, closeBtn, cancelBtn, yesBtn } = this;
    this.titleLabel.text = context.title || TITLE;
    this.titleMark.visible = context.title === PURCHASE;
    this.titleBoard.width = Math.max(this.titleBoard.width, this.titleLabel.width + TITLE_ENDS);
    closeBtn.visible = context.closable;
    checkBox.visible = context.check || !!context.checkText;
    checkBox.label = context.checkText || CHECK;
    yesBtn.label = context.yesLabel || YES;
    // What a yes takes isn't always named as a price: a chosen award, what a run has brought, a place in a clan.
    yesBtn.pays = this.hasCancel;
    // So may a no that does more than to close.
    cancelBtn.pays = !context.closeRunCancel;
    cancelBtn.label = context.cancelLabel || CANCEL;
    cancelBtn.visible = this.hasCancel;
    if (!this.hasCancel) yesBtn.centerX = 0;
    Object.assign(context, context.offer?.write());
    this.arrange();
  }

  /** Draws the question anew when something of it has changed. */
  renew(): void {
    const { context } = this;
    const before = faceOf(context);
    Object.assign(context, context.offer?.write());
    if (faceOf(context) === before) return;
    for (const text of this.texts) text.destroy();
    this.texts = [];
    this.arrange();
    super.layout();
  }

  /** Nothing below a question hears the back key. */
  override onEscape(): boolean {
    super.onEscape();
    return true;
  }

  /** Seconds until the question closes by itself. */
  showCountDown(seconds: number): void {
    const { context, cancelBtn, yesBtn } = this;
    if (this.hasCancel) cancelBtn.label = `${context.cancelLabel || CANCEL}(${seconds})`;
    else yesBtn.label = `${context.yesLabel || YES}(${seconds})`;
  }

  private showPrice({ id, num }: Goods): void {
    this.yesBtn.icon = UIUtil.getSmallItemUrl(id);
    this.yesBtn.label = `${GameResource.getLongNumber(num)} ${this.context.yesLabel || YES}`;
  }

  /** Puts the parts below each other and makes the paper as high as they need. */
  private arrange(): void {
    const { context, checkBox } = this;
    if (context.yesConsume) this.showPrice(context.yesConsume);
    const isAlone = !checkBox.visible && !context.itemList.length;
    let y = TEXT_TOP + this.arrangeText(isAlone ? MIN_TEXT : 0);
    if (context.itemList.length) y = this.arrangeItems(y + GAP);
    if (context.bottomContent) {
      const text = this.addChild(this.write(context.bottomContent, context.bottomContentFontSize || BOTTOM_SIZE));
      text.pos(this.textPanel.x + text.x, y + GAP);
      y = text.y + text.contextHeight;
    }
    if (checkBox.visible) {
      checkBox.y = y + GAP;
      // Its own height is unknown until its picture has come.
      y = checkBox.y + skins.check.height;
    }
    this.height = y + FOOT;
  }

  /** Gives the height that the text takes, at least the given one. */
  private arrangeText(room: number): number {
    const { context, textPanel } = this;
    const { content, contentFontSize } = context;
    let text = this.write(content, contentFontSize || TEXT_SIZES.short);
    if (!contentFontSize) {
      const smaller = this.write(content, TEXT_SIZES.long);
      const isBetter = text.contextHeight > SHORT || countLines(smaller) < countLines(text);
      (isBetter ? text : smaller).destroy();
      if (isBetter) text = smaller;
    }
    textPanel.addChild(text);
    text.y = Math.max(0, (room - text.contextHeight) / 2);
    textPanel.height = Math.min(MAX_TEXT, Math.max(room, text.contextHeight));
    return textPanel.height;
  }

  private write(content: string, size: number): RichText {
    const { context, textPanel } = this;
    const text = TextUtil.createHtmlDivElement(size, context.wordWrap, onPaper.text);
    const { style } = text;
    style.width = textPanel.width;
    style.leading = context.leading || LEADING;
    if (context.stokeColor) Object.assign(style, { stroke: STROKE, strokeColor: context.stokeColor });
    text.innerHTML = dialogText(content);
    text.on('link', this, this.event, ['FOLLOWED']);
    this.texts.push(text);
    // One short line stands in the middle, whatever its alignment.
    if (context.align === 'center') style.align = 'center';
    else text.x = Math.max(0, (textPanel.width - text.contextWidth) / 2);
    return text;
  }

  /** Gives the lower end of the list. */
  private arrangeItems(y: number): number {
    const { context, itemList, receivedMark } = this;
    const items = context.itemList.map((goods) => ('getTemplate' in goods ? goods : AwardItem.create(goods)));
    itemList.visible = true;
    itemList.itemRender = context.itemRender || ItemView_88_80;
    if (context.gap) itemList.spaceX = context.gap;
    const { cellWidth, cellHeight, spaceX, spaceY } = itemList;
    const columns = Math.min(items.length, Math.floor((this.textPanel.width + spaceX) / cellWidth));
    const lines = Math.min(MAX_LINES, Math.ceil(items.length / columns));
    itemList.repeatX = columns;
    itemList.size(columns * cellWidth - spaceX, lines * cellHeight - spaceY);
    itemList.pos((this.width - itemList.width) / 2, y);
    itemList.array = items;
    const end = y + itemList.height;
    receivedMark.visible = context.received;
    receivedMark.y = end + GAP;
    return context.received ? receivedMark.y + receivedMark.height : end;
  }
}
