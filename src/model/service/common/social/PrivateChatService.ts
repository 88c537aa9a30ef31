import { Channel, ChatTab } from '@/conf/ChannelConstants';
import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ChatUtil } from '@/model/meta/social/ChatUtil';
import type { MemberRecord, PrivateChatMember } from '@/model/meta/social/PrivateChatMember';
import { SDKManager } from '@/platform/SDKManager';
import { StringUtil } from '@/utils/StringUtil';
import { Speech } from './Speech';

declare module '@/core/mvc' {
  interface Answers {
    2014: MemberRecord;
    2015: MemberRecord;
    2016: MemberRecord;
  }
}

/** The player's conversations with others, and which of them he reads. */
export class PrivateChatService extends Service {
  private readonly speech = new Speech(this, 'sendPrivateChatMsg', 2013);

  override onRegister() {
    super.onRegister();
    this.onRpc(2014, this.receivePrivateChatMsg);
    this.onRpc(2015, this.setSendPrivateChatMsg);
    this.onRpc(2016, this.setStartPrivate);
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

  /** The chat opens when the server has answered. */
  startPrivateChat(profileId: number): void {
    this.rpc('chatRO', 'startPrivateChat', [profileId]);
  }

  /** Says something in the open conversation. False when it was refused at once. */
  sendPrivateChat(text: string, checkWords = true): boolean {
    const { chatData } = GameData;
    const partner = chatData.currentPrivateMember;
    if (!Speech.checkInService() || StringUtil.isBlank(text) || !partner) return false;
    if (!ChatUtil.fits(text)) {
      TipsView.showAlert('輸入文本過長！');
      return false;
    }
    chatData.topPrivateMember = partner;
    const msg = Object.assign(Speech.write(Channel.PRIVATE, text), { toId: partner.memberId, toName: partner.name });
    this.speech.say(msg, checkWords);
    SDKManager.sendChatMsg(msg);
    return true;
  }

  /** Opens a conversation, or none. What it holds counts as read. */
  selectPrivateMember(member: PrivateChatMember | null): void {
    GameData.chatData.selectMember(member);
    if (member) this.markRead(member);
    this.notify('CHAT_CHECK_PRIVATE_MSG_NUM');
  }

  /** Only on their tab is one of them selected: his messages count as read. */
  selectFirstMember(): void {
    const { currentChannelTab, shownMembers } = GameData.chatData;
    this.selectPrivateMember((currentChannelTab === ChatTab.PRIVATE && shownMembers[0]) || null);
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
    this.speech.passedOn();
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

  private markRead(member: PrivateChatMember) {
    if (!member.unReadCount) return;
    member.unReadCount = 0;
    member.update();
    this.removePrivateChatMember(member.memberId);
  }

  private membersChanged() {
    GameData.chatData.refreshMemberList();
    GameData.chatData.event('MSG_LIST_ADD_MINI');
    this.notify('CHAT_CHECK_PRIVATE_MSG_NUM');
  }
}
