import { CommonRuleView, TipsView } from '@/core/ui';
import type { ShareNode } from '@/model/meta/favor/ShareNode';
import { GameData } from '@/model/meta/GameData';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { ShareNodeCmd } from '@/modules/major/commands';
import { SDKManager } from '@/platform/SDKManager';
import { AbstractPopupMediator } from '@/view';
import type { DramaShareNodeView } from './DramaShareNodeView';

const RULE = 7701;

export class DramaShareNodeViewMediator extends AbstractPopupMediator<DramaShareNodeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_CLICK', this, this.onNodeClick);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    this.refresh();
  }

  /** Which pictures are lit is worked out anew after a login. */
  override onReconnected(): void {
    this.refresh();
  }

  private refresh(): void {
    const { nodeList } = GameData.shareData;
    for (const node of nodeList) node.onUpdate(this, this.refresh);
    this.view.setData(nodeList);
  }

  private onNodeClick(node: ShareNode): void {
    if (!node.actived) TipsView.showAlert('尚未達成此圖鑑');
    else if (SDKManager.isShareOpen()) ShareNodeCmd.start(node);
    else this.getService(ShareService).receiveNodeAward(node);
  }
}
