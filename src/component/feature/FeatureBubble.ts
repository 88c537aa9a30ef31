import { Rect, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { hover } from '../decoration/motions';
import { motion } from '../layout/tokens';
import { BubbleView } from '../role/BubbleView';

const WIDTH = 160;
/** It lies over the button's neighbour, so it speaks only now and then. */
const SPEAKS_MS = 5000;
const ROUND_MS = 15_000;

/** What a feature's button says. A tap on it is one on the button. */
export class FeatureBubble extends BubbleView {
  /** The point is where its tail ends. */
  constructor(x: number, y: number) {
    super(WIDTH, 20);
    this.pos(x, y);
    this.mouseEnabled = true;
    this.hitArea = new Rect(-WIDTH - 50, -40, WIDTH + 50, 80);
    hover(this, { x: 3, y: 0, ms: 2400 });
    this.timerLoop(ROUND_MS, this, this.speak);
    this.speak();
  }

  say(text: string): void {
    this.draw(text, 'left');
  }

  private speak(): void {
    this.visible = true;
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(motion.unroll));
    this.timerOnce(SPEAKS_MS, this, this.rest);
  }

  private rest(): void {
    this.visible = false;
  }
}
