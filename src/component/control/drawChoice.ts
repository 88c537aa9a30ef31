import { TextureUtil } from '@/component/layout/TextureUtil';
import type { Sprite } from '@/engine';
import { onPaper } from '../layout/tokens';

/** One of several things of which just one is chosen, as a slip on paper. */
export function drawChoice({ graphics, width, height }: Sprite, text: string, isChosen: boolean): void {
  graphics.clear();
  TextureUtil.drawSkin(graphics, isChosen ? 'rowOwn' : 'row', 0, 0, width, height);
  graphics.fillText(text, width / 2, height / 2, {
    font: 'title',
    size: 22,
    align: 'center',
    valign: 'middle',
    color: isChosen ? onPaper.warn : onPaper.text,
  });
}
