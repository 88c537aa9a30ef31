import { ClientConfig } from '@/conf/ClientConfig';
import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { phoneTime } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { NetService } from '@/model/service/common/account/NetService';
import { AbstractPopupMediator } from '@/view';
import { DebugBoneShowCmd, DebugShopCmd } from './commands';
import type { DebugFloatView } from './DebugFloatView';
import { FpsPanel } from './FpsPanel';
import { MagicCodeService } from './MagicCodeService';
import { MagicFightService } from './MagicFightService';

const isLoggedIn = () => Service.isConnected() && GameData.inited;

/** Most tools take the bar's place. One that needs the server leaves it open as long as there is none. */
export class DebugFloatViewMediator extends AbstractPopupMediator<DebugFloatView> {
  override closeOtherPopup = false;
  /** It waits under the viewer of figures. */
  override closeWhenFullPopup = false;
  override hidePveSceneContent = false;
  private readonly magic = this.getService(MagicCodeService);

  override onRegister(): void {
    const { view } = this;
    view.shopBtn.on('click', this, () => this.leaveFor(() => DebugShopCmd.start()));
    view.toolBtn.on('click', this, () => this.leaveFor(() => this.showPage('dt_system')));
    view.fightRecordBtn.on('click', this, () => this.leaveFor(() => this.showPage('dt_fightrecord')));
    view.debugFormationBtn.on('click', this, () =>
      this.leaveFor(() => this.getService(MagicFightService).openDebugFormation()),
    );
    view.disconnectBtn.on('click', this, this.disconnect);
    view.fpsBtn.on('click', this, this.showFps);
    view.boneBtn.on('click', this, () => DebugBoneShowCmd.start());
    view.gmBtn.on('click', this, () => this.leaveFor(() => this.showPage('')));
    super.onRegister();
  }

  private leaveFor(tool: () => void): void {
    if (!isLoggedIn()) {
      TipsView.showAlert('角色未登入');
      return;
    }
    this.removeMediator(this);
    tool();
  }

  private showPage(name: string): void {
    const path = ClientConfig.getGmPath();
    if (path) this.magic.showPage(`${path}${name}?${phoneTime()}`);
    else TipsView.showAlert('功能尚未開放');
  }

  /** As if the connection were lost. */
  private disconnect(): void {
    if (!Service.isConnected()) {
      TipsView.showAlert('網路未連接');
      return;
    }
    this.removeMediator(this);
    this.getService(NetService).disconnect();
  }

  private showFps(): void {
    FpsPanel.toggle();
    this.leaveFor(() => {});
  }
}
