/*
 * Looks after two login festivals, a long and a short one, with one set of methods that take the
 * festival as an argument. Its FestivalLogin object holds both the state and the rules, meaning
 * the ids and the names of its requests. A run starts at day 1, the state is checked with the
 * server once, and from then on the dot is worked out on the client. The list of days is a
 * separate request, made when it is needed.
 */
import { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView, type Goods } from '@/core/ui';
import type { FestivalLogin, LoginTemplate } from '@/model/meta/festival/FestivalLogin';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { FestivalEventService, REMOTE } from './FestivalEventService';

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
    // Each for the long festival and for the short one
    65301: LoginState;
    65302: LoginState;
    65303: LoginTemplate[] | null;
    65304: LoginTemplate[] | null;
    65305: LoginAward;
    65306: LoginAward;
  }
  interface Notifications {
    /** Its days have come. */
    FESTIVAL_LOGIN_DAYS: FestivalLogin;
  }
}

/** The festivals of logging in. */
export class FestivalLoginService extends FestivalEventService {
  override onRegister() {
    // The handlers below keep these two objects for good, so they have to be filled anew, not
    // replaced in festivalData.
    const { sevenLogin: seven, threeLogin: three } = GameData.festivalData;
    super.onRegister();
    this.onRpc(65301, (state) => this.setLoginState(seven, state));
    this.onRpc(65302, (state) => this.setLoginState(three, state));
    this.onRpc(65303, (list) => this.setLoginTemplates(seven, list ?? []));
    this.onRpc(65304, (list) => this.setLoginTemplates(three, list ?? []));
    this.onRpc(65305, (award) => this.setLoginAward(seven, award));
    this.onRpc(65306, (award) => this.setLoginAward(three, award));
    for (const login of this.logins) {
      const check = () => this.checkLogin(login);
      // Start resets the run. Stop needs just the check, which clears up by itself when the
      // activity is not running.
      this.onActivity(login.rules.activityId, { start: () => this.startLogin(login), stop: check });
    }
  }

  override onInitialize() {
    // What was asked for before a reconnect may never have come.
    for (const login of this.logins) forgetLogin(login);
    super.onInitialize();
  }

  private get logins(): FestivalLogin[] {
    const { sevenLogin, threeLogin } = GameData.festivalData;
    return [sevenLogin, threeLogin];
  }

  protected renew(): void {
    for (const login of this.logins) this.checkLogin(login);
    this.onDaily();
  }

  /** The days are counted from the launch, so that those without the player are not lost. */
  protected override onDaily(): void {
    for (const login of this.logins) {
      const activity = GameData.activityData.getActivity(login.rules.activityId);
      // Today's date in lastTime means that the day is already counted, so repeated calls do
      // nothing.
      if (!activity?.isRunning() || DateUtil.isToday(login.lastTime)) continue;
      login.lastTime = DateUtil.now();
      login.day = activity.getPassDay();
      login.update();
      this.checkLogin(login);
    }
  }

  /** Asks for the days, once a run unless they have got lost. */
  getLoginTemplateList(login: FestivalLogin): void {
    // If the flag is set but the list is empty, the request is sent again; with both present
    // nothing happens.
    if (login.isInit && login.templates.length) return;
    login.isInit = true;
    this.rpcOnce(REMOTE, login.rules.requests.list);
  }

  receiveLoginAward(login: FestivalLogin, template: LoginTemplate): void {
    if (login.canReceive(template)) this.rpcOnce(REMOTE, login.rules.requests.award, [template.id]);
  }

  private startLogin(login: FestivalLogin) {
    forgetLogin(login);
    // With lastTime set to now, onDaily does not count the first day a second time.
    Object.assign(login, { lastTime: DateUtil.now(), day: 1, received: [] });
    login.update();
    this.checkLogin(login);
  }

  private checkLogin(login: FestivalLogin) {
    const { activityId, featureId, requests } = login.rules;
    const feature = GameData.featureData.getFeature(featureId);
    if (!GameData.activityData.isActivityRunning(activityId)) {
      // Zero is not today, so the next run is counted from its first call on.
      login.lastTime = 0;
      forgetLogin(login);
      feature.setTipNum(0);
    } else if (login.isChecked) feature.setTipNum(+login.hasAward);
    else {
      // Set before the request, so further checks do not send it again. The answer comes to
      // setLoginState, which calls this method once more, and then the dot is set from hasAward.
      login.isChecked = true;
      this.rpc(REMOTE, requests.check);
    }
  }

  private setLoginState(login: FestivalLogin, { day, receiveds, templates }: LoginState) {
    // A day that is missing or 0 leaves the client's own count in place.
    if (day) login.day = day;
    login.received = receiveds ?? [];
    login.templates = templates ?? [];
    login.update();
    this.checkLogin(login);
  }

  private setLoginTemplates(login: FestivalLogin, templates: LoginTemplate[]) {
    this.answered(login.rules.requests.list);
    login.templates = templates;
    // The notification carries the festival, so listeners can tell the two apart.
    this.notify('FESTIVAL_LOGIN_DAYS', login);
    this.checkLogin(login);
  }

  private setLoginAward(login: FestivalLogin, { id, awards }: LoginAward) {
    this.answered(login.rules.requests.award, id);
    // An answer that comes twice lists the id once, though the award is shown each time.
    if (!login.received.includes(id)) {
      login.received = [...login.received, id];
      login.update();
    }
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkLogin(login);
  }
}

/**
 * With both flags down, the next check and the next request for the list go to the server again.
 */
function forgetLogin(login: FestivalLogin): void {
  login.isChecked = login.isInit = false;
}
