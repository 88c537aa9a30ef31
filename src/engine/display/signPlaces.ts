import { Point } from '../geom/Point';
import { Rect } from '../geom/Rect';
import { type DrawCmd, TextCmd, TextureCmd } from './DrawCmd';
import type { Sprite } from './Sprite';

/** Where on the stage a sprite and all that it holds show texts, and pictures with such an address. */
export function textPlaces(sprite: Sprite, lettering: RegExp, places: Rect[] = []): Rect[] {
  if (!sprite.visible || !sprite.alpha) return places;
  const isText = (cmd: DrawCmd) =>
    cmd instanceof TextCmd || (cmd instanceof TextureCmd && lettering.test(cmd.texture.url));
  for (const cmd of sprite.ownGraphics?.cmds ?? []) {
    if (!isText(cmd)) continue;
    const { x, y, right, bottom } = cmd.getBounds(new Rect());
    const from = sprite.localToGlobal(new Point(x, y));
    const to = sprite.localToGlobal(new Point(right, bottom));
    places.push(new Rect(from.x, from.y, to.x - from.x, to.y - from.y));
  }
  for (const child of sprite.children) textPlaces(child, lettering, places);
  return places;
}
