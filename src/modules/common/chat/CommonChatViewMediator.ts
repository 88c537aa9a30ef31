import { ChatTab } from '@/conf/ChannelConstants';
import { GameData } from '@/model/meta/GameData';
import { ChatService } from '@/model/service/common/social/ChatService';
import { ChatPanelMediator } from './ChatPanelMediator';
import type { CommonChatView } from './CommonChatView';

export class CommonChatViewMediator extends ChatPanelMediator<CommonChatView> {
  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_CHAT_REFRESH', this.onApexRefresh);
  }

  protected send(text: string): boolean {
    return this.getService(ChatService).sendMsg(text);
  }

  private onApexRefresh(): void {
    if (GameData.chatData.currentChannelTab !== ChatTab.WORLD) this.getService(ChatService).readApexChat();
  }
}
