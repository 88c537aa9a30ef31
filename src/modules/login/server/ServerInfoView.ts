import type { Named } from '@/component/layout';
import { StagePicture } from '@/component/picture/StagePicture';
import { ClientConfig } from '@/conf/ClientConfig';
import { stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ServerData } from '@/model/meta/account/ServerData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './ServerInfoView.layout';
import { statusOf } from './serverStatus';

const NO_SERVER = '請選擇伺服器';
const FOOTNOTE = '適度遊戲，注意休息';
const DOT = 9;

export interface ServerInfoView extends Named<typeof layout> {}

/** The last stop before play: the chosen server, and the button that leads in. */
export class ServerInfoView extends AbstractFullPopup {
  private data: ServerData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.addChildAt(new StagePicture(AssetsUtil.getLoginBg()), 0);
    this.agreeBox.visible = ClientConfig.SHOW_AGREE;
    this.kefuBtn.visible = ClientConfig.showKefu;
    this.ipView.text = `${FOOTNOTE}　　版本 ${ClientConfig.version}`;
    for (const part of [this.noticeBtn, this.kefuBtn, this.fcmBtn, this.contentView]) {
      part.on('mousedown', null, () => stamp(part));
    }
  }

  setServerData(data: ServerData | null): void {
    this.data = data;
    follow(this, data, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    if (!this.data) return;
    const { selected, notices } = this.data;
    const status = selected && statusOf(selected);
    this.noticeBtn.visible = notices.length > 0;
    this.sideBox.refresh();
    this.nameLabel.text = selected?.name || NO_SERVER;
    this.statusLabel.text = status?.text ?? '';
    this.statusLabel.color = status?.onDark ?? '';
    this.statusDot.graphics.clear();
    if (status) this.statusDot.graphics.drawCircle(0, 0, DOT, status.onDark);
  }
}
