import type { Named } from '@/component/layout';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, seal } from '@/component/layout/tokens';
import { ButtonTab } from '@/component/tab/ButtonTab';
import { ButtonTabData } from '@/component/tab/ButtonTabData';
import { ButtonTabDataList } from '@/component/tab/ButtonTabDataList';
import type { ServerData } from '@/model/meta/account/ServerData';
import type { ServerPage } from '@/model/meta/account/ServerPage';
import { StringUtil } from '@/utils/StringUtil';
import { AbstractPopup } from '@/view';
import type layout from './ServerListView.layout';
import { ServerListViewItem } from './ServerListViewItem';

/** Has its tab even while it recommends nothing. */
const RECOMMENDED = '最新推薦服';

export interface ServerListView extends Named<typeof layout> {}

/** All servers, the player's own on the first page. */
export class ServerListView extends AbstractPopup {
  static tabData = new ButtonTabDataList<ServerPage>([]);

  /** The page that shows. */
  selected: ServerPage | null = null;
  private data: ServerData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = ButtonTab;
    this.serverList.itemRender = ServerListViewItem;
  }

  setServerData(data: ServerData | null): void {
    this.data?.offUpdate(this, this.refresh);
    this.data = data;
    if (!data) return;
    data.onUpdate(this, this.refresh);
    this.refresh();
  }

  selectPage(page: ServerPage): void {
    this.selected = page;
    ServerListView.tabData.selectByData(page);
    this.serverList.array = page.showServers;
    this.serverList.scrollTo(0);
  }

  /** Another list may bring other pages. The player stays on the one that he reads. */
  private refresh(): void {
    const pages = this.data!.serverPages.filter(
      (page) => page.showServers.length || page.userPage || StringUtil.equal(page.name, RECOMMENDED, true),
    );
    const tabs = new ButtonTabDataList(pages.map(makeTab));
    ServerListView.tabData = tabs;
    this.tabList.array = tabs.itemList;
    const { selected } = this;
    const current =
      pages.find(({ name, startIndex }) => name === selected?.name && startIndex === selected.startIndex) ??
      pages.find((page) => page.showServers.length) ??
      null;
    const stays = current && selected;
    this.selected = current;
    tabs.selectByData(current!);
    const at = this.serverList.startIndex;
    this.serverList.array = current?.showServers ?? [];
    if (stays) this.serverList.scrollTo(at);
  }
}

function makeTab(page: ServerPage): ButtonTabData<ServerPage> {
  const tab = new ButtonTabData(page.name, page, 174, 62);
  tab.fontSize = 23;
  return tab.setSkin(skinUrl('rowOwn'), skinUrl('rowHead'), skinGrid('rowHead')).setColors(seal[500], gold[100]);
}
