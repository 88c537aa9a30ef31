import { type ButtonTabData, showRedDot, TabCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, seal } from '@/component/layout/tokens';
import { drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { ShopGroup } from '@/model/meta/shop/ShopGroup';
import type { Updater } from '@/model/meta/Updater';

const WIDTH = 104;
const MIDDLE = WIDTH / 2;
const CLOSED = 0.5;

/** A group of shops on the bar at the foot, under the picture of its currency. */
export class ShopGroupTab extends TabCell<ShopGroup, ButtonTabData<ShopGroup>> {
  constructor() {
    super();
    this.size(WIDTH, 88);
  }

  protected describe(tab: ButtonTabData<ShopGroup>): ButtonTabData<ShopGroup> {
    return tab;
  }

  protected override alsoFollows({ data: group }: ButtonTabData<ShopGroup>): Updater[] {
    return [group, GameData.featureData.getFeature(group.feature.featureId)];
  }

  protected draw(tab: ButtonTabData<ShopGroup>): void {
    const { graphics } = this;
    const { data: group, label } = tab;
    const [isChosen, isOpen] = [tab.isSelected(), group.isOpen()];
    const size = isChosen ? 68 : 58;
    graphics.clear();
    if (isChosen) TextureUtil.drawSkin(graphics, 'featureTabOn', 0, -14, WIDTH, 102);
    const icon = AssetsUtil.getItemUrl(group.getTemplate().resId);
    drawPicture(graphics, icon, MIDDLE - size / 2, 60 - size, size, size, { alpha: isOpen ? 1 : CLOSED });
    if (!isOpen) TextureUtil.drawSkin(graphics, 'lock', MIDDLE + 8, 30, 24, 27);
    const color = isChosen ? seal[700] : gold[100];
    graphics.fillText(label, MIDDLE, 73, { font: 'title', size: 21, color, align: 'center', valign: 'middle' });
    showRedDot(this, isOpen && group.selfTipNum > 0, WIDTH - 16, 6);
  }
}
