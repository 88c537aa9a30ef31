import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { clock, Image, Point, Rect, Sprite, Stage, textPlaces } from '@/engine';
import { TextUtil } from '@/utils/TextUtil';
import { GameApp } from '@/view';
import { EffectView } from '../clip/EffectView';
import { placeOf } from './reach';

const FINGER = 'normal_guide';
const TEXT_SIZE = 22;
const TEXT_WIDTH = 320;
const PADDING = 18;
const TAIL = 18;
/** How far the hand reaches from the place that it touches. */
const HAND = { width: 92, height: 108 };
/** The finger touches the target's rim, so that its label stays free. */
const TOUCH = 4;
const MARGIN = 12;
/** Words and numbers that are pictures. */
const LETTERING = /\/(title|num)_/;
/** Texts come and go while it stands. */
const LOOK_MS = 500;

interface Stand {
  /** It touches the target's side, and not its upper or lower rim. */
  isHandBeside: boolean;
  /** From where it comes. */
  isHandAbove: boolean;
  isHandLeft: boolean;
  areWordsAbove: boolean;
  /** Where the tail leaves the words, as a share of their width. */
  tailAt: number;
  /** Of two ways that cover as little, the cheaper one is taken. */
  cost: number;
}

/** The hand comes from below and the right, and the words stand above, unless there is no room or something to read. */
const STANDS: readonly Stand[] = Array.from({ length: 48 }, (_, i) => {
  const [isHandBeside, isHandAbove, isHandLeft, areWordsBelow] = [1, 2, 4, 8].map((bit) => (i & bit) > 0);
  const tailAt = [0.5, 0.15, 0.85][i >> 4];
  const odds = [isHandBeside && 500, isHandAbove && 800, isHandLeft && 300, areWordsBelow && 600];
  const cost = odds.reduce<number>((sum, odd) => sum + Number(odd), tailAt === 0.5 ? 0 : 200);
  return { isHandBeside, isHandAbove, isHandLeft, areWordsAbove: !areWordsBelow, tailAt, cost };
});
/** Of each text that can't be read any more, however short: a price is. Its area counts besides. */
const COVERED = 3000;
/** Where texts end there is air: so much of it may be covered. */
const AIR = 6;
/** No text is worth to leave the stage for. */
const OFF_STAGE = 1e6;
/** For less it stays as it stands. */
const GAIN = 600;

/** What lies directly in a layer of the game. */
function screenOf(sprite: Sprite): Sprite {
  const app = GameApp.getInstance();
  while (sprite.parent && sprite.parent !== app && sprite.parent.parent !== app) sprite = sprite.parent;
  return sprite;
}

const isMuch = ({ width, height }: Rect) => width > AIR && height > AIR;

/** A hand that taps, with a few words if there is something to say. Both stand beside what they mean. */
export class GuideTipView extends Sprite {
  desc = '';

  private readonly bubble = this.addChild(new Sprite());
  private readonly finger = this.addChild(EffectView.create());
  private chosen: Stand | null = null;
  private chosenAt = 0;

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
    const place = placeOf(target);
    for (const text of textPlaces(target, LETTERING)) place.add(text);
    this.stand(place, screenOf(target));
  }

  /** Stands beside a place on the stage, where the fewest texts of the screen are covered. */
  stand(place: Rect, screen: Sprite): void {
    const middle = new Point(place.x + place.width / 2, place.y + place.height / 2);
    if (!this.chosen || clock.now - this.chosenAt > LOOK_MS) {
      this.chosen = this.choose(place, screen);
      this.chosenAt = clock.now;
    }
    const hand = this.handAt(place, this.chosen);
    const words = this.wordsAt(place, this.chosen);
    const { x, y } = this.parent?.globalToLocal(middle.clone()) ?? middle;
    this.pos(x, y);
    const { finger, bubble } = this;
    const { isHandAbove, isHandLeft, areWordsAbove } = this.chosen;
    finger.scaleX = isHandLeft ? -1 : 1;
    finger.scaleY = isHandAbove ? -1 : 1;
    finger.x = (isHandLeft ? hand.right : hand.x) - middle.x;
    finger.y = (isHandAbove ? hand.bottom : hand.y) - middle.y;
    bubble.pos(words.x - middle.x, words.y - middle.y);
    const tail = bubble.children[1];
    if (!tail) return;
    tail.scaleY = areWordsAbove ? 1 : -1;
    tail.pos(middle.x - words.x, areWordsAbove ? words.height - 4 : 4);
  }

  private choose(place: Rect, screen: Sprite): Stand {
    const texts = textPlaces(screen, LETTERING);
    const costOf = (stand: Stand) => {
      const covers = [this.wordsAt(place, stand)];
      if (this.finger.visible) covers.push(this.handAt(place, stand));
      return covers.reduce(
        (cost, cover) => {
          const isOnStage = cover.x >= 0 && cover.y >= 0 && cover.right <= Stage.width && cover.bottom <= Stage.height;
          const covered = texts.map((text) => text.intersection(cover)).filter(isMuch);
          const loss = covered.reduce((sum, { width, height }) => sum + COVERED + width * height, 0);
          return cost + loss + (isOnStage ? 0 : OFF_STAGE);
        },
        stand.cost - (stand === this.chosen ? GAIN : 0),
      );
    };
    const costs = STANDS.map(costOf);
    return STANDS[costs.indexOf(Math.min(...costs))];
  }

  private handAt(place: Rect, { isHandBeside, isHandAbove, isHandLeft }: Stand): Rect {
    const { x, y, width, height } = place;
    const touch = Math.min(TOUCH, height / 4);
    // From the middle to the rim that the finger touches.
    const [aside, down] = isHandBeside ? [width / 2 - touch, 0] : [0, height / 2 - touch];
    const tipX = x + width / 2 + (isHandLeft ? -aside : aside);
    const tipY = y + height / 2 + (isHandAbove ? -down : down);
    const { width: across, height: along } = HAND;
    return new Rect(isHandLeft ? tipX - across : tipX, isHandAbove ? tipY - along : tipY, across, along);
  }

  /** The words of a target at the edge move inwards; the tail still shows where they belong. */
  private wordsAt(place: Rect, stand: Stand): Rect {
    const ground = this.bubble.children[0];
    if (!ground) return new Rect(place.x, place.y);
    const { width, height } = ground;
    const hand = this.handAt(place, stand);
    const isBesideHand = this.finger.visible && stand.isHandAbove === stand.areWordsAbove;
    const above = (isBesideHand ? hand.y : place.y) - TAIL - height;
    const below = (isBesideHand ? hand.bottom : place.bottom) + TAIL;
    const left = Math.min(Stage.width - width - MARGIN, place.x + place.width / 2 - width * stand.tailAt);
    return new Rect(Math.max(MARGIN, left), stand.areWordsAbove ? above : below, width, height);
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
