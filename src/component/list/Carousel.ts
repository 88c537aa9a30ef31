import { skins, skinUrl } from '@/component/layout/skins';
import { GuideView } from '@/core/ui';
import { Button, Dispatcher, Ease, type PointerEvt, pointer, Rect, Sprite, Stage, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { showRedDot } from '../control/showRedDot';

/** A step's time, which is shorter by `haste` for each further one that waits. */
const STEP = { ms: 180, haste: 30, least: 60 };
/** A finger that moves less is tapping. */
const TAP_SLOP = 12;
const ARROW_X = 30;

/** 1: towards the later entries. */
type Direction = 1 | -1;

/** Where the middle of a card stands, and how large it is there. */
export interface CarouselSlot {
  x: number;
  y: number;
  scale: number;
}

export interface CarouselOptions<Entry> {
  width: number;
  height: number;
  /** A card has a size, gets its entry as its `dataSource`, and `selected` in the centre if it has that. */
  card: new () => Sprite;
  /** From left to right; see `slotsInRow`. */
  slots: readonly CarouselSlot[];
  /** The middle slot by default. */
  centre?: number;
  /** Cards wait hidden on these two, by default the outermost. */
  parking?: readonly [left: number, right: number];
  /** Whether the entry may come to the centre with such a step. It only answers: arrows ask it too. */
  mayStep?: (entry: Entry, direction: Direction) => boolean;
  hasRedDot?: (entry: Entry) => boolean;
  /** So far a drag goes for each step while it lasts, and so far is enough when it ends: 360 and 20 by default. */
  swipe?: readonly [during: number, atEnd: number];
  /** True by default. */
  arrows?: boolean;
  /** The first follows the last, so that cards stand on both sides of the centre. */
  ring?: boolean;
}

/** Slots edge to edge on both sides of a centre. `scales` go from there outwards; each step outwards stands `drop` lower. */
export function slotsInRow(
  centre: { x: number; y: number },
  cardWidth: number,
  { scales = [1, 0.9, 0.7, 0.7], gap = 8, drop = 10 } = {},
): CarouselSlot[] {
  let way = 0;
  const right = scales.map((scale, i) => {
    if (i) way += (cardWidth * (scales[i - 1] + scale)) / 2 + gap;
    return { x: centre.x + way, y: centre.y + drop * i, scale };
  });
  const left = right.slice(1).map((slot) => ({ ...slot, x: 2 * centre.x - slot.x }));
  return [...left.reverse(), ...right];
}

/**
 * Cards on slots around a centre, moved by swipes, taps and arrows. With entry and index it raises "CAROUSEL_CHANGE" when
 * another one is chosen for the centre, "CAROUSEL_CLICK" for a tap on that one, and "CAROUSEL_REFUSED" when `mayStep` says no.
 */
export class Carousel<Entry> extends View {
  private readonly cardLayer = this.addChild(new Sprite());
  readonly leftBtn = this.addArrow(-1);
  readonly rightBtn = this.addArrow(1);
  private readonly centre: number;
  private entries: readonly Entry[] = [];
  /** Each is made when it comes near. In a ring the places go on beyond the entries, and each round shows these again. */
  private readonly cards = new Map<number, Sprite>();
  private at = 0;
  /** The entry of which was told last. */
  private told = 0;
  /** The steps that wait, with the sign of their direction. */
  private waiting = 0;
  private isMoving = false;
  private pressX = 0;

  constructor(private readonly options: CarouselOptions<Entry>) {
    super();
    const { width, height, slots, centre = slots.length >> 1 } = options;
    this.centre = centre;
    this.size(width, height);
    this.leftBtn.pos(ARROW_X, slots[centre].y);
    this.rightBtn.pos(width - ARROW_X, slots[centre].y);
    this.on('mousedown', this, this.onPress);
    this.cardLayer.on('click', this, this.onCards);
    this.drawArrows();
  }

  /** Of the entry that stands in the centre now. */
  get index(): number {
    return this.indexAt(this.at);
  }

  /** The entry in the centre, or on its way there: those that pass before it nobody has chosen. */
  get current(): Entry | null {
    return this.entryAt(this.goal) ?? null;
  }

  /** All stand in place at once, and nothing is raised. */
  setData(entries: readonly Entry[], index = 0): void {
    for (const card of this.cards.values()) card.destroy();
    this.cards.clear();
    this.clearTimer(this, this.onArrival);
    this.entries = entries;
    this.at = this.told = Math.max(0, Math.min(index, entries.length - 1));
    this.waiting = 0;
    this.isMoving = false;
    this.arrange(0);
  }

  /** The entries have changed: cards and arrows are drawn anew. */
  redraw(): void {
    for (const [place, card] of this.cards) card.dataSource = this.entryAt(place);
    this.drawArrows();
  }

  /** The card of an entry, if it shows. */
  getCard(index: number): Sprite | null {
    for (const [place, card] of this.cards) if (card.visible && this.indexAt(place) === index) return card;
    return null;
  }

  /** Whether a step that way is possible, and whether a red dot lies beyond the neighbour there. */
  side(direction: Direction): { canStep: boolean; hasRedDot: boolean } {
    const { hasRedDot } = this.options;
    const isBeyond = (index: number) => {
      const way = (index - this.index) * direction;
      // In a ring each entry lies on the side from which it is nearer.
      return this.isRing
        ? mod(way, this.entries.length) > 1 && mod(way, this.entries.length) * 2 <= this.entries.length
        : way > 1;
    };
    return {
      canStep: this.mayStep(this.at, direction),
      hasRedDot: this.entries.some((entry, index) => isBeyond(index) && hasRedDot?.(entry)),
    };
  }

  /** Brings an entry to the centre, step by step. */
  goTo(index: number): void {
    this.go(index - this.index);
  }

  /** One step at once, also while cards move. */
  step(direction: Direction, ms = STEP.ms): void {
    const place = this.at + direction;
    const index = this.indexAt(place);
    const entry = this.entries[index];
    if (!this.side(direction).canStep) {
      // The steps behind it would be refused as well.
      this.waiting = 0;
      if (entry !== undefined) Dispatcher.dispatch(this, 'CAROUSEL_REFUSED', entry, index);
      return;
    }
    const time = SpeedUtil.transformTime(ms);
    this.at = place;
    this.isMoving = true;
    this.arrange(time);
    this.timerOnce(time, this, this.onArrival);
    this.tell();
  }

  private go(way: number): void {
    this.waiting = way;
    this.takeStep();
    this.tell();
  }

  private queue(direction: Direction): void {
    this.go(Math.sign(this.waiting) === direction ? this.waiting + direction : direction);
  }

  private tell(): void {
    const index = this.indexAt(this.goal);
    if (index === this.told) return;
    this.told = index;
    Dispatcher.dispatch(this, 'CAROUSEL_CHANGE', this.entries[index], index);
  }

  /** Where the steps that wait lead. */
  private get goal(): number {
    const direction = this.waiting > 0 ? 1 : -1;
    let place = this.at;
    for (let left = Math.abs(this.waiting); left && this.mayStep(place, direction); left--) place += direction;
    return place;
  }

  private mayStep(place: number, direction: Direction): boolean {
    const next = this.entryAt(place + direction);
    return next !== undefined && (this.options.mayStep?.(next, direction) ?? true);
  }

  private takeStep(): void {
    const { waiting } = this;
    if (this.isMoving || !waiting) return;
    const direction = waiting > 0 ? 1 : -1;
    this.waiting -= direction;
    this.step(direction, Math.max(STEP.least, STEP.ms - STEP.haste * (Math.abs(waiting) - 1)));
  }

  private onArrival(): void {
    this.isMoving = false;
    this.takeStep();
  }

  /** Sends each card to its slot. The nearer to the centre, the higher it lies. */
  private arrange(ms: number): void {
    const { at, centre, cards } = this;
    const [left, right] = this.parking;
    for (let place = at + left - centre; place <= at + right - centre; place++) {
      if (!cards.has(place) && this.entryAt(place) !== undefined) this.place(this.addCard(place), place, 0);
    }
    for (const [place, card] of cards) {
      if (Math.abs(place - at) <= this.options.slots.length) continue;
      card.destroy();
      cards.delete(place);
    }
    for (const [index, card] of [...cards].sort(([a], [b]) => Math.abs(b - at) - Math.abs(a - at) || b - a)) {
      this.place(this.cardLayer.addChild(card), index, ms);
      if ('selected' in card) card.selected = index === at;
    }
    this.drawArrows();
  }

  private place(card: Sprite, index: number, ms: number): void {
    const [left, right] = this.parking;
    const slot = Math.max(left, Math.min(right, this.centre + index - this.at));
    const { x, y, scale } = this.options.slots[slot];
    const shows = slot > left && slot < right;
    const values = { x, y, scaleX: scale, scaleY: scale, alpha: Number(shows) };
    const arrive = () => Object.assign(card, values, { visible: shows });
    card.visible ||= shows;
    if (ms && card.visible) Tween.to(card, values, ms, Ease.sineOut, arrive, 0, true);
    else arrive();
  }

  private get isRing(): boolean {
    return !!this.options.ring && this.entries.length > 1;
  }

  /** In a ring of few they stand nearer, so that no card shows twice. */
  private get parking(): readonly [left: number, right: number] {
    const { centre, entries, options } = this;
    const [left, right] = options.parking ?? [0, options.slots.length - 1];
    if (!this.isRing) return [left, right];
    const before = (entries.length - 1) >> 1;
    return [Math.max(left, centre - before - 1), Math.min(right, centre + entries.length - before)];
  }

  private indexAt(place: number): number {
    return this.isRing ? mod(place, this.entries.length) : place;
  }

  private entryAt(place: number): Entry | undefined {
    return this.entries[this.indexAt(place)];
  }

  private addCard(place: number): Sprite {
    const card = this.cardLayer.addChild(new this.options.card());
    card.anchorX = card.anchorY = 0.5;
    card.mouseEnabled = true;
    card.dataSource = this.entryAt(place);
    this.cards.set(place, card);
    return card;
  }

  /** While cards move, the finger may come down on one and leave another: the one that has come counts. */
  private onCards({ stageX, stageY }: PointerEvt): void {
    const hit = Stage.root.findHit(stageX, stageY);
    const [place] = [...this.cards].find(([, card]) => hit && card.contains(hit)) ?? [];
    if (place === undefined) return;
    if (place === this.at && !this.waiting) Dispatcher.dispatch(this, 'CAROUSEL_CLICK', this.current, this.index);
    else this.go(place - this.at);
  }

  private addArrow(direction: Direction): Button {
    const { width, height } = skins.arrowRound;
    const arrow = Object.assign(new Button(), {
      skin: skinUrl('arrowRound'),
      anchorX: 0.5,
      anchorY: 0.5,
      scaleX: direction,
    });
    arrow.hitArea = new Rect(-width / 4, -height / 2, width * 1.5, height * 2);
    arrow.on('click', this, () => this.step(direction));
    return this.addChild(arrow.size(width, height));
  }

  private drawArrows(): void {
    for (const [arrow, direction] of [
      [this.leftBtn, -1],
      [this.rightBtn, 1],
    ] as const) {
      const { canStep, hasRedDot } = this.side(direction);
      arrow.visible = (this.options.arrows ?? true) && this.entries.length > 1;
      arrow.disabled = !canStep;
      arrow.alpha = canStep ? 1 : 0.6;
      showRedDot(arrow, hasRedDot, arrow.width - 12, 6);
    }
  }

  private onPress({ stageX }: PointerEvt): void {
    if (GuideView.isHasGuideView()) return;
    this.pressX = stageX;
    Stage.root.on('mousemove', this, this.onMove);
    Stage.root.once('mouseup', this, this.onRelease);
  }

  private onMove({ stageX }: PointerEvt): void {
    if (Math.abs(stageX - this.pressX) >= TAP_SLOP) pointer.claim(this);
    this.checkSwipe(stageX, this.options.swipe?.[0] ?? 360);
  }

  private onRelease({ stageX }: PointerEvt): void {
    Stage.root.off('mousemove', this, this.onMove);
    this.checkSwipe(stageX, this.options.swipe?.[1] ?? 20);
  }

  private checkSwipe(x: number, distance: number): void {
    const way = x - this.pressX;
    if (pointer.claimedBy !== this || Math.abs(way) < distance) return;
    this.pressX = x;
    this.queue(way < 0 ? 1 : -1);
  }
}

const mod = (value: number, count: number) => ((value % count) + count) % count;
