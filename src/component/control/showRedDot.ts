import { TextureUtil } from '@/component/layout/TextureUtil';
import { Sprite } from '@/engine';

const NAME = 'redDot';

/** Puts a red dot on something, or takes it off. Without a place it stands at the upper right corner of a button. */
export function showRedDot(
  target: Sprite,
  shows: boolean,
  x = target.width + 2 * TextureUtil.TIP_ICON_BUTTON_OFFSET_X,
  y = 7,
): void {
  let dot = target.children.find(({ name }) => name === NAME);
  if (!dot && shows) {
    dot = target.addChild(new Sprite());
    dot.name = NAME;
    TextureUtil.drawTipAlert(dot.graphics, x, y);
  }
  if (dot) dot.visible = shows;
}
