import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { HornView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { HornMsg, type HornRecord } from '@/model/meta/social/HornMsg';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { ChatService } from './ChatService';
import { queueHorn } from './queueHorn';

/** The announcement that begins with the rank of the clan's officer whom it names. */
const OFFICER_HORN = 3015;

interface TemplateHorn {
  hornTemplateId: number;
  params?: (string | number)[] | null;
  sendTime: number;
  channel: number;
  type: number;
}

declare module '@/core/mvc' {
  interface Answers {
    2002: HornRecord;
    2003: number; // the horn that was cancelled
    2004: TemplateHorn;
    /** News of the tournaments, which stand in the chat alone. */
    21049: string;
    21162: string;
    21548: string;
  }
}

/** What is announced to everybody in the bar at the top: by the operator at his time, and by the game when something happens. */
export class HornService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2002, this.setChatHornMsg);
    this.onRpc(2003, this.setChatHornMsgCancel);
    this.onRpc(2004, this.setChatHornTemplateMsg);
    this.onRpc(21049, this.tell);
    this.onRpc(21162, this.tell);
    this.onRpc(21548, this.tell);
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onTimer(this, this.checkWaitHorn);
    this.checkWaitHorn();
  }

  /** Announces something to this player alone. Names in the text must be escaped. */
  sendLocalHorn(content: string, horn = true): void {
    if (horn) queueHorn(HornMsg.of({ content, sendTime: DateUtil.now() }));
    this.tell(content);
  }

  /** The same with a text of the sheet, and what stands in its places. */
  announce(hornId: number, ...names: string[]): void {
    const template = GameConfig.getHornTemplate(hornId);
    if (template) this.sendLocalHorn(GameResource.fill(template.content, ...names));
  }

  /** An announcement of the sheet. Its parameters show as they are. */
  setChatHornTemplateMsg({ hornTemplateId, params, sendTime, channel, type }: TemplateHorn): void {
    const template = GameConfig.getHornTemplate(hornTemplateId);
    if (!template || isClosed(template.featureId)) return;
    const values = (params ?? []).map(String);
    if (params && hornTemplateId === OFFICER_HORN) values.unshift(isLeader(values[0]) ? '盟主' : '長老');
    const shown = type === ChatType.TEXT ? values : values.map(TextUtil.escape);
    const content = GameResource.fill(template.content, ...shown);
    if (template.horn) queueHorn(HornMsg.of({ type, content, sendTime }));
    this.getService(ChatService).sendLocalMsg(channel, content, type);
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
      queueHorn(horn);
      if (horn.displayType !== HornMsg.BAR_ONLY) this.tell(horn.content);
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

  private tell(content: string) {
    this.getService(ChatService).sendLocalMsg(Channel.SYSTEM, content);
  }
}

const isClosed = (featureId: number) =>
  !!GameConfig.getFeatureTemplate(featureId) && !GameData.featureData.isFeatureOpen(featureId);

const isLeader = (name: string) => !!GameData.clanData.clan && GameData.clanData.clan.leaderName === name;
