import { AwardCell, ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ShareNode } from '@/model/meta/favor/ShareNode';
import { SDKManager } from '@/platform/SDKManager';
import type layout from './DramaShareNodeRenderer.layout';

export interface DramaShareNodeRenderer extends Named<typeof layout> {}

/** A picture of the story, under its award while that waits. A tap anywhere raises "E_CLICK" with the node. */
export class DramaShareNodeRenderer extends ListCell<ShareNode> {
  private readonly itemView = new AwardCell();

  constructor() {
    super();
    this.createView('DramaShareNodeRenderer');
    const { awardBox, itemView } = this;
    awardBox.addChild(itemView).pos((awardBox.width - itemView.width) / 2, 116);
    itemView.mark = 'due';
    this.on('click', null, () => Dispatcher.dispatch(this, 'E_CLICK', this.dataSource));
  }

  protected draw(node: ShareNode): void {
    const { desc, imageUrl, awardItem } = node.getTemplate();
    const { actived } = node;
    const canShare = SDKManager.isShareOpen();
    this.descLabel.text = desc;
    this.lockImg.visible = !actived;
    this.picture.skin = actived ? AssetsUtil.getShareNode(imageUrl) : '';
    this.shareBtn.visible = actived && canShare;
    this.awardBox.visible = actived && !node.isReceived();
    this.awardLabel.text = canShare ? '分享獎勵' : '啟動獎勵';
    this.itemView.dataSource = awardItem;
  }
}
