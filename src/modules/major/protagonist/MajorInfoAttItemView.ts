import { ListCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { fontSize, onPaper } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { drawPicture } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

const [WIDTH, HEIGHT] = [208, 42];
const ICON = 32;

/** One of the protagonist's fighting attributes, by its key. */
export class MajorInfoAttItemView extends ListCell<string> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected draw(key: string): void {
    const { graphics } = this;
    const value = Number(GameData.warriorData.getMajorWarrior().getForm()[key as keyof WarriorFormState]);
    const style = { font: 'body', size: fontSize.body, valign: 'middle' } as const;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'band', 0, 0, WIDTH, HEIGHT);
    drawPicture(graphics, `ui/custom/attr_${key}.png`, 6, (HEIGHT - ICON) / 2, ICON, ICON);
    graphics.fillText(PropertyConstants.getShortTitle(key), 44, HEIGHT / 2, { ...style, color: onPaper.soft });
    graphics.fillText(PropertyConstants.getFormatValue(key, value), WIDTH - 12, HEIGHT / 2, {
      ...style,
      color: onPaper.text,
      bold: true,
      align: 'right',
    });
  }
}
