import { ItemView_88_80, ItemView_104_96, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { quality } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AbstractPopup } from '@/view';
import type layout from './TeamPointSoulTipView.layout';

const SOUL = 398;

export interface TeamPointSoulTipView extends Named<typeof layout> {}

/** What becomes of a soul among the awards of a stage. */
export class TeamPointSoulTipView extends AbstractPopup {
  constructor(private readonly award: AwardItem) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ItemView_88_80;
    const icon = this.itemBox.addChild(new ItemView_104_96());
    icon.mouseEnabled = false;
    icon.dataSource = this.award;
    const template = this.award.getTemplate();
    if (template?.category !== SOUL) return;
    const { name, color, desc, target } = template;
    const { bandView, nameLabel, descBox, awardList } = this;
    if (color > 0)
      drawPicture(
        bandView.graphics,
        AssetsUtil.getColorUrl(`tip_color_${color}`),
        0,
        0,
        bandView.width,
        bandView.height,
      );
    nameLabel.text = name;
    nameLabel.color = quality[color - 1]?.text ?? nameLabel.color;
    writeIn(descBox, desc, { size: 21, wraps: true });
    const pieces = GameConfig.getGroup('soulEquip', 'type', target).filter(
      ({ id }) => GameConfig.getItemTemplate(id)?.color === color,
    );
    awardList.array = pieces.map(({ id }) => AwardItem.createBy(id, 1));
  }
}
