import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { type Callback, Ease, Point, Rect, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { runSafely } from '../dialog/runSafely';
import { Sight } from '../guide/Sight';
import { placeOver } from './placeOver';
import { readingTime } from './readingTime';
import { Toast, type ToastLook } from './Toast';

/** Shorter ones would flicker. */
const LEAST_MS = 1500;
const COME_MS = 140;
const RISE_MS = 180;
const GO_MS = 200;
const GAP = 8;
/** Nobody looks further up or down for an answer to his tap. */
const REACH = 240;
/** What a place beside the middle may cost: none there may cover anything. */
const FREE = 2500;
const LOOK_EVERY_MS = 100;

interface Message {
  text: string;
  /** Runs when it leaves. */
  gone: Callback;
}

interface ShownMessage extends Message {
  toast: Toast;
  /** For how long (ms) it can still be read. */
  left: number;
}

/** Short messages. Each makes room for the next; those that find no room wait for their turn. */
export class MessageStack extends Sprite {
  protected readonly atOnce: number = 5;
  protected readonly look: ToastLook = {};

  private readonly waiting: Message[] = [];
  private readonly shown: ShownMessage[] = [];
  /** The middle of the newest. */
  private foot = new Point();

  constructor() {
    super();
    Facade.addNotify('RESIZE', this, () => this.callLater(this, this.makeWay));
  }

  /** A button is tapped again and again: what stands there already is told once, and stays as if it had come just now. */
  say(text: string): void {
    const said = this.shown.find((message) => message.text === text);
    if (said) {
      said.left = this.stayMs(text);
      this.stress(said.toast);
    } else if (text && !this.waiting.some((message) => message.text === text)) this.add(text);
  }

  /** `gone` runs when the message leaves. */
  add(text: string, gone: Callback = null): void {
    this.waiting.push({ text, gone });
    this.showNext();
  }

  /** The middle of the newest; the older ones are above it. Here it is above the name of whoever stands in the middle of a scene. */
  protected get usualFoot(): number {
    return Math.round(ClientConfig.height * 0.34);
  }

  /** Long enough to read, also while a fight runs at high speed. */
  protected stayMs(text: string): number {
    return readingTime(text, LEAST_MS);
  }

  private stress(toast: Toast): void {
    toast.scale(1.12);
    Tween.to(toast, { scaleX: 1, scaleY: 1 }, SpeedUtil.transformTime(COME_MS), Ease.backOut);
  }

  private showNext(): void {
    while (this.shown.length < this.atOnce && this.waiting.length) {
      const { text, gone } = this.waiting.shift()!;
      const toast = this.addChild(new Toast(text, this.look));
      const message: ShownMessage = { text, gone, toast, left: this.stayMs(text) };
      this.shown.unshift(message);
      this.foot = this.findFoot();
      toast.pos(this.foot.x, this.foot.y);
      this.stress(toast);
      // What it is about often opens with it, and moves until it is open.
      toast.timerLoop(RISE_MS + 20, null, () => message === this.shown[0] && this.makeWay());
      toast.timerLoop(LOOK_EVERY_MS, this, () => {
        // Below the loading view nobody can read it.
        if (!GameApp.getInstance().loadingLayer.children.some(({ visible }) => visible)) message.left -= LOOK_EVERY_MS;
        if (message.left <= 0) this.dismiss(message);
      });
    }
    this.makeRoom();
  }

  /** Over a popup all of them keep off its texts, faces and goods, if there is free room near by: in the middle, or else beside it. */
  private findFoot(): Point {
    const usual = new Point(ClientConfig.width / 2, this.usualFoot);
    if (!GameApp.getInstance().hasPopup) return usual;
    const toasts = this.shown.map(({ toast }) => toast);
    const width = Math.max(...toasts.map((toast) => toast.width));
    const height = toasts.reduce((sum, toast) => sum + toast.height + GAP, -GAP);
    /** From the middle of the newest up to the top of the oldest. */
    const rise = height - toasts[0].height / 2;
    const start = new Point(usual.x - width / 2, usual.y - rise);
    const sight = Sight.ofMessages();
    const isFree = ({ x, y }: Point) => !sight.lossAt(new Rect(x, y, width, height));
    const reach = { ys: [start.y - REACH, start.y + REACH], sight } as const;
    const inMiddle = placeOver({ width, height }, start, { ...reach, xs: [start.x, start.x] });
    const beside = isFree(inMiddle) ? inMiddle : placeOver({ width, height }, start, { ...reach, most: FREE });
    const { x, y } = isFree(beside) ? beside : inMiddle;
    return new Point(x + width / 2, y + rise);
  }

  private makeWay(): void {
    if (this.shown.length) this.foot = this.findFoot();
    this.makeRoom();
  }

  /** Moves the older ones up, so that all can be read, and down again when a newer one has gone first. */
  private makeRoom(): void {
    const { x } = this.foot;
    let { y } = this.foot;
    let below = 0;
    for (const { toast } of this.shown) {
      if (below) y -= (below + toast.height) / 2 + GAP;
      below = toast.height;
      if (toast.x !== x || toast.y !== y) Tween.to(toast, { x, y }, SpeedUtil.transformTime(RISE_MS), Ease.sineOut);
    }
  }

  private dismiss(message: ShownMessage): void {
    const { toast } = message;
    toast.clearAllTimers();
    this.shown.splice(this.shown.indexOf(message), 1);
    const gone = () => toast.destroy();
    Tween.to(toast, { alpha: 0, y: toast.y - 30 }, SpeedUtil.transformTime(GO_MS), Ease.sineIn, gone);
    this.showNext();
    runSafely(message.gone);
  }
}
