import { type ButtonTabData, drawTag, dressGround, showRedDot, TabCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper, seal } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { VipTemplate } from '@/conf/shop/VipTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { Updater } from '@/model/meta/Updater';
import type layout from './VipPowerViewItem.layout';
import { isDue } from './vipLevels';

export interface VipPowerViewItem extends Named<typeof layout> {}

/** The tab of a VIP level, with the first of its awards. */
export class VipPowerViewItem extends TabCell<number, VipTemplate> {
  constructor() {
    super();
    this.createView('VipPowerViewItem');
    drawTag(this.ownMark.graphics, '當前', 0, 0);
  }

  protected describe({ data: level }: ButtonTabData<number>): VipTemplate {
    return GameConfig.getVipTemplate(level)!;
  }

  protected override alsoFollows(): Updater[] {
    return [GameData.profile, GameData.profile.commonData];
  }

  protected draw(level: VipTemplate): void {
    const isChosen = !!this.dataSource?.isSelected();
    const award = level.awardList[0]?.getTemplate();
    this.name = `vip${level.id}`;
    dressGround(this.ground, isChosen ? 'rowOwn' : 'row');
    writeIn(this.nameBox, level.name, { font: 'title', size: 28, color: isChosen ? seal[500] : onPaper.text });
    writeIn(this.awardBox, award?.name, { size: 18, color: onPaper.soft, align: 'right' });
    this.icon.skin = award ? AssetsUtil.getItemUrl(award.id) : '';
    this.ownMark.visible = level.id === GameData.profile.vip;
    showRedDot(this, isDue(level), this.width - 10, 10);
  }
}
