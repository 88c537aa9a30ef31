import { Point } from '../geom/Point';
import { Rect } from '../geom/Rect';
import { TextCmd } from './DrawCmd';
import type { Sprite } from './Sprite';

/** Where on the stage a sprite and all that it holds show their texts. */
export function textPlaces(sprite: Sprite, places: Rect[] = []): Rect[] {
  if (!sprite.visible || !sprite.alpha) return places;
  for (const cmd of sprite.ownGraphics?.cmds ?? []) {
    if (!(cmd instanceof TextCmd)) continue;
    const { x, y, right, bottom } = cmd.getBounds(new Rect());
    const from = sprite.localToGlobal(new Point(x, y));
    const to = sprite.localToGlobal(new Point(right, bottom));
    places.push(new Rect(from.x, from.y, to.x - from.x, to.y - from.y));
  }
  for (const child of sprite.children) textPlaces(child, places);
  return places;
}
