import { Channel, ChannelConstants } from '@/conf/ChannelConstants';
import { ChatConstants } from '@/conf/ChatConstants';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ChatMsg, type ChatRecord } from '@/model/meta/social/ChatMsg';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SDKManager } from '@/utils/SDKManager';
import { StringUtil } from '@/utils/StringUtil';
import { TextUtil } from '@/utils/TextUtil';
import { ChatChannels } from './ChatChannels';

const MAINTENANCE = 3999;

/** What can be shown, and the request for each. */
const Show = { ITEM: 0, COLLECTION: 1, FISH: 2, HUNT: 3, GU: 4, PLANT: 5 } as const;
const SHOW_REQUESTS = ['showItem', 'showCollectionItem', 'showFishPhoto', 'showHuntPhoto', 'showGu', 'showPlantPhoto'];
const SAYING_REQUESTS = ['chatMsg', 'sendPrivateChatMsg'];

declare module '@/core/mvc' {
  interface Answers {
    2012: string; // why a message was refused
  }
  interface Notifications {
    CHAT_MSG_REFUSED: ChatMsg;
  }
}

/**
 * What the player says and shows in the channels, and how often he may. Raises "CHAT_MSG_REFUSED" with a message that
 * the server has not taken, so that nobody has to type it again.
 */
export abstract class ChatSending extends ChatChannels {
  /** The player's last message, until the server has passed it on. */
  protected unanswered: ChatMsg | null = null;

  override onRegister() {
    super.onRegister();
    this.onRpc(2012, this.setRefused);
    this.onNotify('REQUEST_REFUSED', this.onRequestRefused);
  }

  /** Says something in the channel of the open tab. False when it was refused at once. */
  sendMsg(text: string, checkWords = true, checkLimits = true): boolean {
    const channel = ChannelConstants.getChannelByTab(GameData.chatData.currentChannelTab);
    if (!this.checkInService() || StringUtil.isBlank(text) || !channel) return false;
    return this.sendChatMsg(this.write(channel, text), checkWords, checkLimits);
  }

  sendChatMsg(msg: ChatMsg, checkWords = true, checkLimits = true): boolean {
    const isCrossServer = ChannelConstants.CROSS_SERVER.includes(msg.channel);
    if (isCrossServer && !this.checkAreaCount()) return false;
    if ((isCrossServer || msg.channel === Channel.WORLD) && !this.checkChatTime(msg.channel)) return false;
    const send = () => this.say('chatMsg', msg, checkWords, checkLimits);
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

  protected checkInService(): boolean {
    const isClosed = GameData.activityData.isActivityRunning(MAINTENANCE);
    if (isClosed) TipsView.showAlert('聊天系統正在維護');
    return !isClosed;
  }

  protected write(channel: number, text: string): ChatMsg {
    const { profile } = GameData;
    const { id: fromId, name: fromName, avatar: fromAvatar, sex: fromSex, level } = profile;
    const sender = { fromId, fromName, fromAvatar, fromSex, level, fromBodyAssets: profile.getBodyAssets() };
    return ChatMsg.of({ channel, content: text.trim(), ...sender });
  }

  protected say(request: string, msg: ChatMsg, ...checks: boolean[]): void {
    this.unanswered = msg;
    this.rpc('chatRO', request, [msg, ...checks]);
  }

  protected override receiveChatMsg(record: ChatRecord): void {
    if (record?.fromId === GameData.profile.id) this.unanswered = null;
    super.receiveChatMsg(record);
  }

  protected setRefused(text: string): void {
    TipsView.showAlert(text);
    this.giveBack();
  }

  private onRequestRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>) {
    if (object === 'chatRO' && SAYING_REQUESTS.includes(method)) this.giveBack();
  }

  private giveBack() {
    if (this.unanswered) this.notify('CHAT_MSG_REFUSED', this.unanswered);
    this.unanswered = null;
  }

  private checkAreaCount(): boolean {
    const { profile } = GameData;
    const most = profile.getVipTemplate()?.areaChat ?? 0;
    const isLeft = profile.getCd(ChatConstants.AREA_COUNTER).getValue() < most;
    if (!isLeft) TipsView.showAlert('今日跨服聊天次數已達上限，提升VIP等級可獲得更多次數！');
    return isLeft;
  }

  showItem(item: Item): void {
    this.showOwn(item.id, item.templateId, Show.ITEM, item.getTemplate().name);
  }

  /** An antique of the collection, which lies in no bag. */
  showCollection(antique: CollectionItem): void {
    this.showOwn(0, antique.templateId, Show.COLLECTION, antique.getTemplate().name);
  }

  showGu(gu: { templateId: number }): void {
    this.showOwn(0, gu.templateId, Show.GU, '靈蠱');
  }

  showFishPhoto(fishId: number): void {
    this.showOwn(0, fishId, Show.FISH, '漁獲');
  }

  showHuntPhoto(preyId: number): void {
    this.showOwn(0, preyId, Show.HUNT, '獵物');
  }

  showPlantPhoto(plantId: number): void {
    this.showOwn(0, plantId, Show.PLANT, '收成');
  }

  show(itemId: number, templateId: number, showType: number = Show.ITEM, success = ''): void {
    const { chatData } = GameData;
    const due = chatData.lastShowItemTime + ChatConstants.SHOW_WAIT;
    if (!checkWait(due, '別讓大家太羡慕哦，{0}秒後再來展示吧！')) return;
    this.rpc('chatRO', SHOW_REQUESTS[showType], [showType === Show.ITEM ? itemId : templateId]);
    if (success) TipsView.showAlert(success);
    chatData.lastShowItemTime = DateUtil.now();
  }

  private showOwn(itemId: number, templateId: number, showType: number, name: string) {
    const success = GameResource.getResource('展示成功，快去和大家一起聊聊你的{0}吧！', TextUtil.escape(name));
    if (this.checkInService()) this.show(itemId, templateId, showType, success);
  }
}

/** True when the moment has come; else the player reads how many seconds are left. */
function checkWait(due: number, refusal: string): boolean {
  const rest = due - DateUtil.now();
  if (rest > 0) TipsView.showAlert(GameResource.getResource(refusal, Math.ceil(rest / 1000)));
  return rest <= 0;
}
