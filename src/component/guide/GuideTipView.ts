import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { Image, Point, Rect, Sprite, signPlaces } from '@/engine';
import { TextUtil } from '@/utils/TextUtil';
import { EffectView } from '../clip/EffectView';
import { placeOf } from './reach';
import { chooseStand, handAt, isLost, type Stand, wordsAt } from './stands';

const FINGER = 'normal_guide';
const TEXT_SIZE = 22;
const TEXT_WIDTH = 320;
const PADDING = 18;
/** So far from the ends of the words their tail stays, and so far it reaches into them. */
const TAIL = { corner: 24, seam: 4 };

/** A hand that taps, with a few words if there is something to say. Both stand beside what they mean. */
export class GuideTipView extends Sprite {
  desc = '';

  private readonly bubble = this.addChild(new Sprite());
  private readonly finger = this.addChild(EffectView.create());
  private target: Sprite | null = null;
  /** Chosen once for each target and its words, and again only when the target has moved to where they don't fit. */
  private chosen: Stand | null = null;
  private chosenFor = new Rect();

  constructor() {
    super();
    this.mouseEnabled = false;
    this.finger.setData(FINGER, true, true, { speedEnabled: false });
  }

  /** False: only the words show, without hand and tail. */
  set points(value: boolean) {
    if (this.finger.visible !== value) this.chosen = null;
    this.finger.visible = value;
    const tail = this.bubble.children[1];
    if (tail) tail.visible = value;
  }

  show(text = ''): this {
    if (text === this.desc) return this;
    this.desc = text;
    this.chosen = null;
    for (const part of [...this.bubble.children]) part.destroy();
    if (text) this.write(text);
    return this;
  }

  /** Its label may hang below it, and belongs to it. */
  standBy(target: Sprite): void {
    if (target !== this.target) this.chosen = null;
    this.target = target;
    const place = placeOf(target);
    for (const sign of signPlaces(target)) place.add(sign);
    this.stand(place);
  }

  /** Stands beside a place on the stage, where the fewest texts and buttons are covered. */
  stand(target: Rect): void {
    const { finger, bubble } = this;
    const [ground, tail] = bubble.children;
    const hint = { target, width: ground?.width ?? 0, height: ground?.height ?? 0, hasHand: finger.visible };
    const hasMoved = target.x !== this.chosenFor.x || target.y !== this.chosenFor.y;
    if (!this.chosen || (hasMoved && isLost(hint, this.chosen))) {
      this.chosen = chooseStand(hint);
      this.chosenFor = target.clone();
    }
    const [{ isLeft, isAbove }, { across, down }] = this.chosen;
    const hand = handAt(hint, this.chosen[0]);
    const words = wordsAt(hint, this.chosen[1]);
    const middle = new Point(target.x + target.width / 2, target.y + target.height / 2);
    finger.scale(isLeft ? -1 : 1, isAbove ? -1 : 1);
    finger.pos((isLeft ? hand.right : hand.x) - middle.x, (isAbove ? hand.bottom : hand.y) - middle.y);
    bubble.pos(words.x - middle.x, words.y - middle.y);
    if (tail) {
      const placeTail = (side: number, at: number, length: number) => {
        if (side) return side < 0 ? length - TAIL.seam : TAIL.seam;
        const corner = Math.min(TAIL.corner, length / 2);
        return Math.max(corner, Math.min(length - corner, at));
      };
      tail.pos(placeTail(across, -bubble.x, words.width), placeTail(down, -bubble.y, words.height));
      tail.rotation = across ? across * 90 : down < 0 ? 0 : 180;
    }
    const { x, y } = this.parent?.globalToLocal(middle) ?? middle;
    this.pos(x, y);
  }

  private write(text: string): void {
    const ground = this.bubble.addChild(new Image(skinUrl('bubble')));
    const tail = this.bubble.addChild(new Image(skinUrl('bubbleTail')));
    const label = this.bubble.addChild(TextUtil.createHtmlDivElement(TEXT_SIZE, true, onPaper.text));
    label.style.width = TEXT_WIDTH;
    label.style.leading = 4;
    label.innerHTML = TextUtil.parse(text, null, TextUtil.colorBrightMap);
    ground.sizeGrid = skinGrid('bubble')!;
    ground.size(label.contextWidth + PADDING * 2, label.contextHeight + PADDING * 1.6);
    label.pos(PADDING, PADDING * 0.8);
    tail.anchorX = 0.5;
    tail.visible = this.finger.visible;
  }
}
