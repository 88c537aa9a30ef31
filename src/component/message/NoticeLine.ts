import { Rect } from '@/engine';
import { type Notice, NoticeStrip } from './NoticeStrip';

/** Large enough for the finger. */
const TAP_HEIGHT = 88;
const [GAP, END] = [12, 20];

/** News in a single low line, as long as its words. */
export class NoticeLine extends NoticeStrip {
  constructor(notice: Notice) {
    super(notice, 'NoticeLine');
    const { titleLabel, textBox, words } = this;
    textBox.x = titleLabel.x + titleLabel.width + GAP;
    this.width = textBox.x + words.contextWidth * words.scaleX + END;
    this.hitArea = new Rect(0, 0, this.width, TAP_HEIGHT);
  }
}
