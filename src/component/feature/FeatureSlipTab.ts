import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, seal } from '@/component/layout/tokens';
import { FeatureCommonTab } from './FeatureCommonTab';

const SELECTED = 1;
const MARK_WIDTH = 36;

/** A feature's tab as a slip that stands on the page. */
export class FeatureSlipTab extends FeatureCommonTab {
  constructor() {
    super(146, 62);
  }

  protected override draw(): void {
    const { feature, graphics, width, height } = this;
    graphics.clear();
    if (!feature) return;
    const isOpen = feature.hasFlag(SELECTED);
    TextureUtil.drawSkin(graphics, isOpen ? 'tabOn' : 'tabOff', 0, 0, width, height);
    if (isOpen) graphics.drawRect((width - MARK_WIDTH) / 2, height - 10, MARK_WIDTH, 4, seal[500]);
    graphics.fillText(feature.getTemplate()?.name ?? '', width / 2, isOpen ? 29 : 37, {
      font: 'title',
      size: 26,
      color: isOpen ? seal[500] : gold[100],
      align: 'center',
      valign: 'middle',
    });
    if (this.isShowTip()) TextureUtil.drawTipAlert(graphics, width - 8, isOpen ? 6 : 14);
  }
}
