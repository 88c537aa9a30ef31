import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const BAR = { height: 16, rim: 3 };
const KNOT = 40;
const PULSE_MS = 1000;
const RING = 60;
/** The share of a step that leads to the first knot. */
const LEAD = 0.5;

/** The way through the waves of a fight, with a knot for each. Its own point is the left end of its middle line. */
export class WaveTrack extends Sprite {
  private readonly barView = this.addChild(new Sprite());
  private passed = 0;

  constructor(
    private readonly waves: number,
    private readonly step: number,
  ) {
    super();
    this.width = this.placeOf(waves) + KNOT / 2;
    this.draw();
  }

  /** How many waves are won; between two whole numbers the bar is on its way. */
  get value(): number {
    return this.passed;
  }

  set value(value: number) {
    this.passed = value;
    this.draw();
  }

  /** Where the knot of a wave stands, counted from 1. */
  placeOf(wave: number): number {
    return this.step * (wave < 1 ? wave * LEAD : wave - 1 + LEAD);
  }

  /** A flash on the knot that the bar has reached. */
  flash(): void {
    TipsView.showEffect('sword_train_progress', this, this.placeOf(this.passed), 0, { scale: 0.5 });
  }

  /** Rings spread from the wave that comes next. */
  pointAt(wave: number): void {
    const ring = this.addChild(new Sprite()).pos(this.placeOf(wave), 0);
    TextureUtil.drawSkin(ring.graphics, 'markPicked', -KNOT / 2, -KNOT / 2, KNOT, KNOT);
    const spread = () => {
      ring.scale(1).alpha = 1;
      const end = { scaleX: RING / KNOT, scaleY: RING / KNOT, alpha: 0 };
      Tween.to(ring, end, SpeedUtil.transformTime(PULSE_MS), Ease.sineInOut, spread);
    };
    this.flash();
    spread();
  }

  private draw(): void {
    const { graphics } = this.barView;
    const { height, rim } = BAR;
    const fill = this.placeOf(this.passed) - rim;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'barBgSmall', 0, -height / 2, this.placeOf(this.waves), height);
    if (fill > height) TextureUtil.drawSkin(graphics, 'barFillSmall', rim, rim - height / 2, fill, height - 2 * rim);
    for (let wave = 1; wave <= this.waves; wave++) {
      const isWon = wave <= this.passed;
      const x = this.placeOf(wave);
      TextureUtil.drawSkin(graphics, isWon ? 'stepOn' : 'stepOff', x - KNOT / 2, -KNOT / 2, KNOT, KNOT);
      const style = { font: 'title', size: 22, stroke: ink[900], align: 'center', valign: 'middle' } as const;
      graphics.fillText(String(wave), x, 0, { ...style, color: isWon ? gold[100] : onDark.text });
    }
  }
}
