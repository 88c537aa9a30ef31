/*
 * Draws the moving light of the box screen as one sprite. The constructor adds the winking stars
 * and a few lines that are already on their way up, then a frame loop keeps sending new stars and
 * lines from the points of the arc. `letRise` places each rising light and gives it its speed.
 */
import { LightFlyItem, Sparkles } from '@/component';
import { chance, Sprite } from '@/engine';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { DataUtil } from '@/utils/DataUtil';

const picture = (name: string) => `ui/warriorlottery/${name}.png`;
const STARS = ['eff_star_1', 'eff_star_2'].map(picture);
const LINES = ['eff_line_1', 'eff_line_2'].map(picture);

const SKY = { x: 30, y: 300, width: 660, height: 560, number: 27 };
/** Where light rises, across the circle below the box. */
const POINTS = Array.from({ length: 9 }, (_, i) => ({ x: 110 + i * 60, y: 860 + 40 * Math.sin((i / 8) * Math.PI) }));
const SPREAD = { x: 20, y: 10 };
const LINE = { width: 12, height: 150 };
/** In frames. */
const [STAR_PERIOD, LINE_PERIOD, HEAD_START] = [32, 58, 40];
const RISING_STARS = 3;
const FIRST_LINES = 3;

/** Stars that wink around the box, and the light that rises below it. */
export class BoxLights extends Sprite {
  private frame = 0;
  private lastPoint = 0;

  constructor() {
    super();
    this.addChild(new Sparkles([{ points: SKY, pictures: STARS, count: 6, period: 1280, wink: 600, peak: 1 }]));
    for (let i = 0; i < FIRST_LINES; i++) {
      const line = this.randomLine();
      // `speedY` is negative, so this lifts the line as if it had risen for 40 frames: at -3.5 it
      // starts 140 pixels higher, and the screen doesn't open with an empty sky.
      line.y += HEAD_START * line.speedY;
    }
    this.frameLoop(1, this, this.onFrame);
  }

  private onFrame(): void {
    // The count stands still while the sprite is not seen, so no lights pile up in the meantime.
    if (!this.isSeen) return;
    this.frame++;
    if (this.frame % STAR_PERIOD === 0) for (let i = 0; i < RISING_STARS; i++) this.randomFlyPoint();
    // The random wait of up to a second keeps the lines from coming in an even beat.
    if (this.frame % LINE_PERIOD === 0) this.timerOnce(DataUtil.random(0, 1000), this, this.randomLine);
  }

  /** Never twice at the same point. */
  private randomLine(): LightFlyItem {
    // The step is at least 1 and less than the 9 points, so it can't come round to the same one:
    // from 7 a step of 4 gives 11 % 9 = 2.
    this.lastPoint = (this.lastPoint + DataUtil.random(1, POINTS.length - 1)) % POINTS.length;
    const line = LightFlyItem.newInstance().setData(ArrayUtil.getRandom(LINES), LINE.width, LINE.height);
    return this.letRise(line, POINTS[this.lastPoint], 0.4);
  }

  private randomFlyPoint(): void {
    this.letRise(LightFlyItem.newInstance().setData(STARS[1]), ArrayUtil.getRandom(POINTS), 0);
  }

  private letRise(light: LightFlyItem, { x, y }: { x: number; y: number }, scaleScope: number): LightFlyItem {
    Object.assign(light, { speedY: -4 + chance(), scaleScope });
    return this.addChild(light.pos(x + chance() * SPREAD.x, y + chance() * SPREAD.y));
  }
}
