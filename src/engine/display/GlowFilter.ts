import { changes } from './changes';
import { parseColor } from './color';

/** A coloured rim of light around what a sprite shows. It costs a pass of its own: for a few figures, not for lists. */
export class GlowFilter {
  private radius: number;
  private tint: number;

  constructor(
    color: string,
    blur = 4,
    readonly offX = 0,
    readonly offY = 0,
  ) {
    this.tint = parseColor(color);
    this.radius = blur;
  }

  /** How far the light reaches, in pixels of the stage. May be changed in every frame. */
  get blur(): number {
    return this.radius;
  }

  set blur(v: number) {
    if (v === this.radius) return;
    this.radius = v;
    changes.count++;
  }

  set color(v: string) {
    this.tint = parseColor(v);
    changes.count++;
  }

  /** Red in the lowest byte. */
  get rgb(): number {
    return this.tint;
  }
}
