import { ClientConfig } from '@/conf/ClientConfig';
import { chance, clock, Image, Sprite } from '@/engine';

const LEAF = 'ui/customother/chapter_leaf_brown.png';
/** Speeds and rhythms count in steps of this many ms; the leaves move between them, too. */
const STEP_MS = 80;
const [FEWEST, MOST] = [4, 6];
/** Beyond the fewest, a further leaf comes only once in so many steps. */
const SPARE_STEPS = 100;
const TURN_STEPS = 96;
const FADE_STEPS = 8;

/** A leaf that tumbles down, and now and then turns to the other side. */
class ChapterLeaf extends Image {
  private steps = 0;
  private speedX = 0;
  private speedY = 0;

  constructor() {
    super(LEAF);
    this.anchorX = this.anchorY = 0.5;
  }

  start(y: number): void {
    this.steps = chance() * SPARE_STEPS;
    this.speedY = 2 + chance() * 2;
    this.speedX = 2 / this.speedY;
    this.pos(chance() * ClientConfig.width, y);
    this.alpha = 1;
    this.visible = true;
    this.fall(0);
  }

  fall(steps: number): void {
    if (passes(this.steps, steps, TURN_STEPS) && chance() < 0.5) this.speedX *= -1;
    this.steps += steps;
    // The faster ones are nearer.
    const size = 0.5 * (1 + this.speedY / 4);
    const quarters = (Math.PI / 2) * this.steps;
    this.scale(size * Math.sin(quarters / 32), size * Math.sin(quarters / 72));
    this.pos(this.x + this.speedX * steps, this.y + this.speedY * steps);
    const isOut = this.y > ClientConfig.height || this.x < 0 || this.x > ClientConfig.width;
    if (isOut || this.alpha < 1) this.alpha = Math.max(0, this.alpha - steps / FADE_STEPS);
    this.visible = this.alpha > 0;
  }
}

/** Autumn over the whole stage. A leaf that has gone falls again. */
export class ChapterLeaves extends Sprite {
  private readonly leaves = Array.from({ length: MOST }, () => this.addChild(new ChapterLeaf()));
  private steps = 0;

  constructor() {
    super();
    this.leaves.forEach((leaf, third) => {
      leaf.visible = false;
      if (third < 3) leaf.start(((third + chance()) * ClientConfig.height) / 3);
    });
    clock.eachFrame(this, this, this.onFrame);
  }

  private onFrame(ms: number): void {
    if (!this.isSeen) return;
    const steps = ms / STEP_MS;
    const falling = this.leaves.filter(({ visible }) => visible);
    for (const leaf of falling) leaf.fall(steps);
    const isDue = falling.length < FEWEST || passes(this.steps, steps, SPARE_STEPS);
    this.steps += steps;
    if (isDue) this.leaves.find(({ visible }) => !visible)?.start(0);
  }
}

/** Whether going on from a count crosses a multiple of the period. */
const passes = (from: number, more: number, period: number) => (from % period) + more >= period;
