/*
 * Runs one activity for the player: ore in the scenes, an exchange for it, a pass, login awards
 * and packs. Requests leave through rpc or rpcOnce, and the server's numbered answers reach the
 * handlers that onRegister binds. Those handlers write into GameData, mostly into openWeaponData
 * and the profile's exchange record, show the awards and ask for a recount of the feature tips.
 * The recounts go through CallLater and read GameData afresh, so state has to be written before or
 * together with the request for a count. Requests that can be judged from local data are checked
 * first and dropped quietly when they cannot succeed.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { OpenMineTypeTemplate } from '@/conf/activity/OpenMineTypeTemplate';
import { Channel } from '@/conf/ChannelConstants';
import { ChatConstants } from '@/conf/ChatConstants';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP, WEAPON_ORE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { type Answers, Facade, type Notice, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, MenuContext, MenuView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import type { OpenPassRecord } from '@/model/meta/activity/OpenWeaponData';
import type { MineFind, MineRecord } from '@/model/meta/activity/OpenWeaponMine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Updater } from '@/model/meta/Updater';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { OpenMineShareFriendCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const REMOTE = 'openWeaponRO';
const PACKS = 151;
/**
 * Serves two ends: it is the name of the text link that onInitialize registers and the kind of
 * path that QuestsPathService is asked to walk, so both must keep the same word.
 */
const MINE_PATH = 'openMinePath';
/** The front page and the mines: behind them the hero goes to dig. */
const TOLD_BY = [FeatureId.OPEN_WEAPON, FeatureId.OPEN_WEAPON_MINES];

/** How long an ordinary find shows. */
const FIND_SECONDS = 10;
const MENU_GAP = 8;

/**
 * The fields are optional because an answer may carry a part of them. setExchangeSucc keeps the
 * stored value for a missing one, while resetExchangeData puts a starting value in its place.
 */
interface Exchanged {
  openWeaponExchangeConsume?: number;
  openWeaponExchangeReceiveds?: Record<number, number>;
  openWeaponExchangeUnlock?: number;
  awardList?: Goods[];
}

/**
 * The two lists hold the levels taken so far, not just the new ones: setReceivePassLevelAward
 * finds the new ones by comparing them with what is stored.
 */
interface PassAnswer {
  passBaseReceives?: number[];
  passHighReceives?: number[];
  awardList?: Goods[];
}

/**
 * Merged into the interfaces of the core module, so that a handler's parameter is checked against
 * the payload of its message number and a notice against its name.
 */
declare module '@/core/mvc' {
  interface Answers {
    44001: Exchanged | null;
    44002: Exchanged | null; // another run has begun
    44020: MineRecord[] | null;
    44021: MineFind;
    44031: number[] | null; // the login awards that were taken, in another run
    44032: number; // the login award that was taken
    44040: PassAnswer;
    44041: PassAnswer & { passLevel: number }; // levels were bought
    44042: PassAnswer & { passLevel: number; buyHighPass: boolean };
    44043: { passExp?: number; passLevel?: number }; // the level, when that has changed
    44044: null; // the packs have changed
    44045: number; // the pack that was bought, by its shop item
  }
  interface Notifications {
    OPEN_WEAPON_ACTIVITY_STOP: undefined;
    OPEN_WEAPON_PASS_BUY_HIGH: undefined;
    OPEN_WEAPON_PASS_LEVEL_BUY_SUCC: undefined;
    OPEN_WEAPON_PASS_REFRESH: undefined;
    OPEN_WEAPON_PASS_REFRESH_QUESTS_TIP: undefined;
  }
}

/** The hunt for the divine weapon: ore in the scenes, its exchange, the pass, login awards and packs. */
export class OpenWeaponService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(44001, this.setExchangeSucc);
    this.onRpc(44002, this.resetExchangeData);
    this.onRpc(44020, this.setMineListRefresh);
    this.onRpc(44021, this.setMinePick);
    this.onRpc(44031, this.resetDailyLogin);
    this.onRpc(44032, this.setDailyLoginAward);
    this.onRpc(44040, this.setReceivePassLevelAward);
    this.onRpc(44041, this.setBuyPassLevel);
    this.onRpc(44042, this.setBuyHighPass);
    this.onRpc(44043, this.setPassExp);
    this.onRpc(44044, this.checkOpenWeaponGift);
    this.onRpc(44045, this.setOpenWeaponGiftReceive);
    // Just the start is bound here. The stop comes as a notice that may concern another activity
    // too, so onActivityStop has to compare the id.
    this.onActivity(ActivityId.OPEN_WEAPON, { start: this.onActivityStart });
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('OPEN_WEAPON_PASS_QUESTS_UPDATE', this.checkPassTip);
  }

  override onInitialize() {
    super.onInitialize();
    // A link hands over its id as text; the plus turns it into the number that the path needs.
    TextUtil.registerLink(MINE_PATH, (id) => this.pathToMine(+id));
    DateUtil.onDaily(this, this.onDaily);
    // The objects are looked up now rather than when the class is built, and the checks are passed
    // with this as their owner because they are unbound methods.
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    // The exchange list is renewed before its tip is asked for, since the count runs over that
    // list.
    GameData.openWeaponData.renewExchange();
    this.checkOpenWeaponExchangeTip();
    this.checkPassTip();
    this.onDaily();
  }

  /**
   * Pairs a source of change with the check that depends on it: the digs left decide the mine tip,
   * the ore decides what can be exchanged. A further dependency needs just another pair.
   */
  private getWatched(): [Updater, () => void][] {
    const { profile, itemData } = GameData;
    return [
      [profile.getCd(CounterId.MINE_DIGS), this.checkOpenWeaponMineTip],
      [itemData.getDefaultItem(WEAPON_ORE), this.refreshOpenWeaponData],
    ];
  }

  /**
   * An activity that is not there at all counts as not running, as the double negation turns
   * undefined into false.
   */
  private get isRunning(): boolean {
    return !!GameData.activityData.getActivity(ActivityId.OPEN_WEAPON)?.isRunning();
  }

  /**
   * Also called on initialising and when the activity starts, so it must stand being run several
   * times a day. It recounts from the present state and adds nothing up.
   */
  private onDaily() {
    this.checkDailyLogin();
    this.checkOpenWeaponMineTip();
    this.checkOpenWeaponGift();
  }

  private onActivityStart() {
    // Clears the pass of the run before. The exchange, the mines and the login awards are not
    // touched here, because they get their new state from messages of their own (44002, 44020 and
    // 44031).
    this.resetPassData();
    this.onDaily();
  }

  /** Whoever has a screen of the hunt open reads it, also where that waits behind his way to the ore. Then they close. */
  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    if (activity.id !== ActivityId.OPEN_WEAPON) return;
    const news = AlertContext.onlyWay('神兵活動已結束', () => this.notify('OPEN_WEAPON_ACTIVITY_STOP'));
    // The question whether a screen listens is put inside the callback, so it is answered when the
    // message is about to show and not when the activity stops. A player who has closed the
    // screens by then gets no message.
    afterBanner('openWeaponStop', () => Facade.isHeard('OPEN_WEAPON_ACTIVITY_STOP') && AlertView.alert(news));
    // If the activity reports itself as running after all, the pass and the mines are kept;
    // clearing them would wipe the state of that run.
    if (activity.isRunning()) return;
    this.resetPassData();
    // Goes through the handler of the server's list, so that the scene, the listeners and the tip
    // follow just as they do for an empty answer.
    this.setMineListRefresh([]);
  }

  /**
   * Sends nothing for an unknown ware, one that is used up, a count above what is left or too
   * little ore. With 3 left and a count of 5, 5 <= 3 fails and the call ends without a message.
   */
  exchange(templateId: number, count: number): void {
    const ware = GameData.openWeaponData.exchangeMap[templateId];
    if (ware?.hasBuyCount() && count <= ware.left && ware.hasEnoughConsume(count)) {
      this.rpcOnce(REMOTE, 'exchange', [templateId, count]);
    }
  }

  /** Brings the floors up to what was spent. A screen that waits for a new one says when. */
  showNewFloors(): void {
    const { openWeaponData: hunt } = GameData;
    // setExchangeSucc raises this flag when a floor opens; it is lowered here, at the moment the
    // floors are really brought up to date.
    hunt.newFloorUnlock = false;
    hunt.renewExchange();
    this.checkOpenWeaponExchangeTip();
  }

  /**
   * Hands the count to CallLater instead of calling it. The method goes along unbound, which is
   * why this is passed beside it.
   */
  checkOpenWeaponExchangeTip(): void {
    CallLater.add(this, this.doCheckExchangeTip);
  }

  /** The player has more ore, or less. */
  refreshOpenWeaponData(): void {
    // The wares are updated first because whether they can be paid for depends on the ore that has
    // just changed.
    for (const ware of GameData.openWeaponData.exchangeList) ware.update();
    this.checkOpenWeaponExchangeTip();
  }

  /** Only what has changed comes along. */
  private setExchangeSucc(exchanged: Exchanged | null) {
    // Comes before the test for null, so that an answer without content settles the request as
    // well.
    this.answered('exchange');
    if (!exchanged) return;
    const { awardList, openWeaponExchangeUnlock: unlock } = exchanged;
    const { openWeaponData: hunt, profile } = GameData;
    const { openWeaponExchanges: record } = profile.activityData;
    // The ?? lets a 0 from the server through and falls back just for a missing field: with 120
    // stored, an answer of 0 stores 0, and an answer without the field leaves 120.
    record.openWeaponExchangeConsume = exchanged.openWeaponExchangeConsume ?? record.openWeaponExchangeConsume;
    record.openWeaponExchangeReceiveds = exchanged.openWeaponExchangeReceiveds ?? record.openWeaponExchangeReceiveds;
    // A missing or zero unlock is no news, nor is the floor already stored. With 2 stored, an
    // unlock of 3 gives true and an unlock of 2 gives false. The comparison must precede the
    // assignment below.
    const isNewFloor = !!unlock && unlock !== record.openWeaponExchangeUnlock;
    if (isNewFloor) {
      record.openWeaponExchangeUnlock = unlock;
      hunt.newFloorUnlock = true;
    }
    if (awardList) AwardResultView.alert({ awardList });
    // Gets false when a floor has just opened. The full renewal, without an argument, then waits
    // for showNewFloors.
    hunt.renewExchange(!isNewFloor);
    this.checkOpenWeaponExchangeTip();
  }

  /** Another run begins on the first floor, unless the server knows better. */
  private resetExchangeData(begun: Exchanged | null) {
    // Writes into the existing record instead of replacing it, so whoever holds that object sees
    // the new run. A null answer gives consume 0, no receiveds and unlock 1.
    Object.assign(GameData.profile.activityData.openWeaponExchanges, {
      openWeaponExchangeConsume: begun?.openWeaponExchangeConsume ?? 0,
      openWeaponExchangeReceiveds: begun?.openWeaponExchangeReceiveds ?? {},
      openWeaponExchangeUnlock: begun?.openWeaponExchangeUnlock ?? 1,
    });
    // Another run does not wait for a screen to reveal its floor: the flag is lowered and the list
    // renewed at once.
    this.showNewFloors();
  }

  private doCheckExchangeTip() {
    // A ware counts when its floor is open, purchases are left and the ore is enough for the
    // default count. The tip shows the number of such wares, not how often they could be bought.
    const due = GameData.openWeaponData.exchangeList.filter(
      (ware) => ware.isUnlock() && ware.hasBuyCount() && ware.hasEnoughConsume(),
    );
    this.setTip(FeatureId.OPEN_WEAPON_EXCHANGE, due.length);
  }

  /**
   * Sent without a check of the digs or the place. setMinePick settles it by the id of the mine.
   */
  pickMine(id: number): void {
    this.rpcOnce(REMOTE, 'pickMine', [id]);
  }

  /** The walk to a scene, and in it on to the nearest ore that the player has not dug. */
  pathToMines(sceneId: number): void {
    // Kept as a callback because the nearest ore is measured from where the hero stands in the
    // scene, which is known after he has arrived. It starts a second path, with the same screens
    // told of it.
    const digThere = () => this.pathToNearest(sceneId);
    this.getService(QuestsPathService).startPath('pveScene', sceneId, null, digThere, TOLD_BY);
  }

  /** The player chooses whom he tells of it. */
  shareMine(mineId: number): void {
    // Without a clan the id is not above 0 and the array stays empty; spread into the entries it
    // adds nothing, so the menu has two entries instead of three.
    const clan =
      GameData.profile.clanId > 0 ? [new MenuContext('仙 盟', () => this.shareMineTo(mineId, Channel.CLAN))] : [];
    const entries = [
      new MenuContext('世 界', () => this.shareMineTo(mineId, Channel.WORLD)),
      ...clan,
      new MenuContext('好 友', () => OpenMineShareFriendCmd.start(mineId)),
    ];
    MenuView.open(entries, undefined, undefined, MENU_GAP);
  }

  doShareToFriend(profileId: number, mineId: number): void {
    // checkShare starts a new waiting time when it passes, so it is called right before sending
    // and not merely to ask.
    if (this.checkShare()) this.rpc(REMOTE, 'shareMineToFriend', [profileId, mineId]);
  }

  /** News come no faster than what players show in the chat. */
  checkShare(show = true): boolean {
    const { chatData } = GameData;
    // Milliseconds still to wait; 0 or less means that the share may go. If a wait of 10000 had
    // 7500 behind it, rest would be 2500, and rounding up tells the player 3 seconds, so the text
    // does not show 0 while he is still held back.
    const rest = chatData.lastShowItemTime + ChatConstants.SHOW_WAIT - DateUtil.now();
    if (rest > 0) {
      const text = '你發言太快啦，喝杯茶休息一下吧，還有{0}秒！';
      TipsView.showAlert(GameResource.fill(text, Math.ceil(rest / 1000)));
      return false;
    }
    // The same stamp is read at the next call, so a successful check blocks the following one for
    // the length of the wait.
    chatData.lastShowItemTime = DateUtil.now();
    // The show flag silences just the message of success; a refusal is told in either case.
    if (show) TipsView.showAlert('分享成功！');
    return true;
  }

  checkOpenWeaponMineTip(): void {
    CallLater.add(this, this.doCheckMineTip);
  }

  private shareMineTo(mineId: number, channel: number) {
    if (this.checkShare()) this.rpc(REMOTE, 'shareMine', [mineId, channel]);
  }

  private pathToMine(id: number) {
    this.getService(QuestsPathService).goTo(MINE_PATH, id);
  }

  private pathToNearest(sceneId: number) {
    const { openWeaponData, pveData } = GameData;
    // Without a current scene or a hero in it, the distances are measured from the point 0, 0.
    const { x = 0, y = 0 } = pveData.currScene?.role ?? {};
    // Straight-line distance, without regard to obstacles: a mine 3 to the side and 4 down is 5
    // away.
    const away = ({ x: mineX, y: mineY }: { x: number; y: number }) => Math.hypot(mineX - x, mineY - y);
    const [nearest] = openWeaponData
      .getMineList(sceneId)
      .sort((a, b) => away(a.getPointTemplate()) - away(b.getPointTemplate()));
    // An empty list leaves nearest undefined, and the hero stays where he is.
    if (nearest) this.getService(QuestsPathService).startPath(MINE_PATH, nearest.id, null, null, TOLD_BY);
  }

  private setMineListRefresh(mines: MineRecord[] | null) {
    const { openWeaponData: hunt, pveData } = GameData;
    // The data is set before the scene and the listeners are told, because they are to see the new
    // list. Null stands for no mines.
    hunt.setMines(mines ?? []);
    pveData.currScene?.updateMines();
    hunt.event('E_MINE_LIST_UPDATE');
    this.checkOpenWeaponMineTip();
  }

  private setMinePick(find: MineFind) {
    const { openWeaponData: hunt, pveData } = GameData;
    const { mineId } = find;
    this.answered('pickMine', mineId);
    // The find is added first, and its mine is reached through the object that addFind returns. If
    // the mine or its type is unknown, no award shows, but the records, the scene and the tip
    // below are still refreshed.
    const type = hunt.addFind(find).getMine()?.getTypeTemplate();
    if (type) {
      // A big find offers a button to share its place and has no countdown; another one gets a
      // countdown of FIND_SECONDS and no button.
      const isBig = type.type === OpenMineTypeTemplate.TYPE_BIG;
      const text = isBig ? '恭喜開採到了{0}，可以分享位置給他人' : '恭喜開採到了{0}';
      AwardResultView.alert({
        awardList: type.awardItems,
        notMerge: true,
        content: GameResource.fill(text, type.name),
        ...(isBig ? { showShare: true, shareHandler: () => this.shareMine(mineId) } : { countDown: FIND_SECONDS }),
      });
    }
    hunt.event('E_RECORD_LIST_UPDATE');
    pveData.currScene?.updateMines();
    this.checkOpenWeaponMineTip();
  }

  private doCheckMineTip() {
    // The tip is 1 or 0, not a number of mines: 3 digs and 12 mines give 1, while 0 digs or an
    // empty list give 0. The list is taken without a scene id here, unlike in pathToNearest.
    const isDue =
      GameData.profile.getCd(CounterId.MINE_DIGS).getValue() > 0 && GameData.openWeaponData.getMineList().length > 0;
    this.setTip(FeatureId.OPEN_WEAPON_MINES, +isDue);
  }

  /** What is not due stays where it is. */
  receiveOpenWeaponDailyLogin(id: number): void {
    // Asks the same list that feeds the tip, so what the tip counts and what can be taken agree.
    if (this.getDueLogins().some((login) => login.id === id)) {
      this.rpcOnce(REMOTE, 'receiveOpenWeaponDailyLogin', [id]);
    }
  }

  checkDailyLogin(): void {
    const { activityData, openWeaponData: hunt } = GameData;
    // Outside a run the stored day is left as it was. The check also makes the non-null assertion
    // below hold, as isRunning is true just for an activity that exists.
    if (!this.isRunning) return;
    hunt.dailyLoginTotalDay = activityData.getActivity(ActivityId.OPEN_WEAPON)!.getPassDay();
    hunt.update();
    this.checkDailyLoginTip();
  }

  checkDailyLoginTip(): void {
    CallLater.add(this, this.doCheckDailyLoginTip);
  }

  /**
   * Login awards whose day has come and that are not yet taken. A total of 0 is treated as day 1:
   * an award with loginDay 1 is then due, one with loginDay 2 is not. Outside a run the list is
   * empty, which also brings the tip to 0.
   */
  private getDueLogins() {
    const { dailyLoginReceived, dailyLoginTotalDay } = GameData.openWeaponData;
    if (!this.isRunning) return [];
    return GameConfig.getSheetList('openWeaponDailyLogin', 'id').filter(
      ({ id, loginDay }) => loginDay <= Math.max(1, dailyLoginTotalDay) && !dailyLoginReceived.includes(id),
    );
  }

  private resetDailyLogin(received: number[] | null) {
    GameData.openWeaponData.dailyLoginReceived = received ?? [];
    this.checkDailyLogin();
    // Needed although checkDailyLogin asks for the same count, because that one returns early when
    // the activity is not running.
    this.checkDailyLoginTip();
  }

  private setDailyLoginAward(id: number) {
    const { openWeaponData: hunt } = GameData;
    const template = GameConfig.getOpenWeaponDailyLoginTemplate(id);
    // Settles the request before the early return, so that an answer arriving after the end of the
    // run does not leave it open.
    this.answered('receiveOpenWeaponDailyLogin', id);
    if (!this.isRunning || !template) return;
    // A repeated answer does not enter the id twice. A new array is assigned instead of changing
    // the old one in place.
    if (!hunt.dailyLoginReceived.includes(id)) hunt.dailyLoginReceived = [...hunt.dailyLoginReceived, id];
    hunt.update();
    AwardResultView.alert({ awardList: template.awards });
    this.checkDailyLoginTip();
  }

  private doCheckDailyLoginTip() {
    this.setTip(FeatureId.OPEN_WEAPON_LOGINS, this.getDueLogins().length);
  }

  /** Takes all that waits at a level. */
  receiveLevelPassAward(level: number): void {
    const { openWeaponData: hunt } = GameData;
    const template = GameConfig.getOpenWeaponPassLevelTemplate(level);
    // An unknown level or one with nothing due is dropped without a message.
    if (template && hunt.isDue(template)) this.rpcOnce(REMOTE, 'receiveLevelPassAward', [level]);
  }

  /** Says so when there is no level left. */
  checkLevelsLeft(): boolean {
    // More than a question: it shows a message when it returns false, so it belongs into the path
    // of a purchase, not into drawing code.
    const hasLevels = GameData.openWeaponData.levelsLeft > 0;
    if (!hasLevels) TipsView.showAlert('懸賞令已滿級');
    return hasLevels;
  }

  buyPassLevel(count: number): void {
    const price = GameData.openWeaponData.getLevelPrice(count);
    // The levels are tested first, so at the highest level the player gets that message and the
    // price is not checked against his goods.
    if (!this.checkLevelsLeft() || !GameUtil.checkItemConsume(price, true, true)) return;
    this.rpcOnce(REMOTE, 'buyPassLevel', [count], null);
  }

  resetPassData(): void {
    this.changePass({
      openWeaponPassLevel: 0,
      openWeaponPassExp: 0,
      buyHighOpenWeaponPass: false,
      openWeaponPassBaseReceives: [],
      openWeaponPassHighReceives: [],
    });
    // This field is not part of the record handed to changePass, so it has to be cleared by
    // itself. The notice follows when both are done.
    GameData.openWeaponData.currPassLevel = 0;
    this.notify('OPEN_WEAPON_PASS_REFRESH');
  }

  private setReceivePassLevelAward(answer: PassAnswer) {
    const { openWeaponPassBaseReceives: base, openWeaponPassHighReceives: high } = GameData.openWeaponData;
    // The answer does not name the level that was taken, so it is found by comparison, and that
    // must happen before setPassAnswer overwrites the stored lists. With [1, 2] stored and [1, 2,
    // 3] answered, 3 is new. A level new in both lists is settled twice.
    const taken = [
      ...(answer.passBaseReceives ?? []).filter((level) => !base.includes(level)),
      ...(answer.passHighReceives ?? []).filter((level) => !high.includes(level)),
    ];
    for (const level of taken) this.answered('receiveLevelPassAward', level);
    this.setPassAnswer(answer);
  }

  /**
   * Renames passLevel to the record's field, and leaves the lists and awards in answer for the
   * common handling.
   */
  private setBuyPassLevel({ passLevel: openWeaponPassLevel, ...answer }: PassAnswer & { passLevel: number }) {
    this.answered('buyPassLevel');
    this.setPassAnswer(answer, { openWeaponPassLevel });
    this.notify('OPEN_WEAPON_PASS_LEVEL_BUY_SUCC');
  }

  private setBuyHighPass({
    passLevel: openWeaponPassLevel,
    buyHighPass: buyHighOpenWeaponPass,
    ...answer
  }: PassAnswer & { passLevel: number; buyHighPass: boolean }) {
    // No request of this class leads here, so there is nothing to settle. The purchase can change
    // the level, the high pass and the lists in one step.
    this.setPassAnswer(answer, { openWeaponPassLevel, buyHighOpenWeaponPass });
    this.notify('OPEN_WEAPON_PASS_BUY_HIGH');
  }

  private setPassExp({ passExp: openWeaponPassExp = 0, passLevel }: Answers[44043]) {
    const { openWeaponPassLevel } = GameData.openWeaponData;
    // Missing points count as 0, a missing level keeps the stored one: at level 3, an answer of 30
    // points stores 30 and 3, and an answer with just level 4 stores 0 and 4.
    this.changePass({ openWeaponPassExp, openWeaponPassLevel: passLevel ?? openWeaponPassLevel });
    this.notify('OPEN_WEAPON_PASS_REFRESH');
  }

  private setPassAnswer({ passBaseReceives, passHighReceives, awardList }: PassAnswer, record: OpenPassRecord = {}) {
    this.changePass({
      ...record,
      openWeaponPassBaseReceives: passBaseReceives,
      openWeaponPassHighReceives: passHighReceives,
    });
    // An empty list of awards opens no window, nor does a missing one.
    if (awardList?.length) AwardResultView.alert({ awardList });
  }

  /**
   * The fields of the pass record are written through here, so that no change of them misses the
   * recount of the tips.
   */
  private changePass(record: OpenPassRecord) {
    GameData.openWeaponData.change(record);
    this.checkPassTip();
  }

  private checkPassTip() {
    CallLater.add(this, this.doCheckPassTip);
  }

  /**
   * Counts two tips in one go: levels with an award due, and quests that can be handed in. The
   * notice at the end has another name than the one that triggers this check, so it does not start
   * the count again.
   */
  private doCheckPassTip() {
    const { openWeaponData: hunt } = GameData;
    this.setTip(FeatureId.OPEN_WEAPON_PASS_AWARDS, hunt.levelList.filter((level) => hunt.isDue(level)).length);
    this.setTip(
      FeatureId.OPEN_WEAPON_PASS_QUESTS,
      hunt.passQuestsList.filter((quests) => quests.isCompassable()).length,
    );
    this.notify('OPEN_WEAPON_PASS_REFRESH_QUESTS_TIP');
  }

  /** One that is free or costs goods. */
  buyOpenWeaponGift({ id }: ShopItemTemplate): void {
    this.rpcOnce(REMOTE, 'buyOpenWeaponGift', [id]);
  }

  checkOpenWeaponGift(): void {
    CallLater.add(this, this.doCheckGiftTip);
  }

  private setOpenWeaponGiftReceive(templateId: number) {
    // An unknown shop item gives an empty object, and then an empty list of awards. Otherwise the
    // main award, where there is one, stands before the others.
    const { awardItem, otherAwards = [] } = GameConfig.getShopItemTemplate(templateId) ?? {};
    this.answered('buyOpenWeaponGift', templateId);
    AwardResultView.alert({ awardList: [...(awardItem ? [awardItem] : []), ...otherAwards] });
    this.checkOpenWeaponGift();
  }

  private doCheckGiftTip() {
    const packs = GameData.shopData.getShop(MONEY_SHOP)?.getShowItemList(PACKS) ?? [];
    // Packs that are paid for with a pay item are left out, so the tip points to those that are
    // free or cost goods and are still within their limit. A missing shop counts as no packs.
    const due = packs.filter((pack) => pack.checkLimitBuy() && !pack.getTemplate().getPayItemTemplate());
    this.setTip(FeatureId.OPEN_WEAPON_GIFTS, due.length);
  }

  private setTip(featureId: number, count: number) {
    GameData.featureData.getFeature(featureId).setTipNum(count);
  }
}
