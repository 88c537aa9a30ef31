import { GameConfig } from '@/conf/GameConfig';
import { type Callback, Clip, Ease, isDropped, runCallback, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

const FADE_MS = 240;

export interface EffectOptions {
  scale?: number;
  speedEnabled?: boolean;
  /** Where it stands on a body, instead of what its sheet says. */
  align?: number;
}

/**
 * Plays one of the game's clips. What is costly in it comes from a pool and goes back there, while the view itself belongs
 * to whoever made it: `recover` may come late or twice.
 */
export class EffectView extends Sprite {
  /** It follows the game's rate when it plays by itself. */
  speedEnabled = true;
  /** The clip's measures. Null before the start, and after one that doesn't loop has ended. */
  effect: { key: number; total: number; speed: number; align: number } | null = null;

  private clip: Clip | null = null;
  private onEnd: Callback = null;
  private pause = 0;
  /** Part of a tick that the game's rate has left over. */
  private rest = 0;

  static create(): EffectView {
    return new EffectView();
  }

  /** `autoPlay` false: it moves on by `update` alone. `onFrame` gets the index of each frame. */
  setData(
    key: string,
    autoPlay = true,
    loop = false,
    options: EffectOptions | null = null,
    onFrame: Callback = null,
    onEnd: Callback = null,
  ): this {
    if (this.destroyed) return this;
    const { total = 0, speed = 1, key: hit = 0, align = 0 } = GameConfig.getEffectTemplate(key) ?? {};
    this.effect = { key: hit, total, speed, align: options?.align ?? align };
    this.speedEnabled = options?.speedEnabled ?? this.speedEnabled;
    if (options?.scale) this.scale(options.scale);
    this.onEnd = onEnd;
    this.clip ??= Clip.create();
    this.clip.onFrame = onFrame;
    this.clip.onEnd = this.end;
    this.clip.loopDelay = this.pause;
    this.clip.play(AssetsUtil.getEffectUrl(key), total, speed, loop);
    this.addChild(this.clip);
    this.rest = 0;
    if (autoPlay) this.frameLoop(1, this, this.onTick);
    else this.clearTimer(this, this.onTick);
    return this;
  }

  /** Ticks between two loops. */
  get loopDelay(): number {
    return this.pause;
  }

  set loopDelay(ticks: number) {
    this.pause = ticks;
    if (this.clip) this.clip.loopDelay = ticks;
  }

  /** Ticks since the start of the loop. */
  get frameCount(): number {
    return this.clip?.position ?? 0;
  }

  set frameCount(ticks: number) {
    if (this.clip) this.clip.position = ticks;
  }

  /** Goes on by one tick. `render` false: counts on and draws nothing. */
  update(render = true): void {
    this.clip?.update(render);
  }

  fadeIn(ms = FADE_MS): void {
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(ms), Ease.sineInOut);
  }

  /** Fades out, and is gone. */
  disappear(ms = FADE_MS): void {
    Tween.to(this, { alpha: 0 }, SpeedUtil.transformTime(ms), Ease.sineInOut, () => this.recover());
  }

  /** Ends it wherever it is. */
  recover(): void {
    if (this.destroyed) return;
    this.event('RECOVERED');
    this.destroy();
  }

  override destroy(destroyChildren?: boolean): void {
    this.clip?.recover();
    this.clip = null;
    this.effect = null;
    super.destroy(destroyChildren);
  }

  private onTick(): void {
    this.rest += this.speedEnabled ? SpeedUtil.getSpeedRate() : 1;
    for (; this.rest >= 1 && this.effect; this.rest--) this.update(this.rest < 2);
  }

  private readonly end = () => {
    const { onEnd } = this;
    this.effect = null;
    this.clearTimer(this, this.onTick);
    this.removeSelf();
    if (!isDropped(onEnd)) runCallback(onEnd);
  };
}
