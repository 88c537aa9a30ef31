import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { AlertContext } from '@/core/ui';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopup } from '@/view';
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
const TEXT_SIZE = 24;
const LEADING = 10;
/** Longer texts scroll. */
const MAX_TEXT = 560;
/** A short text stands in the middle of this room. */
const MIN_TEXT = 110;
const GAP = 26;
const STROKE = 3;
/** The buttons with the room above and below them. */
const FOOT = 190;

export interface AlertView extends Named<typeof layout> {}

/** A question, or news that the player has to confirm. */
export class AlertView extends AbstractPopup {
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
    cancelBtn.label = context.cancelLabel || CANCEL;
    cancelBtn.visible = this.hasCancel;
    if (!this.hasCancel) yesBtn.centerX = 0;
    this.arrange();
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

  /** Puts the parts below each other and makes the paper as high as they need. */
  private arrange(): void {
    let y = TEXT_TOP + this.arrangeText();
    if (this.checkBox.visible) {
      this.checkBox.y = y + GAP;
      y = this.checkBox.y + this.checkBox.height;
    }
    this.height = y + FOOT;
  }

  /** Gives the height that the text takes. */
  private arrangeText(): number {
    const { context, textPanel } = this;
    const text = TextUtil.createHtmlDivElement(context.contentFontSize || TEXT_SIZE, context.wordWrap, onPaper.text);
    const { style } = text;
    style.width = textPanel.width;
    style.leading = context.leading || LEADING;
    if (context.align === 'center') style.align = 'center';
    if (context.stokeColor) Object.assign(style, { stroke: STROKE, strokeColor: context.stokeColor });
    text.innerHTML = dialogText(context.content);
    textPanel.addChild(text);
    // One short line stands in the middle, whatever its alignment.
    if (context.align !== 'center') text.x = Math.max(0, (textPanel.width - text.contextWidth) / 2);
    const room = this.checkBox.visible ? 0 : MIN_TEXT;
    text.y = Math.max(0, (room - text.contextHeight) / 2);
    textPanel.height = Math.min(MAX_TEXT, Math.max(room, text.contextHeight));
    return textPanel.height;
  }
}
