import { Channel, ChatTab } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { HornView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ChatMsg, type ChatRecord } from '@/model/meta/social/ChatMsg';
import { HornMsg, type HornRecord } from '@/model/meta/social/HornMsg';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';

const FEATURE_CHAT = 100203;
const TEAM_TABS = [ChatTab.TEAM, ChatTab.APEX_TEAM, ChatTab.APEX_RECRUIT];
/** The announcement that begins with the rank of the clan's officer whom it names. */
const OFFICER_HORN = 3015;

/** Three minutes of news. On a busy server more come than the bar can show, and hours later it would tell of the morning. */
const HORNS_AT_MOST = 20;

interface TemplateHorn {
  hornTemplateId: number;
  params?: (string | number)[] | null;
  sendTime: number;
  channel: number;
  type: number;
}

declare module '@/core/mvc' {
  interface Answers {
    2001: ChatRecord;
    2002: HornRecord;
    2003: number; // the horn that was cancelled
    2004: TemplateHorn;
    2017: number; // the message that was withdrawn
    2019: ChatRecord[] | null;
    2020: ChatRecord;
  }
  interface Notifications {
    APEX_CHAT_REFRESH: undefined;
    CHAT_CHECK_PRIVATE_MSG_NUM: undefined;
    TEAM_POINT_CHAT_BUBBLE: ChatMsg;
  }
}

/** What reaches the player through the chat: the lines of all channels, how many are unread, and the horns. */
export abstract class ChatChannels extends Service {
  private lastLocalId = 0;

  override onRegister() {
    super.onRegister();
    this.onRpc(2001, this.receiveChatMsg);
    this.onRpc(2002, this.setChatHornMsg);
    this.onRpc(2003, this.setChatHornMsgCancel);
    this.onRpc(2004, this.setChatHornTemplateMsg);
    this.onRpc(2017, this.setChatMsgInvalid);
    this.onRpc(2019, this.setMsgList);
    this.onRpc(2020, this.changeChatMsg);
    this.onNotify('CHAT_CHECK_PRIVATE_MSG_NUM', this.checkChatMsgnum);
    this.onNotify('APEX_TEAM_UPDATE', this.updateTeamChat);
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onTimer(this, this.checkWaitHorn);
    // With the day, what the buttons of requests offer changes.
    DateUtil.onDaily(this, this.updateLists);
    this.checkWaitHorn();
    this.checkChatMsgnum();
    GameData.teamPointData.on('TEAM_CHAT_UPDATE', this, this.updateTeamChat);
    this.areaGetChatMsg();
  }

  override onUninitialize() {
    super.onUninitialize();
    DateUtil.offTimer(this, this.checkWaitHorn);
    DateUtil.offDaily(this, this.updateLists);
    GameData.teamPointData.off('TEAM_CHAT_UPDATE', this, this.updateTeamChat);
  }

  /** Asks for what was said before the player came, or while his connection was down. */
  areaGetChatMsg(): void {
    this.rpc('chatRO', 'areaGetChatMsg');
  }

  /** A line that only this player sees. */
  sendLocalMsg(channel: number, content: string, fromName: string | null, type: number): void {
    const record = { id: --this.lastLocalId, channel, type, content, fromName: fromName ?? '' };
    if (isKnown(record)) this.addChannelMsg(ChatMsg.of({ ...record, sendTime: DateUtil.now() }));
  }

  /** Tabs, buttons and the feature's dot all follow from this one count, so they can't disagree. */
  checkChatMsgnum(): void {
    const { chatData, featureData } = GameData;
    chatData.privateMsgNum = chatData.privateMemberList.reduce((sum, member) => sum + member.unReadCount, 0);
    const unread = chatData.tabs.reduce((sum, tab) => sum + chatData.getTipNum(tab), 0);
    chatData.refreshTotalMsgCount(chatData.currentChannelTab === ChatTab.NONE ? unread : 0);
    featureData.getFeature(FEATURE_CHAT).setTipNum(unread);
    chatData.event('PRIVATE_CHAT_UNREAD_COUNT_UPDATE');
  }

  protected receiveChatMsg(record: ChatRecord): void {
    if (!isKnown(record)) return;
    const { horn, type, content, sendTime } = record;
    if (horn) this.queueHorn(HornMsg.of({ type, content, sendTime }));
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
    this.checkChatMsgnum();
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
    this.checkChatMsgnum();
  }

  /** Announces something to this player alone. Names in the text must be escaped. */
  sendLocalHorn(content: string, horn = true): void {
    if (horn) this.queueHorn(HornMsg.of({ content, sendTime: DateUtil.now() }));
    this.sendLocalMsg(Channel.SYSTEM, content, null, ChatType.SYSTEM);
  }

  /** An announcement of the sheet. Its parameters show as they are. */
  setChatHornTemplateMsg({ hornTemplateId, params, sendTime, channel, type }: TemplateHorn): void {
    const template = GameConfig.getHornTemplate(hornTemplateId);
    if (!template || isClosed(template.featureId)) return;
    const values = (params ?? []).map(String);
    if (params && hornTemplateId === OFFICER_HORN) values.unshift(isLeader(values[0]) ? '盟主' : '長老');
    const shown = type === ChatType.TEXT ? values : values.map(TextUtil.escape);
    const content = GameResource.getResource(template.content, ...shown);
    if (template.horn) this.queueHorn(HornMsg.of({ type, content, sendTime }));
    this.sendLocalMsg(channel, content, null, type);
  }

  private setChatHornMsg(record: HornRecord) {
    const horn = HornMsg.of(record);
    horn.nextTime = horn.startTime;
    GameData.chatData.waitHornList.push(horn);
    this.checkWaitHorn();
  }

  private checkWaitHorn() {
    const { chatData } = GameData;
    if (!chatData.waitHornList.length) return;
    const now = DateUtil.now();
    const valid = chatData.waitHornList.filter((horn) => !horn.isOver);
    chatData.waitHornList = valid.filter(({ nextTime }) => nextTime > now);
    for (const horn of valid.filter(({ nextTime }) => nextTime <= now).reverse()) {
      this.queueHorn(horn);
      if (horn.displayType !== HornMsg.BAR_ONLY) this.sendLocalMsg(Channel.SYSTEM, horn.content, null, ChatType.SYSTEM);
    }
  }

  private setChatHornMsgCancel(id: number) {
    const { chatData } = GameData;
    chatData.unreadHornList = chatData.unreadHornList.filter((horn) => horn.id !== id);
    chatData.waitHornList = chatData.waitHornList.filter((horn) => horn.id !== id);
    if (TipsView.currentHorn?.id !== id) return;
    TipsView.currentHorn = null;
    HornView.hide();
    TipsView.showHorn();
  }

  private queueHorn(horn: HornMsg) {
    const { unreadHornList } = GameData.chatData;
    unreadHornList.push(horn);
    TipsView.showHorn();
    // What the operator announces has an id, and always runs.
    const oldest = unreadHornList.findIndex(({ id }) => !id);
    if (unreadHornList.length > HORNS_AT_MOST && oldest >= 0) unreadHornList.splice(oldest, 1);
  }
}

const isKnown = (record: ChatRecord) =>
  ChatMsg.isReadable(record) && Object.hasOwn(GameData.chatData.tabMsgMapping, record.channel);

const isClosed = (featureId: number) =>
  !!GameConfig.getFeatureTemplate(featureId) && !GameData.featureData.isFeatureOpen(featureId);

const isLeader = (name: string) => !!GameData.clanData.clan && GameData.clanData.clan.leaderName === name;
