import { ClientConfig } from '@/conf/ClientConfig';
import { chance, clock, drawPicture, Sprite, TICK_MS } from '@/engine';

/** A spot's life and speeds are counted in steps. */
const STEP_MS = 2 * TICK_MS;
const LIFE = 160;
/** It grows in and fades out over so many. */
const FADE = 10;
const SEED_SCALE = 0.2;
const FIRST_SPOTS = 120;
const SIZE = 30;

const between = (least: number, most: number) => least + chance() * (most - least);

/** A spot of light that drifts down to the right. */
class AchieveSnow extends Sprite {
  private frame = 0;
  private maxScale = 1;
  private speedH = 0;
  private speedV = 0;

  constructor() {
    super();
    drawPicture(this.graphics, 'ui/achieve/light_spot.png', -SIZE / 2, -SIZE / 2, SIZE, SIZE);
  }

  /** `frame`: how much of its life it has behind it. */
  begin(x: number, y: number, frame = 0): void {
    this.frame = frame;
    this.maxScale = between(SEED_SCALE, 1);
    this.speedH = between(2, 4) * this.maxScale * 0.8;
    this.speedV = between(4, 6) * this.maxScale * 0.8;
    this.pos(x, y).visible = true;
    this.onFrame(0);
  }

  onFrame(steps: number): void {
    const { maxScale } = this;
    this.frame += steps;
    const grown = Math.min(1, this.frame / FADE);
    this.scale(SEED_SCALE + (maxScale - SEED_SCALE) * grown);
    this.alpha = Math.min(grown, (LIFE - this.frame) / FADE);
    const fall = Math.max(this.speedV - (this.frame / 70) * maxScale, maxScale);
    this.pos(this.x + this.speedH * steps, this.y + fall * steps);
    this.visible = this.frame < LIFE && this.x < ClientConfig.width + 10;
  }
}

/** The light that drifts through the hub. A spot that has left waits unseen until it is needed again. */
export class AchieveSnowfall extends Sprite {
  private readonly spots: AchieveSnow[] = [];
  /** Steps since the last new spot. */
  private waited = 0;

  constructor() {
    super();
    this.mouseEnabled = false;
    for (let i = 0; i < FIRST_SPOTS; i++) {
      const depth = chance();
      this.newInstance().begin(between(0, ClientConfig.width), 50 + 410 * depth, Math.max(FADE, depth * LIFE));
    }
    clock.eachFrame(this, null, (ms: number) => this.lightSnow(ms / STEP_MS));
  }

  private newInstance(): AchieveSnow {
    const free = this.spots.find((spot) => !spot.visible);
    if (free) return free;
    const spot = this.addChild(new AchieveSnow());
    this.spots.push(spot);
    return spot;
  }

  private lightSnow(steps: number): void {
    if (!this.isSeen) return;
    for (const spot of this.spots) if (spot.visible) spot.onFrame(steps);
    this.waited += steps;
    if (this.waited < 1) return;
    this.waited %= 1;
    if (chance() < 0.6) this.newInstance().begin(between(30, 640), between(0, 40));
    else this.newInstance().begin(between(-4, 0), between(0, 300));
  }
}
