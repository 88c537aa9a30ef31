/*
 * A base class for what a festival gives once or once a day: login awards, the holiday offer and
 * money envelopes. The state lies in GameData.profile.festivalData. A FestivalLogin here is a
 * description, not a state: its members name the fields of that record, the requests and the ids,
 * so one set of methods serves both login festivals. Handlers store an answer first, then notify
 * or show it, and last have the dot rechecked. The login counts and the dots are started from
 * outside, through the public methods.
 */
import { type LightenRecord, LightenTemplate } from '@/conf/activity/LightenTemplate';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import { type FestivalLogin, festivalLogins } from '@/model/meta/festival/festivalLogins';
import type { FestivalMoney, LoginTemplate } from '@/model/meta/festival/record/LoginRecord';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';

/**
 * The remote object that all requests of this class are sent to.
 */
export const REMOTE = 'festivalRO';
const HOLIDAY = 501806;
/**
 * The feature that shows the dot for the envelopes. Whether they are on is asked with
 * MONEY_ACTIVITY, a different id.
 */
const MONEY = 501817;
const MONEY_ACTIVITY = 6018;

/**
 * Both are shared descriptions. Nothing is written to them; what changes is the record that they
 * point into.
 */
const { seven, three } = festivalLogins;

interface LoginState {
  /** The client counts the days, too. */
  day?: number;
  receiveds: number[] | null;
  templates: LoginTemplate[] | null;
}

interface LoginAward {
  id: number;
  awards: Goods[];
}

declare module '@/core/mvc' {
  interface Answers {
    65301: LoginState;
    65302: LoginState;
    65303: LoginTemplate[] | null;
    65304: LoginTemplate[] | null;
    65305: LoginAward;
    65306: LoginAward;
    65307: LightenRecord | null; // today's offer
    65308: { awardList: Goods[] | null; lightenFeatures: number[] | null };
    /**
     * Null means that there is no money festival for the player, and it clears what was stored.
     */
    65309: { voList: FestivalMoney[]; dailyAward: Goods; desc: string; receiveds?: number[] | null } | null;
    65310: Goods[]; // the daily award was taken
    65311: number; // the point whose envelope was taken
  }
  interface Notifications {
    FESTIVAL_GET_SEVEN_LOGIN_TEMPLATE: undefined;
    FESTIVAL_GET_THREE_LOGIN_TEMPLATE: undefined;
    LIGHTEN_RECEIVE_REFRESH: undefined;
    LIGHTEN_TEMPLATE_REFRESH: undefined;
  }
}

/** Logins, the relaxed holiday, and the festival's money: what comes once a day, or once. Its codes begin at 65301. */
export abstract class FestivalLogins extends Service {
  override onRegister() {
    super.onRegister();
    // The codes up to 65306 come in pairs, the odd one for the long festival and the even one for
    // the short one. The arrow functions add the description that the shared handlers need.
    this.onRpc(65301, (state) => this.setLoginState(seven, state));
    this.onRpc(65302, (state) => this.setLoginState(three, state));
    this.onRpc(65303, (list) => this.setLoginTemplates(seven, list ?? []));
    this.onRpc(65304, (list) => this.setLoginTemplates(three, list ?? []));
    this.onRpc(65305, (award) => this.setLoginAward(seven, award));
    this.onRpc(65306, (award) => this.setLoginAward(three, award));
    this.onRpc(65307, this.setLightenTemplate);
    this.onRpc(65308, this.setReceiveLightenAward);
    this.onRpc(65309, this.setFestivalMoneyData);
    this.onRpc(65310, this.setFestivalMoneyDailyAward);
    this.onRpc(65311, this.setFestivalMoneySucc);
  }

  override onInitialize() {
    super.onInitialize();
    // What was asked for before a reconnect may never have come.
    for (const login of [seven, three]) this.forgetLogin(login);
  }

  onDailySevenLogin(): void {
    // The public methods for the two logins just choose the description; the work is done in the
    // private ones.
    this.countLogin(seven);
  }

  onDailyThreeLogin(): void {
    this.countLogin(three);
  }

  checkFestivalSevenLogin(): void {
    this.checkLogin(seven);
  }

  checkFestivalThreeLogin(): void {
    this.checkLogin(three);
  }

  initFestivalSevenLoginData(): void {
    this.startLogin(seven);
  }

  initFestivalThreeLoginData(): void {
    this.startLogin(three);
  }

  /** Asks for the days, once a run unless they have got lost. */
  getLoginTemplateList(login: FestivalLogin): void {
    const { festivalData: record } = GameData.profile;
    // login.isInit is the name of a field, so record[login.isInit] is the flag itself. Testing
    // login.isInit alone would test the name. If the flag is set but the list is empty, the
    // request goes out again.
    if (record[login.isInit] && record[login.templates].length) return;
    record[login.isInit] = true;
    this.rpcOnce(REMOTE, login.listRequest);
  }

  receiveLoginAward(login: FestivalLogin, template: LoginTemplate): void {
    // Tested before sending, so a day that cannot be received costs no request and gives no
    // message.
    if (!GameData.profile.festivalData.canReceiveLogin(login, template)) return;
    this.rpcOnce(REMOTE, login.awardRequest, [template.id]);
  }

  /** The day is counted from the launch, so that days without the player are not lost. */
  private countLogin(login: FestivalLogin) {
    const { activityData, profile } = GameData;
    const { festivalData: record } = profile;
    const activity = activityData.getActivity(login.activityId);
    // Once a day is enough: with today's date in the field, or without a running activity, nothing
    // is counted.
    if (!activity?.isRunning() || DateUtil.isToday(record[login.lastTime])) return;
    // Marks today as counted, which is what the test above looks for.
    record[login.lastTime] = DateUtil.now();
    record[login.day] = activity.getPassDay();
    record.update();
    this.checkLogin(login);
  }

  private checkLogin(login: FestivalLogin) {
    const { activityData, featureData, profile } = GameData;
    const { festivalData: record } = profile;
    const feature = featureData.getFeature(login.featureId);
    if (!activityData.isActivityRunning(login.activityId)) {
      // Resets the mark, so that a new run is not taken for one already counted today.
      record[login.lastTime] = 0;
      this.forgetLogin(login);
      // The state is known, so the dot is worked out on the client without a request.
      feature.setTipNum(0);
    } else if (record[login.isChecked]) feature.setTipNum(+record.hasLoginAward(login));
    else {
      // Raised before the request, so that checks made while it is under way do not repeat it.
      // When the answer arrives, setLoginState calls checkLogin again, and that time the branch
      // above sets the dot.
      record[login.isChecked] = true;
      this.rpc(REMOTE, login.checkRequest);
    }
  }

  private startLogin(login: FestivalLogin) {
    const { festivalData: record } = GameData.profile;
    // Lowers the flags, so that the next checkLogin asks the server for the state of the new run.
    // That call is not made here.
    this.forgetLogin(login);
    record[login.lastTime] = DateUtil.now();
    // The first day is set directly, and with lastTime at now countLogin leaves it alone until
    // tomorrow.
    record[login.day] = 1;
    record[login.received] = [];
    record.update();
  }

  private forgetLogin(login: FestivalLogin) {
    const { festivalData: record } = GameData.profile;
    // isChecked guards the request for the state, isInit the one for the list of days.
    record[login.isChecked] = record[login.isInit] = false;
  }

  private setLoginState(login: FestivalLogin, { day, receiveds = [], templates = [] }: LoginState) {
    const { festivalData: record } = GameData.profile;
    // The client's count stays if the server sends no day or 0.
    if (day) record[login.day] = day;
    // The default in the parameters covers a missing list, and this covers null, so the record
    // gets an array in both cases.
    record[login.received] = receiveds ?? [];
    record[login.templates] = templates ?? [];
    record.update();
    this.checkLogin(login);
  }

  private setLoginTemplates(login: FestivalLogin, templates: LoginTemplate[] = []) {
    this.answered(login.listRequest);
    GameData.profile.festivalData[login.templates] = templates;
    // Each festival has its own notification, whose name is in the description.
    this.notify(login.listNotice);
    this.checkLogin(login);
  }

  private setLoginAward(login: FestivalLogin, { id, awards }: LoginAward) {
    this.answered(login.awardRequest, id);
    const { festivalData: record } = GameData.profile;
    // Guards against an answer that comes twice. The id is added by building a new array, and the
    // award is shown in any case.
    if (!record[login.received].includes(id)) {
      record[login.received] = [...record[login.received], id];
      record.update();
    }
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkLogin(login);
  }

  getLightenTemplate(): void {
    this.rpc(REMOTE, 'getLightenTemplate');
  }

  /** `type`: 1 the jade, 2 the tasks. `buysDouble`: the mirage brings twice as much, for a price. */
  receiveLightenAward(type: number, buysDouble = false): void {
    this.rpcOnce(REMOTE, 'receiveLightenAward', [type, buysDouble], null);
  }

  checkFestivalLighten(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalLighten);
  }

  private doCheckFestivalLighten() {
    const { activityData, featureData, profile } = GameData;
    // Needs both: a running activity and an offer not yet received. It becomes 1 or 0 in the next
    // line.
    const waits = activityData.isActivityRunning(LightenTemplate.ACTIVITY) && !profile.festivalData.isLightenReceived();
    featureData.getFeature(HOLIDAY).setTipNum(+waits);
  }

  private setLightenTemplate(offer: LightenRecord | null) {
    // Without an offer the field becomes null, and the pages are told all the same.
    GameData.profile.festivalData.lightenTemplate = offer && new LightenTemplate(offer);
    this.notify('LIGHTEN_TEMPLATE_REFRESH');
  }

  private setReceiveLightenAward({ awardList, lightenFeatures }: Answers[65308]) {
    this.answered('receiveLightenAward');
    // Has to precede the notification and the check of the dot, as both look at whether the offer
    // was received.
    Object.assign(GameData.profile.festivalData, {
      lightenTime: DateUtil.now(),
      lightenFeatures: lightenFeatures ?? [],
    });
    AwardResultView.alert({ awardList: AwardItem.generate(awardList) });
    this.notify('LIGHTEN_RECEIVE_REFRESH');
    this.checkFestivalLighten();
    // The features just finished may include tasks of the maze or the elf treasure, so those
    // services recount their own dots.
    this.getService(MazeService).checkMazeTip();
    this.getService(ElfService).checkQuestsElfTreasureTip();
  }

  getFestivalMoneyData(): void {
    this.rpc(REMOTE, 'getFestivalMoneyData');
  }

  receiveFestivalMoneyDailyAward(): void {
    // A second attempt on the same day gets a message instead of a request.
    if (GameData.profile.festivalData.isFestivalMoneyDailyReceived()) TipsView.showAlert('今日獎勵已領取');
    else this.rpcOnce(REMOTE, 'receiveFestivalMoneyDailyAward');
  }

  /** Somebody in a scene hands the player his envelope. */
  receiveFestivalMoney(pointId: number): void {
    // A point without an envelope for the player is ignored without a message.
    if (GameData.profile.festivalData.hasFestivalMoney(pointId))
      this.rpcOnce(REMOTE, 'receiveFestivalMoney', [pointId]);
  }

  checkFestivalMoneyTip(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalMoneyTip);
  }

  private doCheckFestivalMoneyTip() {
    const { activityData, featureData, profile } = GameData;
    const { festivalData: record } = profile;
    // Without a daily award in the record there is nothing to wait for, so the dot stays off even
    // though nothing was received.
    const waits = !!record.festivalMoneyDailyAward && !record.isFestivalMoneyDailyReceived();
    const feature = featureData.getFeature(MONEY);
    feature.setTipNum(+(activityData.isActivityRunning(MONEY_ACTIVITY) && waits));
    // Its page redraws on this, also when the number is the same.
    feature.update();
  }

  /** Without data nobody has an envelope any more. */
  protected setFestivalMoneyData(data: Answers[65309]) {
    const { festivalData: record } = GameData.profile;
    // Taken before the list is replaced, since those who lose their envelope are found nowhere
    // else afterwards.
    const before = Object.keys(record.festivalMoneyMap);
    record.setFestivalMoneyList(data?.voList ?? []);
    // Null here also switches the dot off, through doCheckFestivalMoneyTip.
    record.festivalMoneyDailyAward = data?.dailyAward ? AwardItem.create(data.dailyAward) : null;
    record.festivalMoneyDesc = data?.desc ?? '';
    record.festivalMoneyReceiveds = data?.receiveds ?? [];
    // Covers old and new owners, each once: with points 1 and 2 before and 2 and 3 now, it
    // refreshes 1, 2 and 3, so 1 can lose its mark and 3 can get one. Object keys are strings,
    // hence the plus.
    for (const id of new Set([...before, ...Object.keys(record.festivalMoneyMap)])) this.refreshFestivalMoneyNpc(+id);
    this.checkFestivalMoneyTip();
  }

  /** Whoever has an envelope bears a mark. */
  private refreshFestivalMoneyNpc(pointId: number) {
    // A point that is not found is skipped.
    GameData.pveData.getPvePoint(pointId)?.update();
  }

  private setFestivalMoneyDailyAward(awards: Goods[]) {
    this.answered('receiveFestivalMoneyDailyAward');
    // The client's clock marks the daily award as taken, and this has to happen before the dot is
    // checked below.
    GameData.profile.festivalData.festivalMoneyDailyAwardTime = DateUtil.now();
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkFestivalMoneyTip();
  }

  private setFestivalMoneySucc(pointId: number) {
    this.answered('receiveFestivalMoney', pointId);
    const { festivalData: record } = GameData.profile;
    // Noted before the refresh at the end, so that the redrawn point is seen as already emptied.
    record.festivalMoneyReceiveds = [...record.festivalMoneyReceiveds, pointId];
    const money = record.festivalMoneyMap[pointId];
    // The answer brings just the point, so the goods are looked up in the stored list. If the
    // envelope is no longer there, it still counts as received, but no award is shown.
    if (money) AwardResultView.alert({ awardList: AwardItem.generate(money.awards) });
    this.refreshFestivalMoneyNpc(pointId);
  }
}
