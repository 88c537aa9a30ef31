import type { ButtonTabData } from '@/component/tab/ButtonTabData';
import type { ServerInfo } from '@/model/meta/account/ServerInfo';
import type { ServerPage } from '@/model/meta/account/ServerPage';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from '@/platform/SDKManager';
import { AbstractPopupMediator } from '@/view';
import type { ServerListView } from './ServerListView';

export class ServerListViewMediator extends AbstractPopupMediator<ServerListView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, (tab: ButtonTabData<ServerPage>) => view.selectPage(tab.data));
    view.on('SERVER_CLICK', this, this.onServerClick);
    view.setServerData(GameData.serverData);
  }

  private onServerClick(server: ServerInfo): void {
    const { serverData } = GameData;
    serverData.selected = server;
    serverData.update();
    SDKManager.selectServer();
    this.closeHandler();
  }
}
