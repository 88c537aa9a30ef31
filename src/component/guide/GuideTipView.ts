import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { Image, Point, Sprite, Stage } from '@/engine';
import { TextUtil } from '@/utils/TextUtil';
import { EffectView } from '../clip/EffectView';

const FINGER = 'normal_guide';
const TEXT_SIZE = 22;
const TEXT_WIDTH = 320;
const PADDING = 18;
/** Room between the point and the tip of the bubble. */
const AWAY = 46;
/** Below the point lies the hand. */
const AWAY_BELOW = 92;
const TAIL = 18;
/** How far the hand reaches to the right of the point. */
const HAND = 90;
const MARGIN = 12;

/** Where the words stand that go with the finger. */
export const ABOVE = 2;
export const BELOW = 3;

const scratch = new Point();

/** A finger that taps, with a few words if there is something to say. Its own point is the one to tap. */
export class GuideTipView extends Sprite {
  desc = '';

  private readonly bubble = this.addChild(new Sprite());
  private readonly finger = this.addChild(EffectView.create());

  constructor() {
    super();
    this.mouseEnabled = false;
    this.finger.setData(FINGER, true, true, { speedEnabled: false });
    this.frameLoop(1, this, this.keepOnStage);
  }

  /** False: only the words show, without finger and tail. */
  set points(value: boolean) {
    this.finger.visible = value;
    const tail = this.bubble.children[1];
    if (tail) tail.visible = value;
  }

  show(text = '', form = ABOVE): this {
    if (text === this.desc && this.bubble.numChildren) return this;
    this.desc = text;
    for (const part of [...this.bubble.children]) part.destroy();
    if (text) this.write(text, form === BELOW);
    return this;
  }

  private write(text: string, isBelow: boolean): void {
    const ground = this.bubble.addChild(new Image(skinUrl('bubble')));
    const tail = this.bubble.addChild(new Image(skinUrl('bubbleTail')));
    const label = this.bubble.addChild(TextUtil.createHtmlDivElement(TEXT_SIZE, true, onPaper.text));
    label.style.width = TEXT_WIDTH;
    label.style.leading = 4;
    label.innerHTML = TextUtil.parse(text, null, TextUtil.colorBrightMap);
    const width = label.contextWidth + PADDING * 2;
    const height = label.contextHeight + PADDING * 1.6;
    const top = isBelow ? AWAY_BELOW + TAIL : -AWAY - TAIL - height;
    ground.sizeGrid = skinGrid('bubble')!;
    ground.size(width, height).pos(-width / 2, top);
    label.pos(-width / 2 + PADDING, top + PADDING * 0.8);
    tail.anchorX = 0.5;
    tail.scaleY = isBelow ? -1 : 1;
    tail.pos(0, isBelow ? top + 4 : top + height - 4);
  }

  /**
   * At the right edge the hand comes from the left, and at the foot from above, where the words make room for it. The words of
   * a target at the edge move inwards; the tail still shows where they belong.
   */
  private keepOnStage(): void {
    if (!this.displayedInStage) return;
    const { x: middle, y } = this.localToGlobal(scratch.setTo(0, 0));
    const isAtFoot = y > Stage.height - AWAY_BELOW;
    this.finger.scaleX = middle > Stage.width - HAND ? -1 : 1;
    this.finger.scaleY = isAtFoot ? -1 : 1;
    this.bubble.y = isAtFoot ? AWAY - AWAY_BELOW : 0;
    const [ground, tail] = this.bubble.children;
    if (!ground) return;
    const room = Stage.width / 2 - ground.width / 2 - MARGIN;
    const shift = Math.max(-room, Math.min(room, middle - Stage.width / 2)) - (middle - Stage.width / 2);
    this.bubble.x = shift;
    tail!.x = -shift;
  }
}
