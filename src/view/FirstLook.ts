import { clock, Rect, Sprite, Stage } from '@/engine';
import { GameApp } from './GameApp';

/** How long (ms) a player needs to see what has opened by itself, and to hold back the tap that was meant for something else. */
const SEEN_AFTER_MS = 1000;
/** Who still taps after so long has seen it, and wants it to close. */
const LONGEST_MS = 2500;
const LOOK_MS = 100;
const EVERYWHERE = new Rect(-1000, -2000, 3000, 5000);

/**
 * Lies over a popup that nobody has asked for, and takes all taps until that has been the topmost one for a moment without any:
 * whoever taps away what lies above it doesn't mean its buttons yet. What comes over it later without a tap begins this anew.
 */
export class FirstLook extends Sprite {
  private topSince = clock.now;
  private pressedAt = clock.now;
  private isCovered = false;

  static at(popup: Sprite): void {
    popup.children.find((child) => child instanceof FirstLook)?.destroy();
    popup.addChild(new FirstLook());
  }

  private constructor() {
    super();
    this.mouseEnabled = true;
    this.hitArea = EVERYWHERE;
    Stage.root.on('mousedown', this, () => (this.pressedAt = clock.now));
    this.timerLoop(LOOK_MS, this, this.look);
  }

  private look(): void {
    const { now } = clock;
    const quiet = now - this.pressedAt;
    const wasCovered = this.isCovered;
    this.isCovered = !GameApp.getInstance().isOnTop(this.parent!);
    if (this.isCovered) {
      if (!wasCovered && quiet >= SEEN_AFTER_MS) this.mouseEnabled = true;
      this.topSince = now;
    } else if (now - this.topSince >= (quiet >= SEEN_AFTER_MS ? SEEN_AFTER_MS : LONGEST_MS)) this.mouseEnabled = false;
  }
}
