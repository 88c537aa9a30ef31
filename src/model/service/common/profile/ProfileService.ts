import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { type Answers, Facade, Service } from '@/core/mvc';
import { NETWORK_LOST } from '@/core/mvc/scripts';
import { AlertContext, AlertView, GameApp, GuideView, LoadingView, TipsView } from '@/core/ui';
import { clock, reportFault, Stage } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SoundUtil } from '@/media/SoundUtil';
import type { AgeClass } from '@/model/meta/account/Account';
import { GlobalInfo } from '@/model/meta/account/GlobalInfo';
import type { GrowthRecord } from '@/model/meta/festival/FestivalData';
import { GameData } from '@/model/meta/GameData';
import type { HeldRecord } from '@/model/meta/item/Item';
import { Profile, type ProfileRecord } from '@/model/meta/profile/Profile';
import { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import type { Fields, RecordOf, Updater } from '@/model/meta/Updater';
import type { WarriorRecord } from '@/model/meta/warrior/Warrior';
import type { PhotoRecord } from '@/model/meta/warrior/WarriorPhoto';
import { AccountService } from '@/model/service/common/account/AccountService';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { NetService } from '@/model/service/common/account/NetService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DialogueCmd, FcmAuthCmd, FcmTipCmd, MainCmd, SurfaceCmd } from '@/modules/common/commands';
import { NotWhiteCmd } from '@/modules/pve/commands';
import { page } from '@/platform/page';
import { SDKManager } from '@/platform/SDKManager';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/** Why the server turned a login down, when it gives no text of its own. */
const REFUSALS = {
  998: '伺服器尚未開放，請稍後再試！',
  1006: '伺服器尚未開放，請稍後再試！',
  1007: '伺服器暫停登入，請稍後再試！',
  993: '該伺服器已停止創建角色，請選擇其他伺服器！',
  994: '登入失敗，請稍後再試！',
  995: '登入失敗，請稍後再試！',
  999: '登入失敗，請稍後再試！',
  1010: '登入失敗，請稍後再試！',
  1001: '登入驗證失敗，請重新登入！',
  1002: '登入驗證失敗，請重新登入！',
  1003: '登入驗證失敗，請重新登入！',
  1004: '邀請碼錯誤！',
  1005: '帳號已被封禁，請聯絡客服！',
  1018: '帳號已被封禁，請聯絡客服！',
  1000: '您的帳號已在其他裝置登入！',
  990: '您已被移出伺服器！',
};
export type LoginRefusal = keyof typeof REFUSALS;
const BAD_LOGIN = 1001;
const FAILED = 994;
/** Logged in elsewhere, removed, banned: nobody comes back by himself. */
const FINAL_REFUSALS = [1000, 990, 1005, 1018];
/** The publisher's login counts no more, or not here. It would be refused each time: only a new start brings another one. */
const STALE_LOGIN = [1001, 1002, 1003];

const NOT_WHITE_GAME = 1;
const NEW_WARRIOR_POOL = 1;

/** Before every other callback of the new day: they rely on what this one opens. */
const FIRST = 2147483647;
const LOADING_STEP = 40;

type Areas = typeof GameData;

/** What comes with the role for each part of the player's data. */
export type AreaRecords = {
  [Name in keyof Areas as Areas[Name] extends Updater ? Name : never]?: RecordOf<Areas[Name]>;
};

/** What a new run or week empties, so that a record may leave it out. Other areas see to that themselves. */
const EMPTIED: AreaRecords = {
  areaArenaData: { myRank: 0, areaBestRank: 0 },
  battleData: { myBattlePreRank: 0, myBattlePreScore: 0, battleAwardPre: [] },
  contestData: { dailyLoginReceived: [] },
  giftData: { firstRechargeReceiveds: [] },
  openWeaponData: {
    dailyLoginReceived: [],
    mines: [],
    finds: [],
    openWeaponPassLevel: 0,
    openWeaponPassExp: 0,
    openWeaponPassBaseReceives: [],
    openWeaponPassHighReceives: [],
    buyHighOpenWeaponPass: false,
  },
};

/** All that the server knows of the role. */
interface RoleAnswer extends ProfileRecord {
  items?: HeldRecord[];
  warriors?: WarriorRecord[];
  warriorPhotos?: PhotoRecord[];
  areas?: AreaRecords;
}

declare module '@/core/mvc' {
  interface Answers {
    101: boolean; // whether payments are open
    102: AgeClass;
    103: Partial<GlobalInfo> & GrowthRecord; // what holds for the whole server
    105: number; // the weather
    /** The debug login has made an account. Its acceptance follows, so nothing is to be done. */
    800: null;
    // Refusals of a login. Each may bring a text for the player, in place of the client's own.
    990: string | null; // the player was removed from the server
    993: string | null; // no new roles here
    994: string | null; // the login has failed, for no reason that the player could mend
    995: string | null; // as 994
    998: string | null; // not open yet
    999: string | null; // as 994
    1000: string | null; // somebody else has logged in to the account
    1001: string | null; // no such account
    1002: string | null; // a wrong token
    1003: string | null; // no such server
    1004: string | null; // a wrong invitation code
    1005: string | null; // banned
    1006: string | null; // not open yet
    1007: string | null; // maintenance
    1010: string | null; // as 994
    1018: string | null; // banned
    992: null; // the key of the last login holds no more
    996: { id: number; name: string }; // the role has its name
    /** The login is accepted. */
    997: {
      id: number;
      quicklyLoginName: string;
      quicklyLoginTimeout: string;
      quicklyLoginKey: string;
    };
    1008: RoleAnswer; // the role
    1009: null; // all of the role has come
    1011: string | null; // the real name was refused
    1012: AgeClass;
    1013: string; // a random name
    1014: string | null; // the name is taken
    1015: string | null; // the name isn't allowed
    1032: number; // the profile's flags
    1037: number; // the fighting capacity
    1039: Fields<Profile>; // fields of the role that have changed
    1047: { id: number; name: string }; // the role is new: the publisher's SDK hears of it
    1201: null; // the cross-server area is online
    1202: null; // the cross-server area is offline
    2204: null; // the offer of a new hero is over
  }
  interface Notifications {
    EQUIP_CHAIN_RESULT_CLOSE: undefined;
    FCM_AUTH_SUCC: undefined;
    FC_UPDATE: { fc: number };
    FESTIVAL_CHANGE: undefined;
    LOGIN_ERROR: undefined;
    PROFILE_CREATE: undefined;
    PROFILE_RANDOM_NAME: string;
    PROFILE_UPDATE: undefined;
    TALENT_RESULT_VIEW_CLOSE: undefined;
  }
}

/** The player's role, from the accepted login to the first scene, and the small records that it keeps. */
export class ProfileService extends Service {
  /** How many checks waited when the player's data was complete; the last of them is `playCanStart`. */
  private callLaterCount = 0;
  /** The role was asked for, and hasn't come. */
  private lacksRole = false;
  /** A change of the fighting capacity that the player has not seen. */
  private fcChanged = false;
  /** Kind of tap → when one was last told of. */
  private readonly logCheck: Record<number, number> = {};

  override onRegister() {
    super.onRegister();
    for (const code of Object.keys(REFUSALS).map(Number) as LoginRefusal[]) {
      this.onRpc(code, (text) => this.setRefused(code, text));
    }
    this.onRpc(997, this.setProfileLoginResult);
    this.onRpc(992, this.setProfileDeviceError);

    this.onRpc(996, this.setProfileCreateSucc);
    this.onRpc(1047, this.setProfileCreateReport);
    this.onRpc(1013, this.setProfileRandomName);
    this.onRpc(1014, (text) => this.refuse('create', text || '角色名稱已存在！'));
    this.onRpc(1015, (text) => this.refuse('create', text || '角色名稱含有不允許的字元，請重新輸入！'));

    this.onRpc(102, this.setOpenFcm);
    this.onRpc(1011, (text) => this.refuse('auth', text || '實名認證失敗，請檢查後重試！'));
    this.onRpc(1012, this.setAuthSucc);

    this.onRpc(101, this.setOpenRecharge);
    this.onRpc(103, this.setGlobalInfo);
    this.onRpc(105, this.setGlobalWeather);
    this.onRpc(1201, this.setAreaOnline);
    this.onRpc(1202, this.setAreaOffline);

    this.onRpc(1008, this.setSelectProfile);
    this.onRpc(1009, this.setSelectProfileFinish);
    this.onRpc(1032, this.setProfileFlags);
    this.onRpc(1037, this.setProfileFcUpdate);
    this.onRpc(1039, this.setProfileUpdate);
    this.onRpc(2204, this.setWarriorNewClose);

    this.onNotify('SOCKET_CLOSE', this.onSocketClose);
    this.onNotify('DATA_RESET', this.stopWaiting);
    this.onNotify('EQUIP_CHAIN_RESULT_CLOSE', this.updateProfileFc);
    this.onNotify('TALENT_RESULT_VIEW_CLOSE', this.updateProfileFc);
  }

  override onInitialize() {
    super.onInitialize();
    AssetsUtil.checkPreLoadingList();
    DateUtil.onDaily(this, this.checkDaily, FIRST);
    this.checkMusicEnable();
    GameApp.getInstance().initFcm();
  }

  /** Asks for the player's data, once the sheets are loaded. */
  selectProfile(): void {
    const { id } = GameData.loginResult;
    // The connection was lost while the sheets came: the next login asks.
    if (!id || !Service.isConnected()) return;
    this.lacksRole = true;
    this.rpc('profileRO', 'selectProfile', [id]);
    this.getService(NetService).awaitLogin();
  }

  /** The main view opens, and the player stands in his scene. */
  init(reconnect = false): void {
    page.postAccessLog?.('onCreateProfileOrEnterScene', `fps=${Stage.frameRate}`);
    if (this.checkFcm()) {
      LoadingView.hide();
      return;
    }
    MainCmd.start();
    SurfaceCmd.start();
    if (GameData.account.isJuvenile() && !reconnect) FcmTipCmd.start();
    this.getService(QuestsStoryService).checkNameCreate(true);
    const isDue = ClientConfig.smallGameId > 0 && !ClientConfig.skipSmallGame;
    const game = isDue ? GameConfig.getSmallGameTemplate(ClientConfig.smallGameId) : null;
    if (game?.type === NOT_WHITE_GAME) {
      NotWhiteCmd.start(game);
      LoadingView.hide();
      return;
    }
    this.getService(PveService).checkEnterScene(reconnect);
    const { featureData } = GameData;
    if (featureData.selectedNavigate <= 0) featureData.setSelectedNavigate(FeatureId.SCENE);
    // Who has no name yet enters when he has been made.
    if (GameData.profile.name) SDKManager.enterGame();
    GameData.tryReconnect = 0;
  }

  /** True when the real-name rules keep the player out. He has been told then. */
  checkFcm(): boolean {
    const { account, featureData, uiStatus, profile } = GameData;
    if (account.isAdult()) return false;
    if (uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_FCM)) return true;
    if (account.isUnknown()) {
      this.onFcmHandler();
      return true;
    }
    const allowed = !featureData.isFeatureOpen(FeatureId.MINORS)
      ? '年滿18週歲玩家'
      : profile.isFcmTimeLimit()
        ? '週五、週六、週日及國家法定節假日20點-21點'
        : null;
    if (!allowed) return false;
    this.alertOnce(`您當前被禁止登入遊戲<br>防沉迷規定僅限<#g>${allowed}<#n>允許登入遊戲`, () => this.onFcmHandler());
    return true;
  }

  /** The player goes after the main quest by himself: no finger has to point at it any more. */
  finishQuestsGuide(quests: Quests): void {
    const { guide } = quests;
    if (!guide) return;
    quests.addGuideFlag(guide.flag);
    this.finishGuide(guide.id);
    GuideView.check();
  }

  /** Ends a step of a guide. With `check`, only while it is the one that the player sees. */
  finishGuide(templateId: number, check = true): void {
    const current = GuideView.current();
    const shown = current ? !check || current.id === templateId : !check && GameConfig.getGuideTemplate(templateId);
    if (shown) this.doFinishGuide(templateId);
  }

  /** Shows a guide's dialogue, once for each player. */
  showGuideDialogue(id: number): void {
    if (GameData.profile.simpleData.isGuideDialogueFinish(id)) return;
    DialogueCmd.start(DialogueContext.create([id]));
  }

  finishGuideDialogue(ids: number[]): void {
    const { simpleData } = GameData.profile;
    const fresh = ids.filter((id) => !simpleData.isGuideDialogueFinish(id));
    if (!fresh.length) return;
    simpleData.guideDialogues = [...simpleData.guideDialogues, ...fresh];
    this.rpc('profileRO', 'finishGuideDialogue', [fresh]);
  }

  /** Plays the dialogues that wait, one after another. */
  checkShowDialogue(): void {
    if (GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE)) return;
    const id = GameData.profile.simpleData.waitShowDialogues.shift();
    if (id !== undefined) DialogueCmd.start(DialogueContext.create([id], () => this.checkShowDialogue()));
  }

  /** Shows how the fighting capacity has changed, once the screen that raised it has closed. */
  updateProfileFc(): void {
    if (!this.fcChanged) return;
    this.fcChanged = false;
    this.notify('FC_UPDATE', { fc: GameData.profile.fc });
  }

  /** Ends the offer of a new hero when it is used up or its days are over. */
  closeNewWarrior(): void {
    const pool = GameData.lotteryData.lotteryDic[NEW_WARRIOR_POOL];
    if (!pool || GameData.profile.simpleData.warriorNewClosed) return;
    const { days, count } = pool.getTemplate();
    const inTime = days < 0 || GameData.profile.getCreateDay() < days;
    if (!inTime || pool.lotteryCount >= count) this.rpc('profileRO', 'closeNewWarrior');
  }

  /** Tells the operator which buttons are used, by players who are still new to the game and not too often. */
  logProfileClick(type: number, extraId = 0, extraName = ''): void {
    const template = GameConfig.getLogClickTypeTemplate(type);
    if (!template) return;
    const { levelReq, openDay, checkTime } = template;
    const isOld =
      (levelReq > 0 && GameData.profile.level > levelReq) ||
      (openDay > 0 && GameData.globalInfo.getOpenDay() > openDay);
    const now = DateUtil.now();
    if ((isOld && !ClientConfig.debug) || (this.logCheck[type] ?? 0) + checkTime * 1000 > now) return;
    this.logCheck[type] = now;
    this.rpc('profileRO', 'logProfileClick', [type, extraId, extraName]);
  }

  /** The connection failed: the player can log in again. */
  setProfileLoginRefresh(): void {
    const inMiniGame = ClientConfig.isZkWxGame() || ClientConfig.isWmWxGame() || ClientConfig.isTTMiniGame();
    const restarts = !inMiniGame || typeof page.wx?.restartMiniProgram === 'function';
    const text = restarts ? NETWORK_LOST : '網路連接失敗，請關閉遊戲重新打開！';
    LoadingView.hide();
    this.alertOnce(text, () => this.getService(AccountService).doLogin(), ClientConfig.recordData ? '' : '重新登入');
  }

  private setProfileLoginResult(result: Answers[997]) {
    this.getService(NetService).loginAnswered();
    GameData.loginResult = { id: result.id };
    GameData.quicklyLoginName = result.quicklyLoginName;
    GameData.quicklyLoginTimeout = result.quicklyLoginTimeout;
    GameData.quicklyLoginKey = result.quicklyLoginKey;
    GameData.firstLoad = !GameData.reconnect;
    this.getService(GameAppService).loadConfig();
  }

  /** The key of the last login holds no more: the next way in is tried. */
  private setProfileDeviceError() {
    const hadKey = GameData.quicklyLoginKey !== '';
    GameData.quicklyLoginName = GameData.quicklyLoginTimeout = GameData.quicklyLoginKey = '';
    if (hadKey) this.getService(AccountService).doReconnect();
    else this.setRefused(BAD_LOGIN, null);
  }

  private setRefused(code: LoginRefusal, ownText: unknown) {
    const text = typeof ownText === 'string' && ownText ? ownText : REFUSALS[code];
    const { inited, reconnect, uiStatus } = GameData;
    if (FINAL_REFUSALS.includes(code) && (inited || reconnect)) {
      this.getService(NetService).close();
      uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_REFUSED);
      LoadingView.hide();
      this.alertOnce(text, () => SDKManager.reload(), '重新登入');
      this.notify('LOGIN_ERROR');
    } else {
      // Who went straight in gets the server screen now, which no question outlasts: his next try brings it.
      const isOwnTry = reconnect || GameData.isBeforeLogin();
      this.getService(AccountService).loginFailed();
      if (isOwnTry && ClientConfig.userInfo && STALE_LOGIN.includes(code)) this.offerNewLogin(text);
      else TipsView.showAlert(text);
    }
  }

  /** What has a code of its own frees the waiting button like every other refusal. */
  private refuse(method: string, text: string) {
    TipsView.showAlert(text);
    this.notify('REQUEST_REFUSED', { object: 'profileRO', method, text });
  }

  private setProfileCreateSucc({ name }: Answers[996]) {
    GameData.profile.name = name;
    GameData.profile.update();
    this.notify('PROFILE_CREATE');
  }

  private setProfileCreateReport() {
    SDKManager.createProfile();
    SDKManager.enterGame();
  }

  private setProfileRandomName(name: string) {
    this.notify('PROFILE_RANDOM_NAME', name);
  }

  private setOpenFcm(age: AgeClass) {
    GameData.account.ageClass = age;
    GameData.account.update();
  }

  private setAuthSucc(age: AgeClass) {
    this.setOpenFcm(age);
    this.notify('FCM_AUTH_SUCC');
  }

  private onFcmHandler() {
    LoadingView.hide();
    FcmAuthCmd.start();
  }

  private setOpenRecharge(open: boolean) {
    const { globalInfo } = GameData;
    if (open) globalInfo.addFlag(GlobalInfo.FLAG_PAY_OPEN);
    else globalInfo.removeFlag(GlobalInfo.FLAG_PAY_OPEN);
    globalInfo.update();
  }

  private setGlobalInfo(record: Answers[103]) {
    const { globalInfo } = GameData;
    const { festival, festivalLinkage } = globalInfo;
    // The whole record tells the server's first day. What it leaves out is over; a part of it says nothing of the rest.
    const over = record.openTime ? { festival: 0, festivalLinkage: '', contestType: 0 } : {};
    // Another contest asks for neither the bow nor the crops of the last one.
    const asked = record.openTime || record.contestType ? { huntContestBow: 0, farmContestPlantType: 0 } : {};
    globalInfo.setData({ ...over, ...asked, ...record });
    GameData.festivalData.setGrowth(record);
    globalInfo.update();
    if (festival !== globalInfo.festival || festivalLinkage !== globalInfo.festivalLinkage) {
      this.notify('FESTIVAL_CHANGE');
    }
    if (GameData.inited) GameData.featureData.openFeatureList();
  }

  private setGlobalWeather(weather: number) {
    GameData.globalInfo.weather = weather;
    GameData.globalInfo.update();
  }

  private setAreaOnline() {
    GameData.globalInfo.areaOnline = true;
    GameData.globalInfo.update();
  }

  private setAreaOffline() {
    GameData.globalInfo.areaOnline = false;
    GameData.globalInfo.update();
  }

  private setSelectProfile(record: RoleAnswer) {
    GameData.itemData.setItems(record.items ?? []);
    GameData.warriorData.setWarriors(record.warriors ?? [], record.warriorPhotos ?? []);
    // Days may have passed since the connection was lost, and what is 0 or empty by now may be left out.
    if (GameData.reconnect) for (const own of [GameData.profile, GameData.festivalData]) own.dropValues();
    GameData.profile.setData(record);
    // Nothing to find back is no record at all.
    for (const [name, data] of Object.entries({ resFindData: [], ...record.areas })) {
      // An activity that rests may have none.
      if (data) fillArea(name as keyof AreaRecords, data);
    }
    GameData.profile.update();
    if (record.id) this.lacksRole = false;
  }

  /** All data has come: every service starts, and play begins when their checks have run. */
  private setSelectProfileFinish() {
    const { reconnect } = GameData;
    this.getService(NetService).loginAnswered();
    if (this.lacksRole) {
      reportFault('no role with an id has come in 1008 before 1009', 'login');
      this.setRefused(FAILED, null);
      return;
    }
    GameData.inited = true;
    GameData.featureData.openFeatureList();
    Facade.initializeServices();
    GameData.firstLoad = false;
    GameData.reconnect = false;
    this.waitForChecks(reconnect);
    this.notify('DATA_INIT');
    if (reconnect) this.notify('RECONNECTED');
  }

  private waitForChecks(reconnect: boolean) {
    this.stopWaiting();
    CallLater.add(this, this.playCanStart);
    this.callLaterCount = CallLater.list.length;
    CallLater.fast = true;
    clock.loop(null, LOADING_STEP, this, this.checkCallLater, [reconnect]);
  }

  /** A mark in the list of checks: when it has left, all before it have run. */
  private playCanStart() {}

  private checkCallLater(reconnect: boolean) {
    const waiting = CallLater.list.findIndex((call) => call.fn === this.playCanStart);
    if (waiting < 0) {
      this.stopWaiting();
      this.init(reconnect);
    } else if (GameData.tryReconnect === 0) {
      LoadingView.show(this.callLaterCount - waiting, this.callLaterCount, '正在初始化角色數據...');
    }
  }

  private stopWaiting() {
    clock.clear(null, this, this.checkCallLater);
    CallLater.fast = false;
    const list = CallLater.list;
    const mark = list.findIndex((call) => call.fn === this.playCanStart);
    if (mark >= 0) list.splice(mark, 1);
  }

  private onSocketClose() {
    this.stopWaiting();
    GameData.profile.commonData.ejectedFeature = null;
  }

  private checkDaily() {
    GameData.profile.dailyOnlineTime = 0;
    GameData.featureData.openFeatureList();
    this.getService(FeatureService).checkFeatureForeshow();
  }

  private setProfileFlags(flags: number) {
    GameData.profile.setData({ flags });
  }

  private setProfileFcUpdate(fc: number) {
    GameData.profile.fc = fc;
    GameData.profile.update();
    this.fcChanged = true;
    if (!GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP)) this.updateProfileFc();
  }

  private setProfileUpdate(fields: Fields<Profile>) {
    const { profile } = GameData;
    const { level } = profile;
    profile.change(fields);
    if (profile.level !== level) {
      profile.event('PROFILE_LEVEL_UPDATE');
      GameData.featureData.openFeatureList();
    }
    this.notify('PROFILE_UPDATE');
  }

  private setWarriorNewClose() {
    GameData.profile.simpleData.warriorNewClosed = true;
    GameData.featureData.openFeatureList();
    GameData.profile.simpleData.update();
  }

  private doFinishGuide(templateId: number) {
    const { simpleData } = GameData.profile;
    const group = ProfileSimpleData.getGuideGroup(templateId);
    simpleData.guide[group] = (simpleData.guide[group] ?? 0) + 1;
    this.rpc('profileRO', 'finishGuide', [group]);
    if (group === ProfileSimpleData.getGuideGroup(GuideView.pathGuideTemplateId)) GuideView.finishPathGuide();
    GuideView.check(false);
    const dialogue = GameConfig.getGuideTemplate(group)?.dialogue ?? 0;
    if (dialogue <= 0) return;
    simpleData.waitShowDialogues.push(dialogue);
    this.checkShowDialogue();
  }

  /** Music and sounds as the player has switched them. Their volumes belong to the device. */
  private checkMusicEnable() {
    const { profile } = GameData;
    SoundUtil.muteMusic(!profile.hasSettingFlag(Profile.SETTING_MUSIC));
    SoundUtil.muteSound(!profile.hasSettingFlag(Profile.SETTING_SOUND));
  }

  /** He may as well close it, and choose another server. */
  private offerNewLogin(text: string) {
    const context = new AlertContext(text, () => SDKManager.reload(), false, 'center');
    context.singleton = true;
    context.yesLabel = '重新登入';
    AlertView.alert(context);
  }

  private alertOnce(text: string, yes: () => void, yesLabel = '') {
    AlertView.alert(AlertContext.onlyWay(text, yes, yesLabel));
  }
}

/** A record that can't be read costs the player this part alone. */
function fillArea(name: keyof AreaRecords, record: object) {
  const area: { setData(record: object): void } = GameData[name];
  try {
    area.setData(name in EMPTIED ? { ...EMPTIED[name], ...record } : record);
  } catch (fault) {
    reportFault(fault, `the role's ${name}`);
  }
}
