import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, Ease, Sprite, TICK_MS } from '@/engine';

const BAND = { width: 720, height: 310 };
const ICON = { width: 480, height: 230 };
const LIFT = 200;
/** The band moves by this share of its width in a tick. */
const SHARE = 1 / 15;

/** Something new is coming: a dark band runs over the stage, and the word on it comes, rests and leaves. */
export class AnnounceBand extends Sprite {
  private readonly band = this.addChild(new Sprite());
  private readonly icon = this.addChild(new Sprite());

  /** `word`: a picture of 480 × 230. */
  constructor(
    word: string,
    readonly duration: number,
  ) {
    super();
    this.mouseEnabled = this.visible = false;
    for (const x of [0, BAND.width])
      drawPicture(this.band.graphics, 'ui/game/announce_band.png', x, 0, BAND.width, BAND.height);
    drawPicture(this.icon.graphics, word, 0, 0, ICON.width, ICON.height);
  }

  /** `time`: since its beginning. */
  update(time: number): void {
    const { band, icon, duration } = this;
    const { width, height } = ClientConfig;
    band.y = height / 2 - BAND.height / 2 - LIFT;
    icon.y = height / 2 - ICON.height / 2 - LIFT;
    const middle = (width - ICON.width) / 2;
    const part = (from: number, lasts: number) => Math.max(0, Math.min(1, (time - from) / lasts));
    const [comes, leaves, ends] = [duration / 12, (duration * 2) / 3, (duration * 4) / 5];
    this.visible = true;
    band.x = -((((time / TICK_MS) * SHARE) % 1) * BAND.width);
    band.alpha = time <= comes || time > ends ? 0 : 0.5 + Ease.sineInOut(part(comes, comes)) / 2;
    if (time <= leaves) {
      icon.x = -ICON.width + Ease.backOut(part(comes, duration / 4)) * (middle + ICON.width);
      icon.alpha = 1;
    } else {
      const gone = Ease.sineInOut(part(leaves, ends - leaves));
      icon.x = middle + gone * (width - middle);
      icon.alpha = 1 - gone;
    }
  }
}
