import { FigureCmd } from '../clip/Skeleton';
import { Point } from '../geom/Point';
import { Rect } from '../geom/Rect';
import { type DrawCmd, TextCmd, TextureCmd } from './DrawCmd';
import type { Sprite } from './Sprite';

/** Words and numbers that are pictures. */
const LETTERING = /\/(title|num)_/;
/** What is larger than any button, as that of the main quest, is a ground that takes taps: a scene, a row, a popup's paper. */
const GROUND = 32_000;

/** Pictures of people. */
const PEOPLE = /(^|\/)(body|warrior)\//;
/** Where in such a picture the face is, in shares of its size. */
const FACE = { left: 0.35, top: 0.15, width: 0.35, height: 0.28 };

/** Where on the stage there is something to read or to tap in a sprite. What a list has scrolled away doesn't count. */
export const signPlaces = (sprite: Sprite): Rect[] => placesIn(sprite, signsOf);

/** Only where there is something to read. */
export const textPlaces = (sprite: Sprite): Rect[] => placesIn(sprite, textsOf);

/** Where on the stage a face looks at the player. */
export const facePlaces = (sprite: Sprite): Rect[] => placesIn(sprite, facesOf);

function placesIn(sprite: Sprite, partsOf: (sprite: Sprite) => Rect[], seen: Rect | null = null, places: Rect[] = []) {
  if (!sprite.visible || !sprite.alpha) return places;
  const { scrollRect } = sprite;
  const part = scrollRect ? placeOf(sprite, scrollRect, seen) : seen;
  places.push(
    ...partsOf(sprite)
      .map((own) => placeOf(sprite, own, part))
      .filter((place) => !place.isEmpty),
  );
  for (const child of sprite.children) placesIn(child, partsOf, part, places);
  return places;
}

const textsOf = (sprite: Sprite): Rect[] =>
  (sprite.ownGraphics?.cmds ?? []).filter(isRead).map((cmd) => cmd.getBounds(new Rect()));

function signsOf(sprite: Sprite): Rect[] {
  const signs = textsOf(sprite);
  if (sprite.hasListener('click') || sprite.hasListener('mousedown')) {
    const bounds = sprite.getOwnBounds();
    if (bounds.width * bounds.height < GROUND) signs.push(bounds);
  }
  return signs;
}

function facesOf(sprite: Sprite): Rect[] {
  return (sprite.ownGraphics?.cmds ?? []).filter(isPerson).map((cmd) => {
    const { x, y, width, height } = cmd.getBounds(new Rect());
    return new Rect(x + width * FACE.left, y + height * FACE.top, width * FACE.width, height * FACE.height);
  });
}

const isRead = (cmd: DrawCmd) =>
  cmd instanceof TextCmd || (cmd instanceof TextureCmd && LETTERING.test(cmd.texture.url));

const isPerson = (cmd: DrawCmd) =>
  cmd instanceof FigureCmd || (cmd instanceof TextureCmd && PEOPLE.test(cmd.texture.url));

/** What is seen on the stage of a rectangle in a sprite. */
function placeOf(sprite: Sprite, { x, y, right, bottom }: Rect, seen: Rect | null): Rect {
  const from = sprite.localToGlobal(new Point(x, y));
  const to = sprite.localToGlobal(new Point(right, bottom));
  const place = new Rect(from.x, from.y, to.x - from.x, to.y - from.y);
  return seen ? place.intersection(seen) : place;
}
