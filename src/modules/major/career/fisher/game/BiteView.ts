import { Dispatcher, Ease, Image, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

const GLYPHS = 8;
const GLYPH_WIDTH = 30;
/** How the waiting words rise, one after another. */
const WAVE = [4, 8, 12, 16, 20, 24, 20, 16, 12, 8, 4];
const WAVE_STEPS = 45;
const WAVE_STEP_MS = 12;

/** The words over the float while the player waits. "E_BITTEN": a fish bites; "E_BITE": it was left too long. */
export class BiteView extends Sprite {
  isWaiting = false;
  private isTold = false;
  private waited = 0;
  private readonly glyphs = Array.from({ length: GLYPHS }, (_, i) =>
    this.addChild(new Image(`ui/fish/wait_text_${Math.min(i, 5)}.png`)).pos(-110 + i * GLYPH_WIDTH, 0),
  );
  private readonly marks = [
    { x: -104, y: -150 },
    { x: 54, y: -160 },
  ].map(({ x, y }, i) => {
    const mark = this.addChild(new Image(`ui/fish/fish_catch_${i + 1}.png`)).pos(x, y);
    mark.anchorX = mark.anchorY = 0.5;
    return mark;
  });

  constructor() {
    super();
    this.visible = false;
  }

  start(): void {
    this.isWaiting = true;
    this.isTold = false;
    this.waited = 0;
  }

  stop(): void {
    this.isWaiting = this.visible = false;
  }

  /** With each frame. */
  draw(ms: number): void {
    if (!this.isWaiting) return;
    const { currentFishBiteTime, currentFishBiteLoseTime } = GameData.careerData.fisherInfo;
    const now = DateUtil.now();
    if (now >= currentFishBiteLoseTime) {
      Dispatcher.dispatch(this, 'E_BITE');
      return;
    }
    const hasBitten = now >= currentFishBiteTime;
    this.visible = true;
    for (const glyph of this.glyphs) glyph.visible = !hasBitten;
    for (const mark of this.marks) mark.visible = hasBitten;
    if (!hasBitten) this.wave(ms);
    else if (!this.isTold) this.tell();
  }

  private wave(ms: number): void {
    this.waited += ms;
    const step = Math.floor(this.waited / WAVE_STEP_MS) % WAVE_STEPS;
    this.glyphs.forEach((glyph, i) => {
      glyph.y = -160 - (WAVE[step - 6 * i] ?? 0);
    });
  }

  private tell(): void {
    this.isTold = true;
    const ms = SpeedUtil.transformTime(200);
    for (const mark of this.marks) Tween.from(mark, { scaleX: 0, scaleY: 0 }, ms, Ease.backOut);
    Dispatcher.dispatch(this, 'E_BITTEN');
  }
}
