import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { FarmLand } from '@/model/meta/career/FarmLand';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FarmerUnlockView.layout';

export interface FarmerUnlockView extends Named<typeof layout> {}

/** What another plot costs. */
export class FarmerUnlockView extends AbstractPopup {
  constructor(readonly land: FarmLand) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { pos } = this.land;
    this.landImg.skin = AssetsUtil.getFarmerUrl('land_1.png');
    this.nameLabel.text = GameResource.fill('{0}號土地', pos);
    for (const { id } of this.land.getTemplate().consume)
      GameData.itemData.getDefaultItem(id).onUpdate(this, this.drawCost);
    this.drawCost();
  }

  private drawCost(): void {
    const [cost] = this.land.getTemplate().consume;
    if (!cost) return;
    const held = GameData.itemData.getItemNum(cost.id);
    const color = held >= cost.num ? onPaper.good : onPaper.bad;
    const text = `${TextUtil.createItemImageText(cost.id)}<${color}>${GameResource.getLongNumber(held)}<#n>/${cost.num}`;
    writeIn(this.costBox, text, { size: 28, align: 'center', bold: true });
  }
}
