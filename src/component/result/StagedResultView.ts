import { ClientConfig } from '@/conf/ClientConfig';
import { type Box, type Button, clock, Ease, type PointerEvt, type Sprite, Tween } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup, OPENING } from '@/view';
import { TitleSweep } from '../decoration/TitleSweep';
import { seal } from '../layout/tokens';
import { CloseCountDown } from './CloseCountDown';
import { StagedResultFrame } from './StagedResultFrame';

const SOUND = { banners: 9003, line: 9004, seal: 9005 };
const FADE_MS = 300;
const RISE = 40;
const SEAL_FALL = 100;
const COUNT_DOWN_Y = 1214;

/**
 * The base of a summary that is told step by step: two banners slide in, then `play` lines up the steps. Each step begins
 * when the one before has ended, and hides its nodes until then:
 *
 *     this.roll(87, write).meanwhile().slideIn(floors, boxes).stamp(grade).allowClose();
 *
 * The subclass's layout is the content between the banners, 720 × 700.
 */
export abstract class StagedResultView extends AbstractFullPopup {
  static readonly TIME_VIEW_BG = 240;
  static readonly TIME_VIEW_DELAY = 100;
  static readonly TIME_ROLL_TEXT = 800;
  static readonly TIME_TEXT = 160;
  static readonly TIME_TEXT_DELAY = 100;
  static readonly TIME_SEAL = 200;
  static readonly TIME_SEAL_DELAY = 200;

  override modalAlpha = 0.88;
  override celebrates = true;
  private readonly frame = new StagedResultFrame();
  /** By the clock: when the last step begins, when the next one may, and when all have ended. */
  private readonly steps = { last: 0, next: 0, end: 0 };
  private canClose = false;

  constructor(private readonly title: string) {
    super(true);
  }

  get content(): Box {
    return this.frame.content;
  }

  get confirmBtn(): Button {
    return this.frame.confirmBtn;
  }

  override createChildren(): void {
    super.createChildren();
    const { frame } = this;
    frame.content.addChildren(...this.children);
    this.addChild(frame).centerY = 0;
    frame.titleLabel.text = this.title;
    TitleSweep.over(frame.titleLabel, seal[300]);
    frame.content.visible = frame.confirmBtn.visible = false;
    frame.confirmBtn.on('click', this, this.onClose);
  }

  override showHandler(): void {
    super.showHandler();
    this.content.visible = true;
    this.play();
  }

  override onClose(e?: PointerEvt): void {
    if (this.canClose) super.onClose(e);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  /** Lines up the steps; one of them is `allowClose`. */
  protected abstract play(): void;

  protected override startOpening(): void {
    const { topImg, bottomImg } = this.frame;
    const [ms, pause] = [StagedResultView.TIME_VIEW_BG, StagedResultView.TIME_VIEW_DELAY].map(SpeedUtil.transformTime);
    GameData.uiStatus.lock(OPENING, this);
    Tween.from(topImg, { x: -topImg.width }, ms);
    Tween.from(bottomImg, { x: ClientConfig.width }, ms, Ease.sineInOut, () => {
      SoundUtil.playTemplate(SOUND.banners);
      this.timerOnce(pause, this, this.showHandler);
    });
  }

  /** The nodes rise a little as they appear, all together. */
  protected fadeIn(...nodes: Sprite[]): this {
    const { delay, ms } = this.reserve(FADE_MS);
    for (const node of nodes) this.bring(node, { y: node.y + RISE, alpha: 0 }, ms, delay, Ease.cubicOut);
    return this;
  }

  /** Gives `write` the whole numbers from 0 up to the value; 0 at once. */
  protected roll(value: number, write: (value: number) => void): this {
    const { delay, ms } = this.reserve(StagedResultView.TIME_ROLL_TEXT);
    const view = this;
    const counter = {
      value: 0,
      get destroyed() {
        return view.destroyed;
      },
    };
    write(0);
    Tween.to(counter, { value }, ms, Ease.sineInOut, null, delay).update = () =>
      write(Math.min(value, Math.ceil(counter.value)));
    return this;
  }

  /** The lines come from the right, one after the other. */
  protected slideIn(...lines: Sprite[]): this {
    const { delay, ms } = this.reserve(StagedResultView.TIME_TEXT * lines.length, StagedResultView.TIME_TEXT_DELAY);
    const each = ms / lines.length;
    for (const [i, line] of lines.entries()) {
      this.bring(line, { x: ClientConfig.width, alpha: 0 }, each, delay + i * each, Ease.sineInOut, SOUND.line);
    }
    return this;
  }

  /** The seal comes down from three times its size, about its own point. */
  protected stamp(mark: Sprite): this {
    const { delay, ms } = this.reserve(StagedResultView.TIME_SEAL, StagedResultView.TIME_SEAL_DELAY);
    const above = { y: mark.y - SEAL_FALL, scaleX: mark.scaleX * 3, scaleY: mark.scaleY * 3, alpha: 0 };
    this.bring(mark, above, ms, delay, Ease.sineIn, SOUND.seal);
    return this;
  }

  protected pause(ms: number): this {
    this.reserve(ms);
    return this;
  }

  /** A step of the subclass's own, which takes no time. */
  protected call(step: () => void): this {
    this.timerOnce(this.reserve(0).delay, this, step, [], false);
    return this;
  }

  /** The next step begins together with the last one. */
  protected meanwhile(): this {
    this.steps.next = this.steps.last;
    return this;
  }

  /**
   * Shows the button. `tap`: a tap on the ground closes, too, as a line says. `count`: so do ten seconds. Either may also come
   * later, with a second call.
   */
  protected allowClose({ tap = true, count = false } = {}): this {
    return this.call(() => {
      if (!this.canClose) Tween.from(this.confirmBtn, { alpha: 0 }, SpeedUtil.transformTime(FADE_MS));
      this.canClose = this.confirmBtn.visible = true;
      this.closeAnyWhere = tap;
      if (!tap && !count) return;
      const countDown = Object.assign(this.frame.addChild(new CloseCountDown(tap ? 'beside' : 'byItself')), {
        centerX: 0,
        y: COUNT_DOWN_Y,
      });
      if (count) countDown.start(() => this.onClose());
    });
  }

  /** Takes the next free time for a step. Gives how long it has to wait, and how long it lasts at the game's speed. */
  private reserve(duration: number, before = 0): { delay: number; ms: number } {
    const { steps } = this;
    const [ms, pause] = [duration, before].map(SpeedUtil.transformTime);
    steps.last = Math.max(steps.next, clock.now);
    steps.next = steps.end = Math.max(steps.end, steps.last + pause + ms);
    return { delay: steps.last + pause - clock.now, ms };
  }

  private bring(node: Sprite, from: Record<string, number>, ms: number, delay: number, ease: Ease, sound = 0): void {
    // Unseen nodes must take no taps.
    node.visible = false;
    Tween.from(node, from, ms, ease, () => SoundUtil.playTemplate(sound), delay).update = () => {
      node.visible = true;
    };
  }
}
