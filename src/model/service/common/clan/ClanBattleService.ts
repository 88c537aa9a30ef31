/*
 * Keeps the player's view of the clan battle in step with the server. Requests go out by rpc, and
 * the numbered messages that come back, asked for or not, are written into the one
 * `ClanBattleInfo` in `GameData.clanData` before views are notified or started. A request for the
 * battle is answered by the preparation or by the battle itself, depending on its state. Changes
 * of stage, membership or attacks left end in `checkBattleRed`, which derives the red dot and the
 * prompt flag from them.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Hub, Service } from '@/core/mvc';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { ClanBattleInfo, type ClanBattleInfoRecord, type ClanBattleMemberInfo } from '@/model/meta/clan/ClanBattleInfo';
import { ClanBattleLastRecordInfo } from '@/model/meta/clan/ClanBattleLastRecordInfo';
import type { ClanBattlePoint, ClanBattlePointRecord } from '@/model/meta/clan/ClanBattlePoint';
import type { ClanBattleRecord } from '@/model/meta/clan/ClanBattleRecord';
import type { ClanBattleRank } from '@/model/meta/clan/ClanRank';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { numbered } from '@/model/meta/numbered';
import { UIStatus } from '@/model/meta/UIStatus';
import type { Fields } from '@/model/meta/Updater';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { FightReplayService } from '@/model/service/pve/fight/FightReplayService';
import { FightService } from '@/model/service/pve/fight/FightService';
import {
  ClanBattleInfoCmd,
  ClanBattlePreCmd,
  type ClanBattlePreContext,
  ClanBattleRankCmd,
} from '@/modules/clan/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/**
 * Values of `activity.stage`. They count only while the activity is running, which `isStage`
 * checks as well.
 */
const [PREPARATION, BATTLE] = [1, 2];
const BATTLE_FIGHT = 36;
/** The city that the others shield. */
const CAPITAL = 1;
const DAY_TIP = 'CLAN_BATTLE_DAY_TIP';
/**
 * The entry in `GameData.promptData`, shown or hidden by `checkBattlePrompt`.
 */
const PROMPT = 2003;
/** In `GameData.promptFlag`. */
const PROMPT_BIT = 32;

/**
 * Merged into the core's own interfaces, so that the handlers below can type a message by its
 * number, as in `Answers[21178]`. Fields that may be left out get their defaults in the handlers.
 */
declare module '@/core/mvc' {
  interface Answers {
    21170: { nextLaunchTime: number }; // the clan came too late for the battle that is on
    21171: { nextLaunchTime: number; lastRecord?: Fields<ClanBattleLastRecordInfo> };
    21172: ClanBattleInfoRecord;
    21173: ClanBattlePointRecord[]; // the points of one city
    21174: { loseTime: number; winCount: number; newClan: boolean };
    21175: ClanBattlePointRecord;
    /** Anybody's attack. `clanId` is whose point it was, `cityUnlock` whether city 1 is open now. */
    21178: { templateId: number; clanId: number; addStar: number; cityUnlock?: boolean };
    21179: { loseTime: number }; // the player has lost
    21180: { recordList: Fields<ClanBattleRecord>[]; memberList: ClanBattleMemberInfo[] };
    21181: Fields<ClanBattleRecord>[];
    21182: { rankList: ClanBattleRank[]; rank: number };
    21184: string; // the leader's plan
  }
  interface Notifications {
    CLAN_BATTLE_CLOSE_VIEW: undefined;
    CLAN_BATTLE_FIGHT_END: undefined;
    CLAN_BATTLE_OPEN: undefined;
    CLAN_BATTLE_OPEN_CITY_INFO: undefined;
    CLAN_BATTLE_OPEN_POINT_INFO: ClanBattlePoint;
    CLAN_BATTLE_PREPARE: ClanBattlePreContext;
    CLAN_BATTLE_RECORD_REFRESH: undefined;
    CLAN_BATTLE_REFRESH: undefined;
    CLAN_BATTLE_START: true;
    CLAN_BATTLE_UPDATE_HORN: undefined;
  }
}

/** The battle between two clans over their cities: its states, the stars, the records and the leader's plan. */
export class ClanBattleService extends Service {
  /**
   * An open map is refreshed by the event; the callback starts the view when the map is not open
   * or was asked to the front.
   */
  private readonly map = new Hub('CLAN_BATTLE_REFRESH', () => ClanBattleInfoCmd.start());

  override onRegister(): void {
    super.onRegister();
    this.onRpc(21170, this.setClanBattlePre);
    this.onRpc(21171, this.setClanBattlePrepare);
    this.onRpc(21172, this.setClanInfo);
    this.onRpc(21173, this.setCityData);
    this.onRpc(21174, this.setClanBattleInfo);
    this.onRpc(21175, this.setPointInfo);
    this.onRpc(21178, this.setFightEnd);
    this.onRpc(21179, this.setFightLostEnd);
    this.onRpc(21180, this.setClanRecordInfo);
    this.onRpc(21181, this.setPointRecordList);
    this.onRpc(21182, this.setClanBattleRankList);
    this.onRpc(21184, this.setClanBattleHorn);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => this.onActivityStageChange(data));
    // No request goes out from here, unlike in `openBattle`.
    this.onNotify('CLAN_BATTLE_OPEN', () => ClanBattleInfoCmd.start());
  }

  override onInitialize(): void {
    super.onInitialize();
    const { profile } = GameData;
    profile.getCd(CounterId.CLAN_BATTLE).onUpdate(this, this.checkBattleRed);
    // He may have joined a clan.
    profile.onUpdate(this, this.checkBattleRed);
    // A new day makes the preparation's dot due again, even if nothing else has changed.
    DateUtil.onDaily(this, this.checkBattleRed);
    // `checkClanBattleFlag` only sets the flag; the prompt itself follows through this listener.
    GameData.promptFlag.onFlagChange(this, this.checkBattlePrompt);
    // Sets the first state without waiting for a change.
    this.checkBattleRed();
  }

  get activity(): AreaActivity | null {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.CLAN_BATTLE);
  }

  /** Under which the player's first visit of the day is kept. */
  get dayTipKey(): string {
    return GameData.profile.id + DAY_TIP;
  }

  openBattle(): void {
    // Has to come before the request, so that the answer brings up even a map that is already
    // open.
    this.map.toFront();
    this.getBattleInfo();
  }

  /** The answer opens the preparation or the battle, or refreshes the one that is open. */
  getBattleInfo(): void {
    // Goes with `answered('getBattleInfo')` in the handlers, which tells an answer the player is
    // waiting for from a message that came unasked.
    this.rpcOnce('clanBattleRO', 'getBattleInfo');
  }

  getCityInfo(templateId: number, isMyClan: boolean): void {
    this.rpc('clanBattleRO', 'getCityInfo', [templateId, isMyClan]);
  }

  getPointInfo(templateId: number, isMyClan: boolean): void {
    this.rpc('clanBattleRO', 'getPointInfo', [templateId, isMyClan]);
  }

  /** A point of the other clan. `mode`: 1 against weakened defenders, 2 for all stars. */
  attackPoint(templateId: number, mode: 1 | 2): void {
    // Nothing changes here yet: stars come with `setFightEnd`, a defeat with `setFightLostEnd`.
    this.getService(FightService).startFight(new FightParamsContext(BATTLE_FIGHT, { templateId, mode }));
  }

  getClanRecordInfo(): void {
    this.rpc('clanBattleRO', 'getClanRecordInfo');
  }

  getPointRecordList(pointId: number): void {
    this.rpc('clanBattleRO', 'getPointRecordList', [pointId]);
  }

  loadRecord(id: number): void {
    this.getService(FightReplayService).loadFightReplay(id);
  }

  getClanBattleRankList(): void {
    this.rpcOnce('clanBattleRO', 'getClanBattleRankList');
  }

  updateClanBattleHorn(horn: string): void {
    this.rpcLast('clanBattleRO', 'updateClanBattleHorn', [horn]);
  }

  /** Asks how the battle stands for a clan that the player has just come into. */
  getTipInfo(): void {
    this.rpc('clanBattleRO', 'getTipInfo');
  }

  /** Counts the red dot anew, and sees whether the prompt still holds. */
  checkBattleRed(): void {
    // The dot is counted later, but the flag is checked at once, so the two can differ for a
    // moment.
    CallLater.add(this, this.doCheckBattleRed);
    this.checkClanBattleFlag();
  }

  /** The prompt stands while there are attacks left. */
  checkClanBattleFlag(): void {
    const { clanData, profile, promptFlag } = GameData;
    // Outside the battle stage a member's flag keeps its last value, as neither branch applies;
    // `checkBattlePrompt` therefore tests the stage too. During the battle, 3 attacks left set the
    // flag and 0 clear it.
    if (profile.clanId <= 0 || clanData.isNewClan) promptFlag.removeFlag(PROMPT_BIT);
    else if (this.isStage(BATTLE)) promptFlag.setFlag(PROMPT_BIT, profile.getCd(CounterId.CLAN_BATTLE).getValue() > 0);
  }

  private get info(): ClanBattleInfo {
    const { clanData } = GameData;
    // Even a read creates the battle. Code that wants to know whether there is one must look at
    // `clanData.clanBattleInfo` instead.
    clanData.clanBattleInfo ??= new ClanBattleInfo();
    return clanData.clanBattleInfo;
  }

  private pointOf({
    templateId,
    clanId,
  }: Pick<ClanBattlePointRecord, 'templateId' | 'clanId'>): ClanBattlePoint | null {
    // Messages name the point but not its city, so the template supplies it, with 0 for an unknown
    // point. Callers must be ready for null.
    const cityId = GameConfig.getClanBattlePointTemplate(templateId)?.cityId ?? 0;
    return this.info.getPoint(clanId, cityId, templateId);
  }

  private isStage(stage: number): boolean {
    const { activity } = this;
    // Without an activity this is false, whatever stage is asked for.
    return !!activity?.isRunning() && activity.stage === stage;
  }

  private setClanBattlePre({ nextLaunchTime }: Answers[21170]) {
    this.openPreparation({ isNewClan: true, stopTime: nextLaunchTime });
  }

  private setClanBattlePrepare({ nextLaunchTime, lastRecord }: Answers[21171]) {
    // The result of the last battle comes once. An answer without it must leave the stored record
    // alone, not clear it.
    if (lastRecord) {
      const record = new ClanBattleLastRecordInfo();
      record.setData(lastRecord);
      GameData.clanData.lastRecord = record;
    }
    this.openPreparation({ isNewClan: false, stopTime: nextLaunchTime });
  }

  private openPreparation(context: ClanBattlePreContext) {
    // Asked before the branches, so that the request is also accounted for when an open
    // preparation only gets the new context.
    const isAwaited = this.answered('getBattleInfo');
    // A message that nobody waits for, with no preparation open, starts nothing, so no window pops
    // up in front of the player.
    if (isPreparationOpen()) this.notify('CLAN_BATTLE_PREPARE', context);
    else if (isAwaited) ClanBattlePreCmd.start(context);
  }

  private setClanInfo(record: ClanBattleInfoRecord) {
    const isAwaited = this.answered('getBattleInfo');
    // The data comes first, because whichever view is told next reads it from there.
    this.info.change(record);
    // An open preparation is told that the battle is on and is not covered by the map;
    // `CLAN_BATTLE_OPEN` can start the map afterwards.
    if (isPreparationOpen()) this.notify('CLAN_BATTLE_START', true);
    else this.map.show(isAwaited);
    this.checkBattleRed();
  }

  /** Nobody may stand in the whole city. */
  private setCityData(points: ClanBattlePointRecord[] = []) {
    // The first point's `clanId` picks the side for the whole list, so a message must not mix
    // clans. An empty list names no clan and leaves the stored points as they are, but the city
    // still opens.
    if (points.length) this.info.getSide(points[0].clanId).setPointList(points);
    this.notify('CLAN_BATTLE_OPEN_CITY_INFO');
  }

  private setClanBattleInfo({ loseTime = 0, newClan = false }: Answers[21174]) {
    const { info } = this;
    info.clanBattleLoseTime = loseTime;
    info.update();
    // Has to be set before `checkBattleRed`, which reads it for the flag as well as for the dot.
    GameData.clanData.isNewClan = newClan;
    this.checkBattleRed();
  }

  private setPointInfo(record: ClanBattlePointRecord) {
    this.info.getSide(record.clanId).setPointList([record]);
    // Looked up after the record is stored, so that listeners get the battle's own
    // `ClanBattlePoint` and not the raw record.
    const point = this.pointOf(record);
    if (point) this.notify('CLAN_BATTLE_OPEN_POINT_INFO', point);
  }

  /** It arrives while the fight still plays. */
  private setFightEnd({ templateId, clanId, addStar = 0, cityUnlock }: Answers[21178]) {
    const { info } = this;
    const point = this.pointOf({ templateId, clanId });
    // A point that isn't known counts for nothing: no stars are added and no event goes out.
    if (!point) return;
    const { city } = point;
    const capital = info.getCityById(clanId, CAPITAL);
    // `addStar` is a difference: with 2, a point at 1 goes to 3 and its city rises by 2 as well.
    // Handling the same message twice would count it twice.
    point.star += addStar;
    city.star += addStar;
    // Left out, it says nothing about the capital; an explicit false is still applied.
    if (cityUnlock !== undefined) capital?.setUnlock(cityUnlock);
    // Told only after all changes, so that no listener sees the point without its city. The main
    // point and the capital are included because a fight elsewhere can unlock them. Where two of
    // these are the same object, it is updated twice.
    for (const changed of [point, city, city.getMainPoint(), capital]) changed?.update();
    this.notify('CLAN_BATTLE_FIGHT_END');
    this.checkBattleRed();
  }

  private setFightLostEnd({ loseTime }: Answers[21179]) {
    // The number replaces the old one and is not added to it.
    this.info.clanBattleLoseTime = loseTime;
    this.info.update();
  }

  private setClanRecordInfo({ recordList = [], memberList }: Answers[21180]) {
    this.info.clanRecordList = ClanBattleInfo.createRecords(recordList);
    this.info.memberInfoList = numbered(memberList, 'winCount', 'assistCount');
    this.notify('CLAN_BATTLE_RECORD_REFRESH');
  }

  private setPointRecordList(records: Answers[21181] = []) {
    this.info.pointRecordList = ClanBattleInfo.createRecords(records);
    // The same event as in `setClanRecordInfo`, so a listener must know for itself which of the
    // two lists it shows.
    this.notify('CLAN_BATTLE_RECORD_REFRESH');
  }

  private setClanBattleRankList({ rankList, rank = 0 }: Answers[21182]) {
    const isAwaited = this.answered('getClanBattleRankList');
    const clanBattleRankList = numbered(rankList, 'battleScore');
    // Stored whether or not the player is waiting. An unasked list opens no view, and this handler
    // sends no event for it.
    Object.assign(GameData.clanData, { clanBattleRankList, clanBattleRankNum: rank });
    if (isAwaited) ClanBattleRankCmd.start();
  }

  private setClanBattleHorn(horn: string) {
    // The message carries nothing but the text, so it is matched with the pending wishes by
    // comparing. A plan that matches none of them is stored all the same.
    this.answeredUpTo('updateClanBattleHorn', ([wish]) => wish === horn);
    this.info.horn = horn;
    this.notify('CLAN_BATTLE_UPDATE_HORN');
  }

  private onActivityStageChange(activity: AreaActivity) {
    // The event comes for other area activities too.
    if (activity.id !== AreaActivityId.CLAN_BATTLE) return;
    this.checkBattleRed();
    // Needed besides the flag's listener: when the battle ends with attacks left, the flag stays
    // set and nothing else would hide the prompt.
    this.checkBattlePrompt();
  }

  private checkBattlePrompt() {
    const { promptData, promptFlag } = GameData;
    if (promptFlag.hasFlag(PROMPT_BIT) && this.isStage(BATTLE)) {
      promptData.addPrompt(PROMPT, () => this.getService(FeatureService).openFeature(FeatureId.CLAN_BATTLE));
    } else promptData.hidePrompt(PROMPT);
  }

  private doCheckBattleRed() {
    const { clanData, featureData, profile } = GameData;
    const isMember = profile.clanId > 0;
    const isNews = this.isStage(PREPARATION) && GameData.checkLocalTipTime(this.dayTipKey);
    // A clan that came too late has attacks in its counter but no battle to use them in.
    const canAttack =
      !clanData.isNewClan && this.isStage(BATTLE) && profile.getCd(CounterId.CLAN_BATTLE).getValue() > 0;
    // The dot is 1 or 0, not a count: 3 attacks left still give 1.
    featureData.getFeature(FeatureId.CLAN_BATTLE).setTipNum(Number(isMember && (isNews || canAttack)));
  }
}

/**
 * Declared below the class that uses it, which works because it is first called long after the
 * module has loaded.
 */
const isPreparationOpen = () => GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_CLAN_BATTLE_PRE_OPEN);
