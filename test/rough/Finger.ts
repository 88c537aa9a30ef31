import { Service } from '@/core/mvc';
import { LastTap, Point, pointer, SEEN_AFTER, type Sprite, Stage } from '@/engine';
import { shown } from '../play';
import type { Luck } from './Luck';
import type { Heard, Network } from './Network';
import type { Touch } from './steps';
import { isSwitchedOff, lookOf, subjectOf } from './targets';

const PRESS_MS = 40;
const HOLD_MS = 1200;
const BETWEEN_TAPS_MS = 80;
const DRAG_FRAMES = 4;
/** Whoever is asked something answers by then. What comes up later has another cause. */
const ANSWERS_WITHIN = 3000;

export interface Spot {
  node: Sprite;
  at: Point;
  /** Where on the node that is. */
  own?: Point;
  /** What it stood for when it was touched. */
  subject?: unknown;
}

/** What one finger has done. */
export interface Gesture {
  kind: Touch;
  /** What it has touched, and where. */
  spot?: Spot;
  /** How that looked before. */
  look: string;
  /** How many calls had gone out before it. */
  firstCall: number;
  /** Those that went out the moment that it let go. */
  calls: Heard[];
  /** The gesture before has brought up what this one touches. */
  isLedTo: boolean;
  /** It has switched off what it touches. */
  hasShut: boolean;
}

export const anywhere = (luck: Luck) => new Point(luck.next() * Stage.width, luck.next() * Stage.height);

/** The player's hand. */
export class Finger {
  readonly gestures: Gesture[] = [];
  /** What happens now is what the tap itself does. */
  isLettingGo = false;
  /** When the last gesture began, and all that was shown then. */
  private before = { time: 0, nodes: new Set<Sprite>() };

  constructor(private readonly network: Network) {
    LastTap.seenAfter = SEEN_AFTER;
  }

  /** A gesture begins. Calls from now on are its doing. */
  begin(kind: Touch, spot?: Spot): void {
    const { before, network } = this;
    this.before = { time: network.now, nodes: new Set(shown(Stage.root)) };
    this.gestures.push({
      kind,
      spot: spot && { ...spot, own: spot.node.globalToLocal(spot.at, true), subject: subjectOf(spot.node) },
      look: lookOf(spot?.node),
      firstCall: network.calls.length,
      calls: [],
      isLedTo: !!spot && !before.nodes.has(spot.node) && network.now < before.time + ANSWERS_WITHIN,
      hasShut: false,
    });
  }

  async touch(kind: Touch, { node, at }: { node?: Sprite; at: Point }, to?: Point): Promise<void> {
    this.begin(kind, node && { node, at });
    if (kind === 'doubleTap') {
      // The second tap comes before the answer to the first.
      this.network.stall(2 * (PRESS_MS + BETWEEN_TAPS_MS));
      await this.press(at, PRESS_MS);
      await this.network.pass(BETWEEN_TAPS_MS);
    }
    await this.press(at, kind === 'hold' ? HOLD_MS : PRESS_MS, to);
  }

  /** The field of the page in which he writes, if one is open. */
  get field(): HTMLInputElement | null {
    return Stage.canvas?.parentElement?.querySelector('input,textarea') ?? null;
  }

  type(text: string, confirms: boolean): void {
    const { field } = this;
    if (!field) return;
    this.begin('tap');
    field.value = field.maxLength > 0 ? text.slice(0, field.maxLength) : text;
    field.dispatchEvent(new InputEvent('input', { bubbles: true }));
    if (confirms) field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  }

  /** The phone's back key. */
  back(): void {
    this.begin('tap');
    dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  }

  private async press({ x, y }: Point, ms: number, to?: Point): Promise<void> {
    pointer.down(x, y);
    await this.network.pass(ms);
    for (let i = 1; to && i <= DRAG_FRAMES; i++) {
      pointer.move(x + ((to.x - x) * i) / DRAG_FRAMES, y + ((to.y - y) * i) / DRAG_FRAMES);
      await this.network.pass(PRESS_MS);
    }
    const { length } = this.network.calls;
    const { areAllHere } = Service;
    this.isLettingGo = true;
    pointer.up(to?.x ?? x, to?.y ?? y);
    await this.network.pass(0);
    this.isLettingGo = false;
    const gesture = this.gestures.at(-1)!;
    // What the last services ask for when they come is no doing of the tap that has brought them.
    if (areAllHere) gesture.calls.push(...this.network.calls.slice(length));
    gesture.hasShut = isSwitchedOff(gesture.spot?.node);
  }
}
