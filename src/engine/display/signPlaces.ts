import { FigureCmd } from '../clip/Skeleton';
import { Point } from '../geom/Point';
import { Rect } from '../geom/Rect';
import { type DrawCmd, TextCmd, TextureCmd } from './DrawCmd';
import type { Sprite } from './Sprite';

/** Words and numbers that are pictures. */
const LETTERING = /(^|\/)text\/|\/name\/|\/(title|num|name)_|\/quests_chapter_\d/;
/** What is larger than any button, as that of the main quest, is a ground that takes taps: a scene, a row, a popup's paper. */
const GROUND = 32_000;

/** Pictures of which one part matters: where in each kind the face or the thing is, in shares of what is drawn. */
const PORTRAITS: [kind: RegExp, face: Rect][] = [
  [/(^|\/)collection\//, new Rect(0.16, 0.2, 0.68, 0.45)],
  // The balls of the resonance lie among the heroes.
  [/(^|\/)warrior\/(?!resonate\/)/, new Rect(0.2, 0.14, 0.55, 0.38)],
  [/(^|\/)body\//, new Rect(0.35, 0.15, 0.35, 0.28)],
  // Whoever stands in a scene is small there, and some have their face on the chest.
  [/(^|\/)role\//, new Rect(0, 0, 1, 0.6)],
];
/** Of a figure that is one piece, as a boss of ink. */
const HEAD = new Rect(0.35, 0.05, 0.3, 0.41);
/** What is drawn to be looked at: things, and of the kit what tells something by itself. Lights come and go, and small things fly off. */
const THINGS =
  /(^|\/)(item(?!\/small)|artifact|weapon|skill|feature|avatar|head|ui\/(?!kit|bg|customother\/light_)\w+)\/|\/kit\/(bar|check|element|medal|plate|quality|riseArrow|sealMark|star)/;
/** What fills half of the lowest stage is scenery, in whichever folder it lies. */
const SCENERY = 400_000;

/** A board is as good as opaque: nobody reads or taps what lies below it. */
const COVER = /\/kit\/board\./;

/** Words on a picture have a ground of their own, which is read as a whole. */
const PANEL = /\/kit\/veil\./;

/** What there is to see on the stage: where it is, sorted by what it is to the player. */
export type Signs = Record<'texts' | 'panels' | 'buttons' | 'faces' | 'things', Rect[]>;

/** Where on the stage there is something to read or to tap in a sprite. What a list has scrolled away doesn't count. */
export function signPlaces(sprite: Sprite): Rect[] {
  const { texts, buttons } = signsIn([sprite]);
  return [...texts, ...buttons];
}

export function signsIn(sprites: readonly Sprite[]): Signs {
  const signs: Signs = { texts: [], panels: [], buttons: [], faces: [], things: [] };
  for (const sprite of sprites) collect(sprite, null, signs);
  const seen = (places: Rect[]) => places.filter(({ isEmpty }) => !isEmpty);
  return {
    texts: seen(signs.texts),
    panels: seen(signs.panels),
    buttons: seen(signs.buttons),
    faces: seen(signs.faces),
    things: seen(signs.things),
  };
}

function collect(sprite: Sprite, seen: Rect | null, signs: Signs): void {
  if (!sprite.visible || !sprite.alpha) return;
  const { scrollRect } = sprite;
  const part = scrollRect ? placeOf(sprite, scrollRect, seen) : seen;
  const note = (places: Rect[], own: Rect | null) => {
    const place = own && placeOf(sprite, own, part);
    if (place && !place.isEmpty) places.push(place);
  };
  for (const cmd of sprite.ownGraphics?.cmds ?? []) {
    if (cmd instanceof TextureCmd && COVER.test(cmd.texture.url)) {
      hideBelow(placeOf(sprite, cmd.getBounds(new Rect()), part), signs);
    }
    if (isRead(cmd)) note(signs.texts, cmd.getBounds(new Rect()));
    note(signs.faces, faceOf(cmd));
    if (isSmall(cmd, PANEL)) note(signs.panels, cmd.getBounds(new Rect()));
    if (isSmall(cmd, THINGS)) note(signs.things, drawnPart(cmd));
  }
  const known = signs.buttons.length;
  for (const child of sprite.children) collect(child, part, signs);
  // A row of buttons may take taps itself, but only these are seen.
  const isRow = signs.buttons.length > known + 1;
  if (!isRow && (sprite.hasListener('click') || sprite.hasListener('mousedown'))) {
    const bounds = sprite.getOwnBounds();
    if (bounds.width * bounds.height < GROUND) note(signs.buttons, bounds);
  }
}

/** Empties the places that were drawn before and have their middle there. */
function hideBelow(cover: Rect, signs: Signs): void {
  for (const place of Object.values(signs).flat()) {
    if (cover.contains(place.x + place.width / 2, place.y + place.height / 2)) place.setTo(0, 0, 0, 0);
  }
}

function faceOf(cmd: DrawCmd): Rect | null {
  if (cmd instanceof FigureCmd) {
    const head = cmd.figure.headIn(cmd.lasting);
    return head.isEmpty ? partOf(cmd.figure.bounds, HEAD) : head;
  }
  if (!(cmd instanceof TextureCmd)) return null;
  const face = PORTRAITS.find(([kind]) => kind.test(cmd.texture.url))?.[1];
  if (!face) return null;
  return partOf(drawnPart(cmd), face);
}

const partOf = ({ x, y, width, height }: Rect, share: Rect) =>
  new Rect(x + width * share.x, y + height * share.y, width * share.width, height * share.height);

const isRead = (cmd: DrawCmd) =>
  cmd instanceof TextCmd || (cmd instanceof TextureCmd && LETTERING.test(cmd.texture.url));

const isSmall = (cmd: DrawCmd, kind: RegExp): cmd is TextureCmd =>
  cmd instanceof TextureCmd && kind.test(cmd.texture.url) && cmd.width * cmd.height < SCENERY;

/** Without the empty rim that was trimmed from the picture. */
function drawnPart({ texture, x, y, width, height }: TextureCmd): Rect {
  const [across, down] = [width / texture.sourceWidth, height / texture.sourceHeight];
  return new Rect(
    x + texture.offsetX * across,
    y + texture.offsetY * down,
    texture.width * across,
    texture.height * down,
  );
}

/** What is seen on the stage of a rectangle in a sprite, which may be turned over. */
function placeOf(sprite: Sprite, { x, y, right, bottom }: Rect, seen: Rect | null): Rect {
  const from = sprite.localToGlobal(new Point(x, y));
  const to = sprite.localToGlobal(new Point(right, bottom));
  const place = new Rect(
    Math.min(from.x, to.x),
    Math.min(from.y, to.y),
    Math.abs(to.x - from.x),
    Math.abs(to.y - from.y),
  );
  return seen ? place.intersection(seen) : place;
}
