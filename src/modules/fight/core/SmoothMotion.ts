import type { Sprite } from '@/engine';

/** Whoever moves farther in one frame has changed his place, and doesn't run there. */
const LONGEST_STEP = 160;

interface Motion {
  fromX: number;
  fromY: number;
  fromAlpha: number;
  x: number;
  y: number;
  alpha: number;
  /** What was put on the screen; different values there were set by somebody else since, and count. */
  drawnX: number;
  drawnY: number;
  drawnAlpha: number;
}

/**
 * Draws what the timeline moves at the display's rate: one frame late, on the way from the place before to the new one.
 * Before the next frame everybody is back where the timeline has put him.
 */
export class SmoothMotion {
  private readonly motions = new Map<Sprite, Motion>();

  /** Before a frame of the timeline: takes everybody to his true place, and remembers it. */
  begin(sprites: readonly Sprite[]): void {
    this.settle();
    for (const sprite of this.motions.keys()) if (sprite.destroyed || !sprite.parent) this.motions.delete(sprite);
    for (const sprite of sprites) {
      const { x, y, alpha } = sprite;
      const motion = this.motions.get(sprite);
      if (motion) {
        motion.fromX = x;
        motion.fromY = y;
        motion.fromAlpha = alpha;
      } else {
        this.motions.set(sprite, {
          fromX: x,
          fromY: y,
          fromAlpha: alpha,
          x,
          y,
          alpha,
          drawnX: x,
          drawnY: y,
          drawnAlpha: alpha,
        });
      }
    }
  }

  /** After the frame: everybody stands where he will be when the next one begins. */
  end(): void {
    for (const [sprite, motion] of this.motions) {
      motion.x = motion.drawnX = sprite.x;
      motion.y = motion.drawnY = sprite.y;
      motion.alpha = motion.drawnAlpha = sprite.alpha;
      if (Math.hypot(motion.x - motion.fromX, motion.y - motion.fromY) < LONGEST_STEP) continue;
      motion.fromX = motion.x;
      motion.fromY = motion.y;
    }
  }

  /** `passed`: how much of the time to the next frame has gone, 0 to 1. */
  draw(passed: number): void {
    const left = 1 - Math.min(1, passed);
    for (const [sprite, motion] of this.motions) {
      if (motion.fromX !== motion.x && sprite.x === motion.drawnX) {
        motion.drawnX = sprite.x = motion.x + (motion.fromX - motion.x) * left;
      }
      if (motion.fromY !== motion.y && sprite.y === motion.drawnY) {
        motion.drawnY = sprite.y = motion.y + (motion.fromY - motion.y) * left;
      }
      if (motion.fromAlpha !== motion.alpha && sprite.alpha === motion.drawnAlpha) {
        motion.drawnAlpha = sprite.alpha = motion.alpha + (motion.fromAlpha - motion.alpha) * left;
      }
    }
  }

  /** Leaves everybody at his true place. */
  clear(): void {
    this.settle();
    this.motions.clear();
  }

  private settle(): void {
    for (const [sprite, motion] of this.motions) {
      if (sprite.x === motion.drawnX) sprite.x = motion.x;
      if (sprite.y === motion.drawnY) sprite.y = motion.y;
      if (sprite.alpha === motion.drawnAlpha) sprite.alpha = motion.alpha;
    }
  }
}
