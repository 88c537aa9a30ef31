import type { Named } from '@/component/layout';
import { ChannelConstants, ChatTab } from '@/conf/ChannelConstants';
import type { ChatData } from '@/model/meta/social/ChatData';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { ChatMsgRenderer } from './ChatMsgRenderer';
import { ChatPanel } from './ChatPanel';
import type layout from './CommonChatView.layout';

export interface CommonChatView extends Named<typeof layout> {}

/** The channels of the open tab. */
export class CommonChatView extends ChatPanel {
  private tab: number = ChatTab.NONE;

  constructor() {
    super('CommonChatView', ChatMsgRenderer);
  }

  override setChatData(chatData: ChatData | null): void {
    super.setChatData(chatData);
    chatData?.on('MSG_LIST_ADD_CHANNEL', this, this.onMsgAdd);
    chatData?.on('MSG_LIST_UPDATE_CHANNEL', this, this.onListUpdate);
    if (chatData) this.onListUpdate();
  }

  writesTo({ channel }: ChatMsg): boolean {
    return channel === ChannelConstants.getChannelByTab(this.tab);
  }

  /** Who reads older lines is left where he is, unless he has just said something himself. */
  private onMsgAdd(msg: ChatMsg): void {
    if (msg.isOwn) this.contentView.follow();
    this.showMessages();
  }

  private onListUpdate(): void {
    const { currentChannelTab: tab } = this.chatData!;
    if (tab === this.tab) this.contentView.redraw();
    else this.contentView.clear();
    this.tab = tab;
    this.inputBox.visible = !!ChannelConstants.getChannelByTab(tab);
    this.silentLabel.visible = !this.inputBox.visible;
    this.showMessages();
  }

  private showMessages(): void {
    const messages = this.chatData!.tabMsgDic[this.tab] ?? [];
    this.nothingView.visible = !messages.length;
    this.contentView.setMessages(messages);
  }
}
