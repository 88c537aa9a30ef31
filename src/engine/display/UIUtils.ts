import { ColorFilter } from './ColorFilter';
import type { Sprite } from './Sprite';

/** How much light a dimmed sprite keeps. */
const DIM = 0.6;

/** Short ways to change how bright or colourful something is. */
export class UIUtils {
  /** Dims the sprite; 1 gives it its own light back. */
  static bright(sprite: Sprite, light = DIM): void {
    const others = sprite.filters?.filter((filter) => !(filter instanceof ColorFilter)) ?? [];
    sprite.filters = light === 1 ? others : [...others, ColorFilter.brightness(light)];
  }
}
