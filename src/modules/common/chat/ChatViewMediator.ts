import { ChatTab } from '@/conf/ChannelConstants';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ChatService } from '@/model/service/common/social/ChatService';
import { AbstractPopupMediator } from '@/view';
import { ChatFaceView } from './ChatFaceView';
import type { ChatTabData } from './ChatTabData';
import { ChatTabView } from './ChatTabView';
import { ChatView } from './ChatView';
import { CommonChatViewMediator } from './CommonChatViewMediator';
import { PrivateChatView } from './PrivateChatView';
import { PrivateChatViewMediator } from './PrivateChatViewMediator';

export class ChatViewMediator extends AbstractPopupMediator<ChatView> {
  /** The floating button opens it over any screen, which the player wants to find again. */
  override closeOtherPopup = false;
  /** Scenes and popups also come by themselves, on a quest's way or after a lost connection. That must not cost a line. */
  override closeWhenPopup = false;
  override closeWhenScene = false;
  override closeWhenClean = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { chatData } = GameData;
    view.refreshTab(chatData.tabs);
    view.setData(chatData);
    view.on(ChatTabView.TAB_SELECTED, null, ({ tab }: ChatTabData) => this.showTab(tab));
    view.on(PrivateChatView.FRIEND_LIST, this, this.openFriends);
    this.registerMediator(new CommonChatViewMediator(view.channelPanel));
    this.registerMediator(new PrivateChatViewMediator(view.privatePanel));
    this.showTab(view.tab);
    // The counts are also made anew when a team is joined or left.
    chatData.on('PRIVATE_CHAT_UNREAD_COUNT_UPDATE', this, this.checkTabs);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CHAT_OPEN_CHAT_VIEW', this.onOpenChat);
    this.onNotify('LOGOUT', this.closeHandler);
  }

  override onRemove(): void {
    ChatFaceView.hide();
    this.getService(ChatService).showTab(ChatTab.NONE);
    super.onRemove();
  }

  private onOpenChat({ data: tab }: Notice<'CHAT_OPEN_CHAT_VIEW'>): void {
    if (typeof tab === 'number') this.showTab(ChatView.tabFor(tab));
  }

  private showTab(wanted: number): void {
    const tab = this.view.tabs.includes(wanted) ? wanted : ChatTab.WORLD;
    this.view.select(tab);
    this.getService(ChatService).showTab(tab);
  }

  private checkTabs(): void {
    const { view } = this;
    const { tabs } = GameData.chatData;
    if (tabs.join() === view.tabs.join()) return;
    view.refreshTab(tabs);
    if (!tabs.includes(view.tab)) this.showTab(ChatTab.WORLD);
  }

  /** The list may be open already, under the chat. */
  private openFriends(): void {
    if (GameData.featureData.isFeatureOpen(FeatureId.FRIENDS)) this.closeHandler();
    this.getService(FeatureService).openFeature(FeatureId.FRIENDS);
  }
}
