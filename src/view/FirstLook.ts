import { clock, pointer, Rect, Sprite } from '@/engine';
import { AbstractPopup } from './AbstractPopup';
import { GameApp } from './GameApp';

/** How long (ms) a player needs to see what has opened by itself, and to hold back the tap that was meant for something else. */
const SEEN_AFTER_MS = 1000;
/** Who still taps after so long has seen it, and wants it to close. */
const LONGEST_MS = 2500;
const LOOK_MS = 100;
/** While the game hangs nobody sees anything: a longer pause between two looks counts as this much. */
const LONGEST_STEP_MS = 250;
const EVERYWHERE = new Rect(-1000, -2000, 3000, 5000);

/**
 * Lies over a popup that nobody has asked for, unless that only tells something, and takes all taps until it has been the topmost
 * one for a moment without any: whoever taps away what lies above it doesn't mean its buttons yet. What comes over it later without
 * a tap begins this anew, until the player has used the popup: from then on it is like one that he has opened.
 */
export class FirstLook extends Sprite {
  private lookedAt = clock.now;
  /** For how long the popup has been the topmost one, and nobody has tapped. */
  private onTop = 0;
  private quiet = 0;
  private presses = pointer.presses;
  private isCovered = false;

  static at(popup: Sprite): void {
    if (popup instanceof AbstractPopup && popup.onlyTells) return;
    popup.children.find((child) => child instanceof FirstLook)?.destroy();
    popup.addChild(new FirstLook());
  }

  private constructor() {
    super();
    this.mouseEnabled = true;
    this.hitArea = EVERYWHERE;
    this.timerLoop(LOOK_MS, this, this.look);
  }

  private look(): void {
    const passed = Math.min(clock.now - this.lookedAt, LONGEST_STEP_MS);
    this.lookedAt = clock.now;
    const hasTapped = this.presses !== pointer.presses;
    if (hasTapped && !this.mouseEnabled && !this.isCovered) {
      this.destroy();
      return;
    }
    this.quiet = hasTapped ? 0 : this.quiet + passed;
    this.presses = pointer.presses;
    const isQuiet = this.quiet >= SEEN_AFTER_MS;
    const wasCovered = this.isCovered;
    this.isCovered = !GameApp.getInstance().isOnTop(this.parent!);
    this.onTop = this.isCovered ? 0 : this.onTop + passed;
    if (this.isCovered && !wasCovered && isQuiet) this.mouseEnabled = true;
    else if (this.onTop >= (isQuiet ? SEEN_AFTER_MS : LONGEST_MS)) this.mouseEnabled = false;
  }
}
