import { ShareCommonNodeTemplate } from '@/conf/favor/ShareCommonNodeTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { AbstractPopupMediator } from '@/view';
import type { ShareAwardView } from './ShareAwardView';

export class ShareAwardViewMediator extends AbstractPopupMediator<ShareAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(ShareService);
    view.setData(GameData.profile.simpleData);
    view.on('TAB_SELECTED', view, view.select);
    view.on('RECEIVED_AWARD', service, service.receiveAward);
    view.on('E_INVITE', this, this.invite);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SHARE_REFRESH', () => this.view.refreshList());
    this.onNotify('SHARE_UPDATE', () => this.view.setData(GameData.profile.simpleData));
  }

  override onReconnected(): void {
    this.view.refreshList();
  }

  private invite(): void {
    const { title, imageUrl } = ShareCommonNodeTemplate.getRandomTemplate();
    this.getService(ShareService).share(null, { title, imageUrl: AssetsUtil.getShareIcon(imageUrl) });
  }
}
