import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { GameConfig } from '@/conf/GameConfig';
import type { Answers, Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import type { ButtonHook } from '@/engine';
import { canSpare, type Swop } from '@/model/meta/activity/Swop';
import { HELP_PAUSE, type SwopHelp } from '@/model/meta/activity/swopRules';
import { GameData } from '@/model/meta/GameData';
import { ChatService } from '@/model/service/common/social/ChatService';
import { dressRequest, isOn } from '@/model/service/common/social/requestButton';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { DAY } from '@/utils/spans';
import { TextUtil } from '@/utils/TextUtil';

type Received = { templateId: number; count: number };

declare module '@/core/mvc' {
  interface Answers {
    // After a merge, and on a new server.
    44421: number; // the prayers of today
    30071: number;
    44422: number; // when the box of the day was opened
    30072: number;
    44423: Received; // an award, and how often it was taken
    30073: Received;
    44424: null; // the request that the player has answered is over
    30074: null;
    44425: string | null; // with whom he has swapped; null: somebody has answered his own request
    30075: string | null;
    44426: null; // who has asked can't spare any more what he offers
    30076: null;
    44427: number; // when the player has asked for help
    30077: number;
    44428: SwopHelp[] | null;
    30078: SwopHelp[] | null;
  }
}

/** What a service does for one of the two events in which players swap blessings. */
export class SwopDesk {
  constructor(
    private readonly service: Service,
    private readonly swop: Swop,
  ) {}

  private get record() {
    return GameData.profile.activityData;
  }

  onRegister(): void {
    const { service } = this;
    const { codes, methods } = this.swop.rules;
    service.onRpc(codes.wished, (wishes) => {
      service.answered(methods.wish);
      this.change('wishes', wishes);
    });
    service.onRpc(codes.boxOpened, (time) => {
      service.answered(methods.openBox);
      this.change('boxTime', time);
    });
    service.onRpc(codes.received, (received) => this.onReceived(received));
    service.onRpc(codes.helpOver, () => this.onNotSwapped('消息已過期'));
    service.onRpc(codes.swapped, (name) => this.onSwapped(name));
    service.onRpc(codes.cannotHelp, () => this.onNotSwapped('對方沒有多餘的賜福'));
    service.onRpc(codes.helpTime, (time) => {
      const isAsked = service.isAsked(methods.askHelp, null);
      service.answered(methods.askHelp);
      this.change('helpTime', time);
      if (isAsked) TipsView.showAlert('發送成功！');
    });
    service.onRpc(codes.helps, (helps) => {
      service.answered(methods.getHelps);
      this.change('helps', helps ?? []);
    });
  }

  onInitialize(): void {
    const { link, aura } = this.swop.rules;
    TextUtil.registerButtonTextHook(link, (button, params) => this.dressButton(button, params));
    TextUtil.registerLink(link, (...[sender, helpId, , messageId, time]) =>
      this.answerMessage(+sender, +helpId, +messageId, +time),
    );
    GameData.itemData.getDefaultItem(aura).onUpdate(this, this.checkAwards);
  }

  onUninitialize(): void {
    GameData.itemData.getDefaultItem(this.swop.rules.aura).offUpdate(this, this.checkAwards);
  }

  wish(): void {
    this.ask('wish');
  }

  openBox(): void {
    this.ask('openBox');
  }

  /** Aura that is missing is made up for with jade. */
  receive(templateId: number): void {
    this.ask('receive', [templateId]);
  }

  getHelps(): void {
    this.ask('getHelps');
  }

  /** Offers a blessing for another, in the chat and on the market. */
  askHelp(useId: number, needId: number, channel: number): void {
    const last = this.record[this.swop.rules.fields.helpTime];
    const left = last + HELP_PAUSE - DateUtil.now();
    if (last > DAY && left >= 0) TipsView.showAlert(`${DateUtil.formatTime(left, '{mm}:{ss}')}後再發起請求！`);
    else this.ask('askHelp', [useId, needId, channel], null);
  }

  /** Answers a request of the market. */
  giveHelp({ profileId, needId, ...help }: SwopHelp): void {
    if (profileId === GameData.profile.id) TipsView.showAlert('不能回應自己的請求！');
    else if (!canSpare(needId)) TipsView.showAlert('沒有多餘的賜福');
    else this.ask('giveHelp', [profileId, help[this.swop.rules.fields.helpId]], null);
  }

  /** Answers a request of the chat. */
  answerMessage(profileId: number, helpId: number, messageId: number, time: number): void {
    const message = GameData.chatData.chatMsgMap[messageId];
    if (!this.swop.isRunning) TipsView.showAlert('活動尚未開始');
    else if (profileId === GameData.profile.id) TipsView.showAlert('無法幫助自己發送的求助');
    else if (!message || !DateUtil.isToday(time)) TipsView.showAlert('消息已過期');
    else this.ask('giveHelp', [profileId, helpId, message.channel, messageId], null);
  }

  /** Begins the prayers and requests of a new day. */
  checkDay(): void {
    const { fields } = this.swop.rules;
    if (!DateUtil.isToday(this.record[fields.clearTime])) {
      Object.assign(this.record, { [fields.clearTime]: DateUtil.now(), [fields.wishes]: 0, [fields.helps]: [] });
    }
    this.changed();
  }

  /** The event is over. */
  reset(): void {
    const { wishes, boxTime, awards, helps, helpTime } = this.swop.rules.fields;
    Object.assign(this.record, { [wishes]: 0, [boxTime]: 0, [awards]: {}, [helps]: [], [helpTime]: 0 });
    this.record.update();
  }

  checkWish(): void {
    GameUtil.addCallLater(this, this.doCheckWish);
  }

  checkAwards(): void {
    GameUtil.addCallLater(this, this.doCheckAwards);
  }

  /** The page of the awards was looked at today. */
  markSeen(): void {
    GameData.setLocalTipTime(this.swop.rules.seen);
    this.checkAwards();
  }

  private ask(name: keyof Swop['rules']['methods'], args: unknown[] = [], subject: unknown = args[0]) {
    this.service.rpcOnce(this.swop.rules.remote, this.swop.rules.methods[name], args, subject);
  }

  private change(field: keyof Swop['rules']['fields'], value: unknown) {
    Object.assign(this.record, { [this.swop.rules.fields[field]]: value });
    this.changed();
  }

  private changed() {
    this.record.update();
    this.checkWish();
    this.checkAwards();
  }

  private doCheckWish() {
    const { swop } = this;
    if (!swop.isRunning) return;
    GameData.featureData.getFeature(swop.rules.wishTab).setTipNum(+(swop.isWishDue || swop.isBoxDue));
  }

  /** The first look of a day counts for the hub, too; awards that can be had only for the tab. */
  private doCheckAwards() {
    const { swop } = this;
    if (!swop.isRunning) return;
    const tab = GameData.featureData.getFeature(swop.rules.awardTab);
    const isNew = GameData.checkLocalTipTime(swop.rules.seen);
    if (!isNew) tab.selfTipNum = +swop.awards.some((award) => swop.isAwardDue(award));
    tab.setTipNum(+isNew);
  }

  private onReceived({ templateId, count }: Answers[44423]) {
    const { fields, methods, sheets } = this.swop.rules;
    this.service.answered(methods.receive, templateId);
    this.change('awards', { ...this.record[fields.awards], [templateId]: count });
    const award = GameConfig.getSheetList(sheets.award, 'id').find(({ id }) => id === templateId);
    AwardResultView.alert({ awardList: award?.awards ?? [] });
  }

  private onSwapped(name: string | null) {
    this.service.answered(this.swop.rules.methods.giveHelp);
    this.changed();
    TipsView.showAlert('交換成功！');
    const line = name
      ? GameResource.getResource('您與<#g>[{0}]<#n>交換祝福成功！', TextUtil.escape(name))
      : '您的五靈賜福已經交換成功！';
    this.service.getService(ChatService).sendLocalMsg(Channel.SYSTEM, line, null, ChatType.SYSTEM);
  }

  /** The market has changed since the player looked. */
  private onNotSwapped(why: string) {
    this.service.answered(this.swop.rules.methods.giveHelp);
    TipsView.showAlert(why);
    this.getHelps();
  }

  private dressButton(...[button, params]: Parameters<ButtonHook>) {
    const link = (params.link ?? '').split(',');
    const isOwn = params.sender === String(GameData.profile.id);
    // The link of an own request may tell nothing but its time.
    const time = Number(link[isOwn ? 0 : 5]) || 0;
    dressRequest(button, params, '交換', [
      [isOn(params.selfFind), '該傳聞已被發現'],
      [isOn(params.overdue) || (time > 0 && !DateUtil.isToday(time)), '消息已過期'],
      [isOwn, ''],
      [!canSpare(Number(link[3])), '沒有多餘的賜福'],
    ]);
  }
}
