import { Channel, ChannelConstants, ChatTab } from '@/conf/ChannelConstants';
import { ChatConstants, ChatType } from '@/conf/ChatConstants';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { type Notice, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ChatMsg, type ChatRecord } from '@/model/meta/social/ChatMsg';
import { HornMsg } from '@/model/meta/social/HornMsg';
import { UIStatus } from '@/model/meta/UIStatus';
import { ChatCmd } from '@/modules/common/commands';
import { SDKManager } from '@/platform/SDKManager';
import { DateUtil } from '@/utils/DateUtil';
import { StringUtil } from '@/utils/StringUtil';
import { checkWait } from './checkWait';
import { PrivateChatService } from './PrivateChatService';
import { queueHorn } from './queueHorn';
import { Speech } from './Speech';

const TEAM_TABS = [ChatTab.TEAM, ChatTab.APEX_TEAM, ChatTab.APEX_RECRUIT];
/** The chat opens on the first of these that holds something unread. */
const URGENT_TABS = [ChatTab.TEAM, ChatTab.PRIVATE, ChatTab.APEX_TEAM];

declare module '@/core/mvc' {
  interface Answers {
    2001: ChatRecord; // a message, also to whoever has written it
    2017: number; // the message that was withdrawn
    2019: ChatRecord[] | null;
    2020: ChatRecord; // a message has changed
  }
  interface Notifications {
    APEX_CHAT_REFRESH: undefined;
    /** What is unread has changed in a conversation. */
    CHAT_CHECK_PRIVATE_MSG_NUM: undefined;
    /** The tab to show; without one, where something is unread. */
    CHAT_OPEN_CHAT_VIEW: number | undefined;
    TEAM_POINT_CHAT_BUBBLE: ChatMsg;
  }
}

/** What is said in the channels, by others and by the player, which of them he reads, and how much is unread. */
export class ChatService extends Service {
  private readonly speech = new Speech(this, 'chatMsg', 2012);
  private lastLocalId = 0;
  /** Whose lines the clan's tab holds. */
  private clanId = 0;

  override onRegister() {
    super.onRegister();
    this.onRpc(2001, this.receiveChatMsg);
    this.onRpc(2017, this.setChatMsgInvalid);
    this.onRpc(2019, this.setMsgList);
    this.onRpc(2020, this.changeChatMsg);
    this.onNotify('CHAT_OPEN_CHAT_VIEW', this.openChatView);
    this.onNotify('CHAT_CHECK_PRIVATE_MSG_NUM', this.checkChatMsgNum);
    this.onNotify('APEX_TEAM_UPDATE', this.updateTeamChat);
  }

  override onInitialize() {
    super.onInitialize();
    // With the day, what the buttons of requests offer changes.
    DateUtil.onDaily(this, this.updateLists);
    this.checkChatMsgNum();
    GameData.teamPointData.on('TEAM_CHAT_UPDATE', this, this.updateTeamChat);
    GameData.profile.onUpdate(this, this.updateClanChat);
    this.updateClanChat();
    this.areaGetChatMsg();
  }

  /** Asks for what was said before the player came, or while his connection was down. */
  areaGetChatMsg(): void {
    this.rpc('chatRO', 'areaGetChatMsg');
  }

  /** Says something in the channel of the open tab. False when it was refused at once. */
  sendMsg(text: string, checkWords = true, checkLimits = true): boolean {
    const channel = ChannelConstants.getChannelByTab(GameData.chatData.currentChannelTab);
    if (!Speech.checkInService() || StringUtil.isBlank(text) || !channel) return false;
    return this.sendChatMsg(Speech.write(channel, text), checkWords, checkLimits);
  }

  sendChatMsg(msg: ChatMsg, checkWords = true, checkLimits = true): boolean {
    const isCrossServer = ChannelConstants.CROSS_SERVER.includes(msg.channel);
    if (isCrossServer && !this.checkAreaCount()) return false;
    if ((isCrossServer || msg.channel === Channel.WORLD) && !this.checkChatTime(msg.channel)) return false;
    const send = () => this.speech.say(msg, checkWords, checkLimits);
    if (SDKManager.instance) SDKManager.msgCheck(msg, send);
    else send();
    SDKManager.sendChatMsg(msg);
    return true;
  }

  /** True when the player has waited long enough; the next wait begins with it. */
  checkChatTime(channel: number): boolean {
    const { chatData } = GameData;
    const wait = channel === Channel.AREA ? ChatConstants.AREA_WAIT : ChatConstants.WAIT;
    if (!checkWait(chatData.lastSendTime + wait, '你發言太快啦，喝杯茶休息一下吧，還有{0}秒！')) return false;
    chatData.lastSendTime = DateUtil.now();
    return true;
  }

  /** A line that only this player sees. */
  sendLocalMsg(channel: number, content: string, type: number = ChatType.SYSTEM): void {
    const record = { id: --this.lastLocalId, channel, type, content };
    if (isKnown(record)) this.addChannelMsg(ChatMsg.of({ ...record, sendTime: DateUtil.now() }));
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
    this.getService(PrivateChatService).selectFirstMember();
    chatData.event('MSG_LIST_UPDATE_CHANNEL');
  }

  readApexChat(): void {
    const { chatData } = GameData;
    if (chatData.apexTeamMsgNum <= 0) return;
    chatData.apexTeamMsgNum = 0;
    this.checkChatMsgNum();
    GameData.apexData.apexChatTime = DateUtil.now();
    this.rpc('apexRO', 'apexReadChat');
  }

  private openChatView({ data: tab }: Notice<'CHAT_OPEN_CHAT_VIEW'>) {
    ChatCmd.start(tab ?? URGENT_TABS.find((one) => GameData.chatData.getTipNum(one) > 0) ?? ChatTab.WORLD);
  }

  private checkAreaCount(): boolean {
    const { profile } = GameData;
    const most = profile.getVipTemplate()?.areaChat ?? 0;
    const isLeft = profile.getCd(CounterId.AREA_CHAT).getValue() < most;
    if (!isLeft) TipsView.showAlert('今日跨服聊天次數已達上限，提升VIP等級可獲得更多次數！');
    return isLeft;
  }

  private receiveChatMsg(record: ChatRecord) {
    if (record?.fromId === GameData.profile.id) this.speech.passedOn();
    if (!isKnown(record)) return;
    const { horn, type, content, sendTime } = record;
    if (horn) queueHorn(HornMsg.of({ type, content, sendTime }));
    this.addChannelMsg(ChatMsg.of(record));
  }

  private setMsgList(records: ChatRecord[] | null) {
    if (!records) return;
    for (const record of records.filter(isKnown)) this.addChannelMsg(ChatMsg.of(record), false);
    this.updateLists();
    this.notify('APEX_CHAT_REFRESH');
  }

  private addChannelMsg(msg: ChatMsg, live = true) {
    const { chatData, relationData, globalInfo } = GameData;
    if (relationData.banned(msg.fromId) || (msg.channel === Channel.AREA && !globalInfo.areaOnline)) return;
    // After a lost connection the server tells again what is here already.
    if (chatData.hasMsg(msg)) {
      chatData.replaceMsg(msg.id, msg);
      return;
    }
    chatData.addMsg(msg, live);
    const tabs = chatData.tabMsgMapping[msg.channel];
    const isSeen = tabs.includes(chatData.currentChannelTab);
    if (isSeen && live) chatData.event('MSG_LIST_ADD_CHANNEL', msg);
    if (tabs.includes(ChatTab.WORLD)) chatData.event('MSG_LIST_ADD_MINI', msg);
    if (!isSeen && !msg.isOwn) this.countUnread(msg);
    if (msg.channel === Channel.TEAM) this.notify('TEAM_POINT_CHAT_BUBBLE', msg);
  }

  private countUnread({ channel, sendTime }: ChatMsg) {
    const { chatData, apexData } = GameData;
    if (channel === Channel.TEAM) chatData.teamMsgNum++;
    else if (channel === Channel.APEX_TEAM && sendTime > apexData.apexChatTime) chatData.apexTeamMsgNum++;
    else return;
    this.checkChatMsgNum();
  }

  private setChatMsgInvalid(id: number) {
    if (GameData.chatData.replaceMsg(id)) this.updateLists();
  }

  private changeChatMsg(record: ChatRecord) {
    if (isKnown(record) && GameData.chatData.replaceMsg(record.id, ChatMsg.of(record))) this.updateLists();
  }

  private updateLists() {
    GameData.chatData.event('MSG_LIST_UPDATE_CHANNEL');
    GameData.chatData.event('MSG_LIST_UPDATE_MINI');
  }

  /** What a team has said is no business of the next one. */
  private updateTeamChat() {
    const { chatData } = GameData;
    const left = TEAM_TABS.filter((tab) => !chatData.checkShowTeam(tab));
    for (const tab of left) chatData.trim(tab, 0);
    if (left.includes(ChatTab.TEAM)) chatData.teamMsgNum = 0;
    if (left.includes(ChatTab.APEX_TEAM)) chatData.apexTeamMsgNum = 0;
    this.checkChatMsgNum();
  }

  /** Nor is what a clan has said. */
  private updateClanChat() {
    const { chatData, profile } = GameData;
    if (profile.clanId === this.clanId) return;
    this.clanId = profile.clanId;
    chatData.trim(ChatTab.CLAN, 0);
    this.updateLists();
  }

  /** Tabs, buttons and the feature's dot all follow from this one count, so they can't disagree. */
  private checkChatMsgNum() {
    const { chatData, featureData } = GameData;
    chatData.privateMsgNum = chatData.privateMemberList.reduce((sum, member) => sum + member.unReadCount, 0);
    const unread = chatData.tabs.reduce((sum, tab) => sum + chatData.getTipNum(tab), 0);
    chatData.refreshTotalMsgCount(chatData.currentChannelTab === ChatTab.NONE ? unread : 0);
    featureData.getFeature(FeatureId.CHAT).setTipNum(unread);
    chatData.event('PRIVATE_CHAT_UNREAD_COUNT_UPDATE');
  }
}

const isKnown = (record: ChatRecord) =>
  ChatMsg.isReadable(record) && Object.hasOwn(GameData.chatData.tabMsgMapping, record.channel);
