import { TipsView } from '@/core/ui';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { AbstractPopupMediator } from '@/view';
import { ShareCmd } from '../commands';
import type { ShareFirstView } from './ShareFirstView';

export class ShareFirstViewMediator extends AbstractPopupMediator<ShareFirstView> {
  // It pops up once, in the middle of play: only the player sends it away, and it disturbs nothing.
  override closeOtherPopup = false;
  override closeWhenPopup = false;
  override closeWhenDialogueCreate = false;
  override closeWhenDramaCreate = false;
  override closeWhenScene = false;
  override closeWhenClean = false;
  override hideWhenShowVip = true;

  override onRegister(): void {
    super.onRegister();
    this.view.buyBtn.on('click', this, this.share);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WX_SHARE_FIRST_SUCC', this.onShared);
  }

  private share(): void {
    if (this.view.shareCb.selected) this.getService(ShareService).toShare();
    else TipsView.showAlert('分享好友後可領取獎勵');
  }

  private onShared(): void {
    this.removeMediator(this);
    ShareCmd.start();
  }
}
