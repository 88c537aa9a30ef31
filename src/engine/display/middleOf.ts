import { Point } from '../geom/Point';
import type { Sprite } from './Sprite';

/** The middle of a sprite, as a place on the stage. */
export const middleOf = (sprite: Sprite): Point => sprite.localToGlobal(new Point(sprite.width / 2, sprite.height / 2));
