import type { Named } from '@/component/layout';
import { ChatTab } from '@/conf/ChannelConstants';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameData } from '@/model/meta/GameData';
import type { ChatData } from '@/model/meta/social/ChatData';
import { AbstractPopup } from '@/view';
import { ChatTabData } from './ChatTabData';
import { ChatTabView } from './ChatTabView';
import type layout from './ChatView.layout';
import { CommonChatView } from './CommonChatView';
import { PrivateChatView } from './PrivateChatView';

export interface ChatView extends Named<typeof layout> {}

/** The chat: a column of tabs, and beside it a channel or the private conversations. */
export class ChatView extends AbstractPopup {
  /** Both stay while the chat is open, with what was typed into them. */
  readonly channelPanel = new CommonChatView();
  readonly privatePanel = new PrivateChatView();
  tab: number;

  private data: ChatData | null = null;
  private tabMap = new Map<number, ChatTabData>();

  constructor(tab: number = ChatTab.WORLD) {
    super(true);
    this.tab = ChatView.tabFor(tab);
  }

  /** Who has no team in the tournament is shown where to find one. */
  static tabFor(tab: number): number {
    return tab === ChatTab.APEX_TEAM && !GameData.apexData.myTeam ? ChatTab.APEX_RECRUIT : tab;
  }

  get tabs(): number[] {
    return [...this.tabMap.keys()];
  }

  override createChildren(): void {
    super.createChildren();
    this.panelBox.addChildren(this.channelPanel, this.privatePanel);
  }

  /** Right in the middle, where the faces expect it. */
  override layout(): void {
    super.layout();
    this.y = Math.round((ClientConfig.height - this.height) / 2);
  }

  setData(data: ChatData | null): void {
    this.data?.offAllCaller(this);
    this.data = data;
    data?.on('PRIVATE_CHAT_UNREAD_COUNT_UPDATE', this, this.showCounts);
    this.showCounts();
  }

  refreshTab(tabs: number[]): void {
    const { tabBox } = this;
    for (const cell of [...tabBox.children]) cell.destroy();
    this.tabMap = new Map(tabs.map((tab) => [tab, new ChatTabData(tab)]));
    for (const data of this.tabMap.values()) {
      tabBox.addChild(new ChatTabView(data)).y = (tabBox.numChildren - 1) * ChatTabView.HEIGHT;
    }
    tabBox.height = tabs.length * ChatTabView.HEIGHT;
    this.showCounts();
    this.select(this.tab);
  }

  select(tab: number): void {
    this.tabMap.get(this.tab)?.removeFlag(ChatTabData.SELECTED);
    this.tabMap.get(tab)?.addFlag(ChatTabData.SELECTED);
    this.tab = tab;
    this.privatePanel.visible = tab === ChatTab.PRIVATE;
    this.channelPanel.visible = tab !== ChatTab.PRIVATE;
  }

  private showCounts(): void {
    for (const [tab, data] of this.tabMap) data.setTipNum(this.data?.getTipNum(tab) ?? 0);
  }
}
