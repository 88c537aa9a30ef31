import { dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AbstractPopup } from '@/view';
import type layout from './HunterGroundInfoView.layout';
import { PreyItemView } from './PreyItemView';

export interface HunterGroundInfoView extends Named<typeof layout> {}

/** What lives in a hunting ground. */
export class HunterGroundInfoView extends AbstractPopup {
  constructor(private readonly groundId: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const ground = GameConfig.getHuntGroundTemplate(this.groundId)!;
    dressTitle(this, ground.name);
    this.groundImg.skin = AssetsUtil.getUIBgUrl(`hunt_ground_${ground.id}.png`);
    this.preyList.itemRender = PreyItemView;
    this.preyList.array = ground.getPreyTemplateList();
  }
}
