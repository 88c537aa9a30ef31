import { MazeTemplate } from '@/conf/maze/MazeTemplate';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { ShopCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { MazeEntryCmd } from '../commands';
import type { MazeFeatureListView } from './MazeFeatureListView';

const [RULE, SHOPS] = [1401, 14];

export class MazeFeatureListViewMediator extends AbstractFullPopupMediator<MazeFeatureListView> {
  override hideRes = true;
  override closeWhenFullPopup = false;

  override onRegister(): void {
    const { view } = this;
    const { mazeData, shopData } = GameData;
    view.on('POINT_CLICK', this, this.openMazeInfo);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.shopBtn.on('click', this, this.openShop);
    super.onRegister();
    view.drawRedTip(shopData.shopGroupMap[SHOPS]?.selfTipNum > 0);
    view.setData(mazeData);
  }

  private openMazeInfo({ id }: RoleData): void {
    const maze = GameData.mazeData.mazeMap[id];
    if (maze.getTemplate().type === MazeTemplate.NOT_OPEN) {
      TipsView.showAlert('暫未開放');
      return;
    }
    this.getService(MazeService).getRankList(id);
    MazeEntryCmd.start(maze);
  }

  private openShop(): void {
    ShopCmd.start(new ShopGroupContext(GameData.shopData.shopGroupMap[SHOPS]));
    this.view.drawRedTip(false);
  }
}
