import { AreaActivityId } from '@/conf/activity/ActivityId';
import { ChannelConstants, ChatTab } from '@/conf/ChannelConstants';
import { ChatConstants } from '@/conf/ChatConstants';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { ChatMsg } from './ChatMsg';
import type { HornMsg } from './HornMsg';
import { type MemberRecord, PrivateChatMember } from './PrivateChatMember';

const STANDING_TABS = [ChatTab.WORLD, ChatTab.CLAN, ChatTab.AREA, ChatTab.PRIVATE, ChatTab.SYSTEM];
const TEAM_TABS = [ChatTab.TEAM, ChatTab.APEX_TEAM, ChatTab.APEX_RECRUIT];
/** The open tab keeps more than the others, so that nothing goes while it is read; yet it may stay open for hours. */
const KEPT_WHILE_SHOWN = 200;

/**
 * Messages by tab, private conversations, and the horns that wait. Events: "MSG_LIST_ADD_CHANNEL" and
 * "MSG_LIST_UPDATE_CHANNEL" for the open tab, "MSG_LIST_ADD_MINI" and "MSG_LIST_UPDATE_MINI" for the ticker,
 * "PRIVATE_CHAT_MEMBERLIST_UPDATE", "PRIVATE_CHAT_MEMBER_UPDATE" for the open conversation, and
 * "PRIVATE_CHAT_UNREAD_COUNT_UPDATE" for all counts.
 */
export class ChatData extends Updater {
  readonly tabMsgMapping = ChannelConstants.TABS;
  /** The oldest first. */
  tabMsgDic: Record<number, ChatMsg[]> = {};
  /** What some tab holds, by id. */
  chatMsgMap: Record<number, ChatMsg> = {};
  currentChannelTab: number = ChatTab.NONE;

  /** Unread messages. */
  teamMsgNum = 0;
  apexTeamMsgNum = 0;
  privateMsgNum = 0;
  /** What the buttons that open the chat show. */
  totalMsgCount = 0;

  privateMemberList: PrivateChatMember[] = [];
  /** Those of them whom the player has not put away. */
  currentPrivateMemberList: PrivateChatMember[] = [];
  /** Whose conversation is on the screen. */
  currentPrivateMember: PrivateChatMember | null = null;
  /** To whom the player has turned last. */
  topPrivateMember: PrivateChatMember | null = null;

  lastSendTime = 0;
  lastShowItemTime = 0;

  unreadHornList: HornMsg[] = [];
  /** Horns whose start lies ahead. */
  waitHornList: HornMsg[] = [];

  /** The conversations, as they come with the login. One that was put away comes back only with something new. */
  override setData({ privateMemberList = [] }: { privateMemberList: MemberRecord[] }): void {
    for (const record of privateMemberList) {
      const known = this.getMember(record.memberId);
      if (known && !record.unReadCount) known.setData(record);
      else this.listMember(record);
    }
  }

  get tabs(): number[] {
    return [...STANDING_TABS, ...TEAM_TABS.filter((tab) => this.checkShowTeam(tab))];
  }

  checkShowTeam(tab: number): boolean {
    const { teamPointData, areaActivityData, apexData } = GameData;
    if (tab === ChatTab.TEAM) return !!teamPointData.team;
    const apexTab = apexData.myTeam ? ChatTab.APEX_TEAM : ChatTab.APEX_RECRUIT;
    return tab === apexTab && areaActivityData.isActivityRunning(AreaActivityId.APEX);
  }

  /** A tab's unread messages; most tabs count none. */
  getTipNum(tab: number): number {
    if (tab === ChatTab.PRIVATE) return this.privateMsgNum;
    if (!this.checkShowTeam(tab)) return 0;
    return tab === ChatTab.TEAM ? this.teamMsgNum : tab === ChatTab.APEX_TEAM ? this.apexTeamMsgNum : 0;
  }

  refreshTotalMsgCount(count: number): void {
    if (count === this.totalMsgCount) return;
    this.totalMsgCount = count;
    this.update();
  }

  /**
   * What the ticker shows: the last line of the first tab, or what was said in private after it. The conversations come before
   * the lines: until these are here, an old private word would flash up.
   */
  get newestMsg(): ChatMsg | null {
    const lines = this.getMsgList(ChatTab.WORLD);
    if (!lines.length) return null;
    const lists = [lines, ...this.currentPrivateMemberList.map((one) => one.chatMsgList)];
    const last = lists.flatMap((list) => list.slice(-1));
    return last.sort((a, b) => ChatMsg.byTime(a, b) || a.id - b.id).at(-1) ?? null;
  }

  getMsgList(tab: number): ChatMsg[] {
    return (this.tabMsgDic[tab] ??= []);
  }

  /** Puts a message into its tabs: at their end while it is `live`, else where its time says. */
  addMsg(msg: ChatMsg, live: boolean): void {
    this.chatMsgMap[msg.id] = msg;
    const tabs = this.tabMsgMapping[msg.channel];
    for (const list of tabs.map((tab) => this.getMsgList(tab))) {
      list.push(msg);
      if (!live) list.sort(ChatMsg.byTime);
    }
    for (const tab of tabs) this.trim(tab);
  }

  /** It is here already. Each server numbers its own messages, so the number alone doesn't tell. */
  hasMsg({ id, channel, sendTime }: ChatMsg): boolean {
    const known = id ? this.chatMsgMap[id] : null;
    return known?.channel === channel && known.sendTime === sendTime;
  }

  /** Puts another message in the place of the one with that id, or none. False when no tab holds it. */
  replaceMsg(id: number, ...by: [ChatMsg] | []): boolean {
    const old = this.chatMsgMap[id];
    if (!old) return false;
    for (const list of this.listsWith(old)) list.splice(list.indexOf(old), 1, ...by);
    if (by.length) this.chatMsgMap[id] = by[0];
    else delete this.chatMsgMap[id];
    return true;
  }

  /** Lets the oldest messages of a tab go. */
  trim(tab: number, kept = tab === this.currentChannelTab ? KEPT_WHILE_SHOWN : ChatConstants.KEPT): void {
    const list = this.getMsgList(tab);
    for (const msg of list.splice(0, list.length - kept)) {
      if (this.chatMsgMap[msg.id] === msg && !this.listsWith(msg).length) delete this.chatMsgMap[msg.id];
    }
  }

  private listsWith(msg: ChatMsg): ChatMsg[][] {
    return Object.values(this.tabMsgDic).filter((list) => list.includes(msg));
  }

  /** The partners in the order of their strip. */
  get shownMembers(): PrivateChatMember[] {
    const { topPrivateMember: top, currentPrivateMemberList: listed } = this;
    return top ? [top, ...listed.filter(({ memberId }) => memberId !== top.memberId)] : listed;
  }

  getMember(memberId: number): PrivateChatMember | null {
    return this.privateMemberList.find((one) => one.memberId === memberId) ?? null;
  }

  /** Takes a partner's record, and gives him a place in the strip. */
  listMember(record: MemberRecord): PrivateChatMember {
    const member = this.getMember(record.memberId) ?? new PrivateChatMember();
    for (const list of [this.privateMemberList, this.currentPrivateMemberList]) {
      if (!list.includes(member)) list.push(member);
    }
    member.setData(record);
    return member;
  }

  unlistMember(member: PrivateChatMember): void {
    this.currentPrivateMemberList = this.currentPrivateMemberList.filter((one) => one !== member);
    if (this.topPrivateMember === member) this.topPrivateMember = null;
  }

  selectMember(member: PrivateChatMember | null): void {
    if (member === this.currentPrivateMember) return;
    this.currentPrivateMember?.removeFlag(PrivateChatMember.SELECTED);
    this.currentPrivateMember = member;
    member?.addFlag(PrivateChatMember.SELECTED);
    this.event('PRIVATE_CHAT_MEMBER_UPDATE');
  }

  refreshMemberList(): void {
    this.event('PRIVATE_CHAT_MEMBERLIST_UPDATE');
  }
}
