import { Channel } from '@/conf/ChannelConstants';
import { DAILY_POINTS } from '@/conf/goods';
import type { Answers } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import { type ButtonHook, registerButtonHook } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { canSpare, type Swop } from '@/model/meta/activity/Swop';
import { HELP_PAUSE, type SwopHelp, type SwopHelpRecord } from '@/model/meta/activity/swopRules';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { ChatService } from '@/model/service/common/social/ChatService';
import { dressRequest, isOn } from '@/model/service/common/social/requestButton';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { DailyService } from './DailyService';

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
    44428: SwopHelpRecord[] | null;
    30078: SwopHelpRecord[] | null;
  }
}

/** An event in which players swap blessings. */
export abstract class SwopService extends DailyService {
  abstract readonly swop: Swop;

  override onRegister() {
    const { rules } = this.swop;
    const { codes, methods } = rules;
    super.onRegister();
    this.onRpc(codes.wished, (wishes) => {
      this.answered(methods.wish);
      this.change({ wishes });
    });
    this.onRpc(codes.boxOpened, (boxTime) => {
      this.answered(methods.openBox);
      this.change({ boxTime });
    });
    this.onRpc(codes.received, this.setReceived);
    this.onRpc(codes.helpOver, () => this.setNotSwapped('消息已過期'));
    this.onRpc(codes.swapped, this.setSwapped);
    this.onRpc(codes.cannotHelp, () => this.setNotSwapped('對方沒有多餘的賜福'));
    this.onRpc(codes.helpTime, (helpTime) => {
      const isAsked = this.isAsked(methods.askHelp, null);
      this.answered(methods.askHelp);
      this.change({ helpTime });
      if (isAsked) TipsView.showAlert('發送成功！');
    });
    this.onRpc(codes.helps, (helps) => {
      this.answered(methods.getHelps);
      this.swop.setHelps(helps);
      this.changed();
    });
    this.onActivity(rules.activityId, { start: this.onDaily, stop: this.reset });
  }

  override onInitialize() {
    const { link } = this.swop.rules;
    registerButtonHook(link, (button, params) => this.dressButton(button, params));
    TextUtil.registerLink(link, (...[sender, helpId, , messageId, time]) =>
      this.answerMessage(+sender, +helpId, +messageId, +time),
    );
    super.onInitialize();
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
    const last = this.swop.helpTime;
    const left = last + HELP_PAUSE - DateUtil.now();
    if (last > DAY && left >= 0) TipsView.showAlert(`${DateUtil.formatTime(left, '{mm}:{ss}')}後再發起請求！`);
    else this.ask('askHelp', [useId, needId, channel], null);
  }

  /** Answers a request of the market. */
  giveHelp({ profileId, needId, helpId }: SwopHelp): void {
    if (profileId === GameData.profile.id) TipsView.showAlert('不能回應自己的請求！');
    else if (!canSpare(needId)) TipsView.showAlert('沒有多餘的賜福');
    else this.ask('giveHelp', [profileId, helpId], null);
  }

  /** Answers a request of the chat. */
  answerMessage(profileId: number, helpId: number, messageId: number, time: number): void {
    const message = GameData.chatData.chatMsgMap[messageId];
    if (!this.swop.isRunning) TipsView.showAlert('活動尚未開始');
    else if (profileId === GameData.profile.id) TipsView.showAlert('無法幫助自己發送的求助');
    else if (!message || !DateUtil.isToday(time)) TipsView.showAlert('消息已過期');
    else this.ask('giveHelp', [profileId, helpId, message.channel, messageId], null);
  }

  protected override dependsOn() {
    const { blessings, rules } = this.swop;
    return [DAILY_POINTS, rules.aura, ...blessings].map((id) => GameData.itemData.getDefaultItem(id));
  }

  /** Begins the prayers and requests of a new day. */
  protected override onDaily() {
    const { swop } = this;
    if (!DateUtil.isToday(swop.clearTime)) swop.setData({ clearTime: DateUtil.now(), wishes: 0, helps: [] });
    this.changed();
  }

  /** For the awards, the first look of a day counts for the hub, too; what can be had only for their tab. */
  protected countTip() {
    const { swop } = this;
    if (!swop.isRunning) return;
    const [wishTab, awardTab] = [swop.rules.wishTab, swop.rules.awardTab].map((id) =>
      GameData.featureData.getFeature(id),
    );
    const isNew = GameData.checkLocalTipTime(swop.rules.seen);
    wishTab.setTipNum(+(swop.isWishDue || swop.isBoxDue));
    if (!isNew) awardTab.selfTipNum = +swop.awards.some((award) => swop.isAwardDue(award));
    awardTab.setTipNum(+isNew);
  }

  private reset() {
    this.swop.dropData();
    this.changed();
  }

  private ask(name: keyof Swop['rules']['methods'], args: unknown[] = [], subject: unknown = args[0]) {
    this.rpcOnce(this.swop.rules.remote, this.swop.rules.methods[name], args, subject);
  }

  private change(told: Fields<Swop>) {
    this.swop.setData(told);
    this.changed();
  }

  private changed() {
    this.swop.update();
    this.checkTip();
  }

  private setReceived({ templateId, count }: Answers[44423]) {
    const { swop } = this;
    this.answered(swop.rules.methods.receive, templateId);
    this.change({ taken: { ...swop.taken, [templateId]: count } });
    const award = swop.awards.find(({ id }) => id === templateId);
    AwardResultView.alert({ awardList: award?.awards ?? [] });
  }

  private setSwapped(name: string | null) {
    this.answered(this.swop.rules.methods.giveHelp);
    this.changed();
    TipsView.showAlert('交換成功！');
    const line = name
      ? GameResource.fill('您與<#g>[{0}]<#n>交換祝福成功！', TextUtil.escape(name))
      : '您的五靈賜福已經交換成功！';
    this.getService(ChatService).sendLocalMsg(Channel.SYSTEM, line);
  }

  /** The market has changed since the player looked. */
  private setNotSwapped(why: string) {
    this.answered(this.swop.rules.methods.giveHelp);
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
