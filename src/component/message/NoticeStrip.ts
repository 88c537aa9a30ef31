import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { Button, Point, Rect, type Sprite, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { AbstractPopup, GameApp } from '@/view';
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
  protected readonly words = TextUtil.createHtmlDivElement(21, false, onDark.text);

  constructor({ mark, title, text, open }: Notice, layout = 'NoticeStrip') {
    super();
    this.createView(layout);
    this.mouseEnabled = !!open;
    if (open) this.once('click', this, open);
    this.markLabel.text = mark;
    this.titleLabel.text = title;
    const { words } = this;
    this.textBox.addChild(words);
    words.innerHTML = TextUtil.parse(text);
    words.scale(Math.min(1, this.textBox.width / words.contextWidth));
    this.textBox.scrollRect = new Rect(0, 0, this.textBox.width, this.textBox.height);
  }

  /** What it happens to cover goes first: it comes unasked, just when the player taps there. */
  override findHit(x: number, y: number): Sprite | null {
    const hit = super.findHit(x, y);
    return hit && !coversTarget(this.parent!.localToGlobal(new Point(x, y))) ? hit : null;
  }
}

/** Whether something of the screens takes taps there. The ground of a popup, the dark beside it and the scene don't count. */
function coversTarget({ x, y }: Point): boolean {
  const app = GameApp.getInstance();
  const layers = app.children.slice(app.sceneCount, app.getChildIndex(app.messageLayer)).reverse();
  for (const layer of layers) {
    let node = layer.findHit(x, y);
    if (!node) continue;
    for (; node.parent !== layer; node = node.parent!) if (isTarget(node)) return true;
    return node instanceof Button;
  }
  return false;
}

const isTarget = (node: Sprite) =>
  !(node instanceof AbstractPopup) && (node.hasListener('click') || node.hasListener('mousedown'));
