import { Point, Rect, type Sprite, Stage } from '@/engine';

const scratch = new Point();

/** Where a sprite lies on the stage. */
export function placeOf(sprite: Sprite, to = new Rect()): Rect {
  const { x, y, right, bottom } = sprite.getOwnBounds();
  const from = sprite.localToGlobal(scratch.setTo(x, y));
  const [left, top] = [from.x, from.y];
  const end = sprite.localToGlobal(scratch.setTo(right, bottom));
  return to.setTo(left, top, end.x - left, end.y - top);
}

/** What a tap on the middle of a place would hit. */
export function hitAt({ x, y, width, height }: Rect): Sprite | null {
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  const isOnStage = middleX >= 0 && middleY >= 0 && middleX < Stage.width && middleY < Stage.height;
  return isOnStage ? Stage.root.findHit(middleX, middleY) : null;
}

/** The player sees it and can tap it: nothing covers it, and no list has scrolled it away. */
export function isWithinReach(sprite: Sprite | null | undefined): boolean {
  if (!sprite?.isSeen) return false;
  return isPartOf(hitAt(placeOf(sprite)), sprite);
}

/** Whether a tap on one would reach the other. What lies on the bare stage reaches nobody. */
export function isPartOf(hit: Sprite | null, sprite: Sprite): boolean {
  return !!hit && hit !== Stage.root && (sprite.contains(hit) || hit.contains(sprite));
}
