import { ListCell, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { fontSize, onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Box, drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameResource } from '@/utils/GameResource';

export const PREVIEW_WIDTH = 300;
const HEIGHT = 120;
const ICON = 76;
const TEXT = { x: 94, width: 194 };

/** A feature that opens now or next, by its id. A tap on it doesn't close the popup. */
export class MajorUpgradeFeaturePreviewItem extends ListCell<number> {
  private readonly nameBox = this.addChild(new Box()).pos(TEXT.x, 10).size(TEXT.width, 34);
  private readonly descBox = this.addChild(new Box()).pos(TEXT.x, 44).size(TEXT.width, 66);

  constructor() {
    super();
    this.size(PREVIEW_WIDTH, HEIGHT).mouseEnabled = true;
  }

  protected draw(featureId: number): void {
    const template = GameConfig.getFeatureTemplate(featureId);
    if (!template) return;
    const { graphics } = this;
    const icon = GameConfig.getFeaturePreviewTemplate(featureId)?.assets || featureId;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'rowOwn', 4, 2, PREVIEW_WIDTH - 8, HEIGHT - 4);
    drawPicture(graphics, AssetsUtil.getOpenFeatureIconUrl(icon), 12, (HEIGHT - ICON) / 2, ICON, ICON);
    const name = GameResource.fill('{0}<#o>({1}級開啟)<#n>', template.name, template.level);
    writeIn(this.nameBox, name, { font: 'title' });
    writeIn(this.descBox, template.featureDesc, { size: fontSize.tiny, color: onPaper.soft });
  }
}
