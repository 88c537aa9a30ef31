import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { Rect, View } from '@/engine';
import { TextUtil } from '@/utils/TextUtil';
import type layout from './NoticeStrip.layout';

export interface Notice {
  /** The character of the seal. */
  mark: string;
  title: string;
  text: string;
  /** Where a tap leads. Without it taps go through to what lies below. */
  open?: () => void;
}

export interface NoticeStrip extends Named<typeof layout> {}

/** A piece of news on a lacquer board. */
export class NoticeStrip extends View {
  constructor({ mark, title, text, open }: Notice) {
    super();
    this.createView('NoticeStrip');
    this.mouseEnabled = !!open;
    if (open) this.once('click', this, open);
    this.markLabel.text = mark;
    this.titleLabel.text = title;
    const words = this.textBox.addChild(TextUtil.createHtmlDivElement(21, false, onDark.text));
    words.innerHTML = TextUtil.parse(text);
    words.scale(Math.min(1, this.textBox.width / words.contextWidth));
    this.textBox.scrollRect = new Rect(0, 0, this.textBox.width, this.textBox.height);
  }
}
