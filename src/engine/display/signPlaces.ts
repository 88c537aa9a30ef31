import { Point } from '../geom/Point';
import { Rect } from '../geom/Rect';
import { type DrawCmd, TextCmd, TextureCmd } from './DrawCmd';
import type { Sprite } from './Sprite';

/** Words and numbers that are pictures. */
const LETTERING = /\/(title|num)_/;
/** What is larger than any button is a ground that takes taps: a scene, a row, the paper of a popup. */
const GROUND = 25_000;

/** Where on the stage there is something to read or to tap in a sprite. What a list has scrolled away doesn't count. */
export function signPlaces(sprite: Sprite, seen: Rect | null = null, places: Rect[] = []): Rect[] {
  if (!sprite.visible || !sprite.alpha) return places;
  const { scrollRect } = sprite;
  const part = scrollRect ? placeOf(sprite, scrollRect, seen) : seen;
  const signs = (sprite.ownGraphics?.cmds ?? []).filter(isRead).map((cmd) => cmd.getBounds(new Rect()));
  if (sprite.hasListener('click') || sprite.hasListener('mousedown')) {
    const bounds = sprite.getOwnBounds();
    if (bounds.width * bounds.height < GROUND) signs.push(bounds);
  }
  places.push(...signs.map((sign) => placeOf(sprite, sign, part)).filter((place) => !place.isEmpty));
  for (const child of sprite.children) signPlaces(child, part, places);
  return places;
}

const isRead = (cmd: DrawCmd) =>
  cmd instanceof TextCmd || (cmd instanceof TextureCmd && LETTERING.test(cmd.texture.url));

/** What is seen on the stage of a rectangle in a sprite. */
function placeOf(sprite: Sprite, { x, y, right, bottom }: Rect, seen: Rect | null): Rect {
  const from = sprite.localToGlobal(new Point(x, y));
  const to = sprite.localToGlobal(new Point(right, bottom));
  const place = new Rect(from.x, from.y, to.x - from.x, to.y - from.y);
  return seen ? place.intersection(seen) : place;
}
