import { type Callback, type Fn, runCallback, type Sprite, Stage, stamp } from '@/engine';

/** A finger that rests so long on a button wants more of the same, in these steps. */
const HOLD_MS = 400;
const REPEAT_MS = 100;

/** Makes a button of anything drawn: it answers the press, and while it is held it acts again and again. */
export class ButtonProxy {
  private repeats = 0;

  /** Without `repeat` it acts once, when it is let go. */
  constructor(
    readonly button: Sprite,
    private readonly action: Callback = null,
    private readonly repeat = false,
  ) {
    button.on('mousedown', this, this.onPress);
    button.on('click', this, this.onClick);
  }

  destroy(): void {
    this.stop();
    this.button.off('mousedown', this, this.onPress);
    this.button.off('click', this, this.onClick);
  }

  protected answer(): void {
    stamp(this.button);
  }

  private onPress(): void {
    this.answer();
    this.repeats = 0;
    if (!this.repeat) return;
    this.button.timerOnce(HOLD_MS, this, this.hold);
    this.button.on('mouseout', this, this.stop);
    Stage.root.once('mouseup', this, this.stop);
  }

  /** A busy game hears late that the finger has gone: it never makes up for steps that nobody has seen. */
  private readonly hold: Fn = () => {
    this.repeats++;
    // What the action has used up takes no further presses.
    if (this.button.disabled) return;
    this.button.timerOnce(REPEAT_MS, this, this.hold);
    runCallback(this.action);
  };

  private stop(): void {
    this.button.clearTimer(this, this.hold);
    this.button.off('mouseout', this, this.stop);
    Stage.root.off('mouseup', this, this.stop);
  }

  private onClick(): void {
    if (!this.repeats) runCallback(this.action);
  }
}
