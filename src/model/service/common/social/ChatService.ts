import { Channel, ChatTab } from '@/conf/ChannelConstants';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { MemberRecord, PrivateChatMember } from '@/model/meta/social/PrivateChatMember';
import { UIStatus } from '@/model/meta/UIStatus';
import { ApexService } from '@/model/service/activity/ApexService';
import { ChatCmd } from '@/modules/common/commands';
import { ChatUtil } from '@/utils/ChatUtil';
import { SDKManager } from '@/utils/SDKManager';
import { StringUtil } from '@/utils/StringUtil';
import { ChatSending } from './ChatSending';

/** The chat opens on the first of these that holds something unread. */
const URGENT_TABS = [ChatTab.TEAM, ChatTab.PRIVATE, ChatTab.APEX_TEAM];

declare module '@/core/mvc' {
  interface Answers {
    2013: string; // the same for a private talk
    2014: MemberRecord;
    2015: MemberRecord;
    2016: MemberRecord;
  }
  interface Notifications {
    /** The tab to show; without one, where something is unread. */
    CHAT_OPEN_CHAT_VIEW: number | undefined;
  }
}

/** What players write to each other, and the news of the server. Here: what the player has open, and private talks. */
export class ChatService extends ChatSending {
  override onRegister() {
    super.onRegister();
    this.onRpc(2013, this.setRefused);
    this.onRpc(2014, this.receivePrivateChatMsg);
    this.onRpc(2015, this.setSendPrivateChatMsg);
    this.onRpc(2016, this.setStartPrivate);
    this.onNotify('CHAT_OPEN_CHAT_VIEW', this.openChatView);
  }

  /** The login has brought the conversations, and after a lost connection one of them may be open. */
  override onInitialize() {
    super.onInitialize();
    const { chatData, relationData } = GameData;
    relationData.on('FRIEND_LIST_UPDATE', this, this.dropBannedMembers);
    this.dropBannedMembers();
    this.selectPrivateMember(chatData.currentPrivateMember);
    chatData.refreshMemberList();
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.relationData.off('FRIEND_LIST_UPDATE', this, this.dropBannedMembers);
  }

  /** The player looks at a tab, and has read it; `ChatTab.NONE` when he has closed the chat. */
  showTab(tab: number): void {
    const { chatData, uiStatus } = GameData;
    const left = chatData.currentChannelTab;
    chatData.currentChannelTab = tab;
    if (left !== ChatTab.NONE) chatData.trim(left);
    if (tab === ChatTab.NONE) uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_CHAT_SHOW);
    else uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_CHAT_SHOW);
    if (tab === ChatTab.TEAM) chatData.teamMsgNum = 0;
    if (tab === ChatTab.APEX_TEAM) this.readApexChat();
    this.selectFirstMember();
    chatData.event('MSG_LIST_UPDATE_CHANNEL');
  }

  readApexChat(): void {
    const { chatData } = GameData;
    if (chatData.apexTeamMsgNum <= 0) return;
    chatData.apexTeamMsgNum = 0;
    this.checkChatMsgnum();
    this.getService(ApexService).apexReadChat();
  }

  private openChatView({ data: tab }: Notice<'CHAT_OPEN_CHAT_VIEW'>) {
    ChatCmd.start(tab ?? URGENT_TABS.find((one) => GameData.chatData.getTipNum(one) > 0) ?? ChatTab.WORLD);
  }

  /** The chat opens when the server has answered. */
  startPrivateChat(profileId: number): void {
    this.rpc('chatRO', 'startPrivateChat', [profileId]);
  }

  /** Says something in the open conversation. False when it was refused at once. */
  sendPrivateChat(text: string, checkWords = true): boolean {
    const { chatData } = GameData;
    const partner = chatData.currentPrivateMember;
    if (!this.checkInService() || StringUtil.isBlank(text) || !partner) return false;
    if (!ChatUtil.fits(text)) {
      TipsView.showAlert('輸入文本過長！');
      return false;
    }
    chatData.topPrivateMember = partner;
    const msg = Object.assign(this.write(Channel.PRIVATE, text), { toId: partner.memberId, toName: partner.name });
    this.say('sendPrivateChatMsg', msg, checkWords);
    SDKManager.sendChatMsg(msg);
    return true;
  }

  /** Opens a conversation, or none. What it holds counts as read. */
  selectPrivateMember(member: PrivateChatMember | null): void {
    GameData.chatData.selectMember(member);
    if (member) this.markRead(member);
    this.checkChatMsgnum();
  }

  /** Puts a conversation away until the partner writes again. A count that nobody could clear must not stay behind. */
  deletePrivateMember(member: PrivateChatMember): void {
    const { chatData } = GameData;
    chatData.unlistMember(member);
    this.markRead(member);
    if (chatData.currentPrivateMember === member) this.selectFirstMember();
    this.membersChanged();
  }

  /** Tells the server that a conversation has been read. */
  removePrivateChatMember(memberId: number): void {
    this.rpc('chatRO', 'removePrivateChatMember', [memberId]);
  }

  private receivePrivateChatMsg(record: MemberRecord) {
    const { chatData, relationData } = GameData;
    if (relationData.banned(record.memberId)) return;
    const member = chatData.listMember(record);
    if (member === chatData.currentPrivateMember) this.markRead(member);
    this.membersChanged();
  }

  private setSendPrivateChatMsg(record: MemberRecord) {
    const { chatData } = GameData;
    this.unanswered = null;
    const member = chatData.getMember(record.memberId);
    // Who has answered has read what came before.
    member?.setData({ ...record, unReadCount: 0 });
    this.membersChanged();
    if (member && chatData.currentPrivateMemberList.includes(member)) this.removePrivateChatMember(member.memberId);
  }

  /** At the top of the strip he is the one whom the tab selects. */
  private setStartPrivate(record: MemberRecord) {
    const { chatData } = GameData;
    chatData.topPrivateMember = chatData.listMember(record);
    this.selectFirstMember();
    this.membersChanged();
    this.notify('CHAT_OPEN_CHAT_VIEW', ChatTab.PRIVATE);
  }

  /** Who is black-listed is neither read nor written to, and leaves no dot behind. */
  private dropBannedMembers() {
    const { chatData, relationData } = GameData;
    const banned = chatData.shownMembers.filter(({ memberId }) => relationData.banned(memberId));
    for (const member of banned) this.deletePrivateMember(member);
  }

  /** Only on their tab is one of them selected: his messages count as read. */
  private selectFirstMember() {
    const { currentChannelTab, shownMembers } = GameData.chatData;
    this.selectPrivateMember((currentChannelTab === ChatTab.PRIVATE && shownMembers[0]) || null);
  }

  private markRead(member: PrivateChatMember) {
    if (!member.unReadCount) return;
    member.unReadCount = 0;
    member.update();
    this.removePrivateChatMember(member.memberId);
  }

  private membersChanged() {
    GameData.chatData.refreshMemberList();
    GameData.chatData.event('MSG_LIST_ADD_MINI');
    this.checkChatMsgnum();
  }
}
