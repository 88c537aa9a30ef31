import { type Callback, Ease, Image, runCallback, Sprite, Stage, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

/** Banks of cloud from both sides, one above the other, that cover the highest stage with what lies above it. */
const BANKS = 12;
const BANK_HEIGHT = 180;
/** Between them nothing may show through. */
const MIST = '#F3F1E8';
const BANK_WIDTH = 900;
const FLY_MS = 1000;

/** Clouds close over the screen, and part again when it has changed. */
export class CloudView extends Sprite {
  /** How long it all takes, in ms. */
  flyTime = FLY_MS;

  private readonly mist = this.addChild(new Sprite());
  private readonly banks = Array.from({ length: BANKS }, (_, i) => {
    const bank = this.addChild(new Image(AssetsUtil.getWorldCloudUrl('big')));
    bank.size(BANK_WIDTH, BANK_HEIGHT * 2.4);
    return bank.pos(this.awayOf(i), (i - 0.4) * BANK_HEIGHT);
  });

  constructor() {
    super();
    this.mist.graphics.drawRect(0, 0, Stage.width, BANKS * BANK_HEIGHT, MIST);
    this.mist.alpha = 0;
  }

  /** `handler` runs after `ms`, behind the closed clouds. Then they part, and are gone. */
  start(handler: Callback, ms = this.flyTime / 2): void {
    const close = SpeedUtil.transformTime(ms);
    const part = SpeedUtil.transformTime(Math.max(this.flyTime - ms, ms));
    Tween.to(this.mist, { alpha: 1 }, close, Ease.sineIn);
    Tween.to(this.mist, { alpha: 0 }, part, Ease.sineOut, null, close);
    this.banks.forEach((bank, i) => {
      Tween.to(bank, { x: (Stage.width - BANK_WIDTH) / 2 }, close, Ease.sineOut);
      Tween.to(bank, { x: this.awayOf(i) }, part, Ease.sineIn, null, close);
    });
    this.timerOnce(close, this, () => runCallback(handler));
    this.timerOnce(close + part, this, () => this.destroy());
  }

  private awayOf(i: number): number {
    return i % 2 ? Stage.width : -BANK_WIDTH;
  }
}
