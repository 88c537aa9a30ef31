import { skins, skinUrl } from '@/component/layout/skins';
import { drawPicture, Sprite } from '@/engine';

const GAP = 104;

/** Two cells with an arrow from what a piece was to what it is. */
export function beforeAndAfter(before: Sprite, after: Sprite): Sprite {
  const pair = new Sprite().size(before.width + GAP + after.width, before.height);
  const [width, height] = [skins.riseArrow.width * 1.4, skins.riseArrow.height * 1.4];
  pair.addChildren(before, after.pos(before.width + GAP, 0));
  pair.mouseEnabled = false;
  drawPicture(
    pair.graphics,
    skinUrl('riseArrow'),
    (pair.width - width) / 2,
    (before.width - height) / 2,
    width,
    height,
  );
  return pair;
}
