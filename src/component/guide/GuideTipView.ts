import { Facade } from '@/core/mvc';
import { Handler, loader, Point, Rect, Sprite, Stage, signPlaces } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { EffectView } from '../clip/EffectView';
import { skinUrl } from '../layout/skins';
import { ListEntrance } from '../list/ListEntrance';
import { GuideBubble } from './GuideBubble';
import { HAND_SIZE, handAt } from './hands';
import { placeOf } from './reach';
import { anchorOf, chooseStand, hasTail, isLost, type Stand, wordsAt } from './stands';

const FINGER = 'normal_guide';
/** A screen that has just opened fills meanwhile. Only then it shows what a hint would cover. */
const COMING_MS = 300;
/**
 * Then it looks every so often whether all stands still. Some targets never do: these are waited for no longer. Each look has
 * a frame of its own, so that a slow phone, which builds a screen in a few long ones, has time to let its cards in.
 */
const [LOOK_MS, MOST_LOOKS] = [100, 10];

/** A hand that taps, with a few words if there is something to say. Both stand beside what they mean. */
export class GuideTipView extends Sprite {
  desc = '';

  private readonly bubble = this.addChild(new GuideBubble());
  private readonly finger = this.addChild(EffectView.create());
  private target: Sprite | null = null;
  /** Where on the stage that is. */
  private place = new Rect();
  /** Chosen for each target and its words, and again when the target has moved to where they don't fit. */
  private chosen: Stand | null = null;
  /** Something may have opened or folded around it. */
  private isStale = false;
  private chosenFor = new Rect();

  constructor() {
    super();
    this.mouseEnabled = false;
    this.finger.setData(FINGER, true, true, { speedEnabled: false });
    // On a slow line the words alone would be there first: hard to read, and about nothing.
    this.bubble.alpha = 0;
    const pictures = [{ url: skinUrl('bubble') }, { url: AssetsUtil.getEffectUrl(FINGER), type: 'atlas' as const }];
    loader.load(pictures, Handler.create(this, this.onPictures));
    // Other things stand around it on a stage of another height, when a tap opens a board, where the hero stops, and with news.
    Facade.addNotify('RESIZE', this, this.lookSoon);
    Stage.root.on('mouseup', this, this.lookSoon);
    for (const data of [GameData.uiStatus, GameData.promptData]) data.onUpdate(this, this.lookSoon);
    Facade.addNotify('SURFACE_TURNED', this, this.turnSoon);
    this.come();
  }

  /** False: only the words show, without a hand. */
  set points(value: boolean) {
    if (this.finger.visible !== value) this.come();
    this.finger.visible = value;
  }

  show(text = ''): this {
    if (text === this.desc) return this;
    this.desc = text;
    this.bubble.write(text);
    this.come();
    return this;
  }

  /** Its label may hang below it, and belongs to it. */
  standBy(target: Sprite): void {
    const place = placeOf(target);
    for (const sign of signPlaces(target)) place.add(sign);
    this.stand(place, target);
  }

  /** Stands beside a place on the stage, where it covers the least. */
  stand(place: Rect, target: Sprite | null = null): void {
    if (target !== this.target) this.come();
    this.target = target;
    this.place = place;
    if (this.alpha) this.point();
  }

  private onPictures(): void {
    this.bubble.alpha = 1;
  }

  private lookSoon(): void {
    this.timerOnce(COMING_MS, this, this.look);
  }

  /** While the hero walks, the buttons around it are folded: it would hop to their place and back. */
  private look(): void {
    this.isStale ||= GameData.uiStatus.groundFlag.visible;
  }

  /** What the player himself opens or folds on his way stays like that. */
  private turnSoon(): void {
    this.timerOnce(COMING_MS, this, this.turn);
  }

  private turn(): void {
    this.isStale = true;
  }

  private come(): void {
    this.chosen = null;
    this.alpha = 0;
    this.timerOnce(COMING_MS, this, this.appear);
  }

  /** `last`: where the target was at the last look. */
  private appear(looks = 0, last: Point | null = null): void {
    const { x, y } = this.place;
    const isAtRest = last?.x === x && last.y === y && !ListEntrance.isRunning;
    if (!isAtRest && looks < MOST_LOOKS) {
      this.timerOnce(LOOK_MS, this, this.appear, [looks + 1, new Point(x, y)]);
      return;
    }
    this.alpha = 1;
    if (!this.place.isEmpty) this.point();
  }

  private point(): void {
    const { finger, bubble, place, target } = this;
    const hint = { target: place, shapes: bubble.shapes, hasHand: finger.visible };
    const hasMoved = place.x !== this.chosenFor.x || place.y !== this.chosenFor.y;
    if (!this.chosen || this.isStale || (hasMoved && isLost(hint, this.chosen))) {
      this.isStale = false;
      this.chosen = chooseStand(hint, target ? twinsOf(target) : [], this.chosen);
      this.chosenFor = place.clone();
      bubble.take(this.chosen.words.shape);
    }
    const { isLeft, isAbove } = this.chosen.hand;
    const { across, down } = this.chosen.words;
    const hand = handAt(hint, this.chosen.hand);
    const words = wordsAt(hint, this.chosen);
    const meant = anchorOf(hint, this.chosen);
    const middle = new Point(place.x + place.width / 2, place.y + place.height / 2);
    finger.scale(isLeft ? -HAND_SIZE : HAND_SIZE, isAbove ? -HAND_SIZE : HAND_SIZE);
    finger.pos((isLeft ? hand.right : hand.x) - middle.x, (isAbove ? hand.bottom : hand.y) - middle.y);
    bubble.pos(words.x - middle.x, words.y - middle.y);
    // Words for a whole area stand at its upper edge, and mean no single place.
    bubble.hasTail = !place.isEmpty && hasTail(this.chosen.words);
    bubble.aim(new Rect(meant.x - words.x, meant.y - words.y, meant.width, meant.height), across, down);
    const { x, y } = this.parent?.globalToLocal(middle) ?? middle;
    this.pos(x, y);
  }
}

/** What is just like it: the other cells of its list, or the other tabs. */
function twinsOf(target: Sprite): Rect[] {
  const isTwin = (other: Sprite) =>
    other !== target &&
    other.visible &&
    other.constructor === target.constructor &&
    other.width === target.width &&
    other.height === target.height;
  return (target.parent?.children ?? []).filter(isTwin).map((twin) => placeOf(twin));
}
