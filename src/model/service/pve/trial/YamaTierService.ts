import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { YamaHurtAwardTemplate } from '@/conf/trial/YamaHurtAwardTemplate';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import type { RankAnswer } from '@/model/meta/rank/RankData';
import type { YamaTierRecord } from '@/model/meta/trial/YamaTier';
import type { YamaBossRecord, YamaOwnerRecord, YamaRecord } from '@/model/meta/trial/YamaTierData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { ShopService } from '../../common/shop/ShopService';
import { FightService } from '../fight/FightService';

const PROMPT = 1013;
const [TIER_FIGHT, OWNER_FIGHT, BOSS_FIGHT] = [37, 38, 39];
const OWNERS_COUNT = 2;
const BOSS_STAGE = 3;
/** Between the bosses, and after the last one. */
const QUIET_STAGES = [4, 6];
/** The player doesn't want to hear of it today. */
const SILENCE = 'ALERT_TIP_YAMA_BATTLE';
const SEEN = 'YAMA_TIER_TIP';

declare module '@/core/mvc' {
  interface Answers {
    21210: YamaRecord;
    21211: YamaRecord; // the next segment of the tree
    21212: RankAnswer; // who has climbed highest
    21213: number; // a tier whose owner is being fought by somebody else
    21214: YamaTierRecord; // a tier has changed hands
    21215: number; // the best damage to the boss
    21216: YamaBossRecord;
    21217: number; // the tier that is passed now
    21218: number; // the damage award that was taken
    21219: { time: number; awards: Goods[] }; // today's award
    21220: string; // who has taken the player's tier, and which
    21221: number; // how long the player has held tiers today
    21222: YamaOwnerRecord;
    21223: YamaOwnerRecord[];
    21224: { yamaTier: number; awards: Goods[] }; // several tiers at once
  }
  interface Notifications {
    /** The player stands elsewhere on the tree, or all of it has come anew. */
    YAMA_DATA_REFRESH: undefined;
    YAMA_AWARD_REFRESH: undefined;
    /** The player has won or lost a tier. */
    YAMA_OWNER_REFRESH: undefined;
    YAMA_RECORD_REFRESH: undefined;
    YAMA_STAGE_CLOSE_BOSS: undefined;
    YAMA_STAGE_CLOSE_FLOOR: undefined;
  }
}

/** The sacred tree, which all servers climb together, and the boss who comes to it at the week's end. */
export class YamaTierService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(21210, this.setYamaInfo);
    this.onRpc(21211, this.setNextYamaInfo);
    this.onRpc(21212, this.setYamaInfoRank);
    this.onRpc(21213, this.setOwnerFighting);
    this.onRpc(21214, this.setOwnerUpdate);
    this.onRpc(21215, this.setYamaBossHurt);
    this.onRpc(21216, this.setBossInfo);
    this.onRpc(21217, this.setYamaFightResult);
    this.onRpc(21218, this.setReceiveHurtAward);
    this.onRpc(21219, this.setDayAward);
    this.onRpc(21220, this.setYamaPrompt);
    this.onRpc(21221, this.setYamaOwnerTime);
    this.onRpc(21222, this.setYamaRecord);
    this.onRpc(21223, this.setYamaRecordList);
    this.onRpc(21224, this.setAllAttack);
    for (const change of ['START', 'STOP', 'STAGE_CHANGE'] as const) {
      this.onNotify(`AREA_ACTIVITY_${change}`, ({ data: { id } }) => {
        if (id === AreaActivityId.YAMA) this.onStateUpdate(change === 'START');
      });
    }
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.onDaily);
    this.checkYamaRed();
    this.checkPrompt();
  }

  getYamaInfo(): void {
    this.rpc('yamaRO', 'getYamaInfo');
  }

  /** `auto`: he fights on after a victory. Without `first` it is such a fight, and begins at once. */
  attackPoint(auto: boolean, first: boolean): void {
    const { yamaTierData: data } = GameData;
    const next = data.getNextYamaTemplate();
    if (!next) TipsView.showAlert('已全部通關');
    else if (next.stage !== data.yamaStage) TipsView.showAlert('請先進入下一階段');
    else this.getService(FightService).startFight(new FightParamsContext(TIER_FIGHT, { autoFight: auto, first }));
  }

  /** Passes all guards that are no match for the player. */
  allAttack(): void {
    this.rpcOnce('yamaRO', 'allAttack');
  }

  getNextStageInfo(): void {
    this.rpcOnce('yamaRO', 'getNextStageInfo');
  }

  /** Challenges the owner of a tier, or takes one that nobody holds. */
  onAttackOwner(tier: number): void {
    this.getService(FightService).startFight(new FightParamsContext(OWNER_FIGHT, { templateId: tier }));
  }

  receiveDayAward(): void {
    this.rpcOnce('yamaRO', 'receiveDayAward');
  }

  getYamaRecordList(): void {
    this.rpc('yamaRO', 'getYamaRecordList');
  }

  getBossInfo(): void {
    this.rpc('yamaRO', 'getBossInfo');
  }

  attackBoss(): void {
    this.getService(FightService).startFight(new FightParamsContext(BOSS_FIGHT));
  }

  /** By the award's `power`. */
  receiveHurtAward(power: number): void {
    this.rpcOnce('yamaRO', 'receiveHurtAward', [power]);
  }

  /** Each day the owners' time begins anew, and the award goes by where the player has come to. */
  checkDailyAward(): void {
    const { featureData, yamaTierData: data } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.YAMA_TIERS) || !this.activity?.isRunning()) return;
    if (this.activity.stage !== OWNERS_COUNT) return;
    const { myYama } = data;
    if (myYama) Object.assign(myYama, { ownerTime: DateUtil.now(), ownerTotalTime: 0 });
    data.yamaOwnerTime = 0;
    data.lastTier = Math.max(1, data.yamaTier);
    this.notify('YAMA_AWARD_REFRESH');
  }

  checkYamaRed(): void {
    CallLater.add(this, this.doCheckYamaRed);
  }

  private get activity(): AreaActivity | null {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.YAMA);
  }

  private onDaily() {
    this.checkDailyAward();
    this.checkYamaRed();
  }

  /** With each run the player begins at the foot of the tree again, and with each boss without damage. */
  private onStateUpdate(isNew: boolean) {
    const { stage = 0 } = this.activity ?? {};
    if (GameData.featureData.isFeatureOpen(FeatureId.YAMA_TIERS)) {
      if (isNew) this.getYamaInfo();
      else if (stage >= BOSS_STAGE) this.getBossInfo();
    }
    this.checkYamaRed();
  }

  private doCheckYamaRed() {
    const { featureData, yamaTierData: data, profile } = GameData;
    const stage = this.activity?.isRunning() ? this.activity.stage : 0;
    const isBossThere = stage >= BOSS_STAGE;
    let count = 0;
    if (stage > 0 && !isBossThere) {
      if (data.getNextYamaTemplate() && GameData.checkLocalTipTime(profile.id + SEEN)) count++;
      if (!DateUtil.isToday(data.dailyAwardReceiveTime)) count++;
    } else if (isBossThere && !QUIET_STAGES.includes(stage) && data.bossMaxHurt <= 0) count++;
    featureData.getFeature(FeatureId.YAMA_TIERS).setTipNum(count);
    // Its screen stays open in the quiet, and pays what is left.
    featureData.getFeature(FeatureId.YAMA_HURT_AWARDS).setTipNum(Number(isBossThere && this.hasHurtAward()));
  }

  private hasHurtAward(): boolean {
    const { bossStage, bossMaxHurt, yamaBossReceiveId: taken } = GameData.yamaTierData;
    return YamaHurtAwardTemplate.getYamaHurtAwardTemplateByStage(bossStage).some(
      ({ hurt, power }) => bossMaxHurt >= hurt && !taken.includes(power),
    );
  }

  /** Somebody has taken the player's tier: he may go and look. */
  alertTip(): void {
    // A name may hold the sign itself.
    const [, name, tier] = /^(.*)#(\d+)$/s.exec(GameData.profile.simpleData.yamaPrompInfo ?? '') ?? [];
    if (!tier) return;
    const text = '您被<#o>{0}<#n>挑戰成功，失去了<#r>{1}層<#n>的層主之位，是否前往查看？';
    const question = new AlertContext(
      GameResource.fill(text, TextUtil.escape(name), tier),
      (silence: boolean) => this.toBattlePrompt(true, silence),
      (silence: boolean) => this.toBattlePrompt(false, silence),
      'center',
    );
    Object.assign(question, { title: '神樹層主變化通知', yesLabel: '前往', check: true, singleton: true });
    question.checkText = '今日登入期間不再提示';
    AlertView.confirm(question);
  }

  toBattlePrompt(yes: boolean, check: boolean): void {
    if (check) GameData.setLocalTipTime(SILENCE);
    if (yes) this.getService(FeatureService).openFeature(FeatureId.YAMA_TIERS);
    else this.rpc('yamaRO', 'changePromp', [false]);
    GameData.profile.simpleData.yamaPrompInfo = '';
    GameData.promptData.removePrompt(PROMPT);
  }

  private checkPrompt() {
    const isDue = !!GameData.profile.simpleData.yamaPrompInfo && GameData.checkLocalTipTime(SILENCE);
    if (isDue) GameData.promptData.addPrompt(PROMPT, () => this.alertTip());
    else GameData.promptData.removePrompt(PROMPT);
  }

  private setYamaPrompt(info: string) {
    GameData.profile.simpleData.yamaPrompInfo = info;
    this.checkPrompt();
  }

  private setYamaInfo(record: YamaRecord) {
    GameData.yamaTierData.setData(record);
    // He sees for himself what has become of his tier.
    this.setYamaPrompt('');
    this.showTree();
  }

  private setNextYamaInfo(record: YamaRecord) {
    this.answered('getNextStageInfo');
    this.setYamaInfo(record);
  }

  /** The client holds one rank list at a time. */
  private setYamaInfoRank(answer: RankAnswer) {
    GameData.rankData.change(answer);
  }

  /** The fight still plays. */
  private setYamaFightResult(tier: number) {
    this.reachTier(tier);
    this.checkYamaRed();
  }

  /** Some goods are sold only from a tier on. */
  private reachTier(tier: number) {
    GameData.yamaTierData.yamaTier = tier;
    this.getService(ShopService).checkShopLimitTip();
  }

  private setAllAttack({ yamaTier, awards }: Answers[21224]) {
    this.answered('allAttack');
    this.reachTier(yamaTier);
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.showTree();
  }

  private showTree() {
    this.notify('YAMA_DATA_REFRESH');
    this.checkYamaRed();
  }

  private setDayAward({ time, awards }: Answers[21219]) {
    this.answered('receiveDayAward');
    GameData.yamaTierData.dailyAwardReceiveTime = time;
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.notify('YAMA_AWARD_REFRESH');
    this.checkYamaRed();
  }

  private setOwnerFighting(tier: number) {
    this.getService(FightService).startFailed();
    TipsView.showAlert(GameResource.fill('第{0}層層主正在迎戰他人，請稍後再來', tier));
  }

  /** Nobody holds two tiers, so he leaves his last one. */
  private setOwnerUpdate(record: YamaTierRecord) {
    const { yamaTierData: data, profile, fightData } = GameData;
    const before = data.myYama;
    const left = data.yamaList.find(({ ownerId }) => ownerId > 0 && ownerId === record.ownerId);
    left?.clearOwner();
    left?.update();
    const tier = data.yamaMap[record.tier];
    tier?.change(record);
    const isOwn = record.ownerId === profile.id;
    if (isOwn) data.yamaOwnerTime = record.ownerTotalTime ?? 0;
    // A tier that nobody holds is taken without a fight.
    if (isOwn && !fightData.fight) this.getService(FightService).startFailed();
    if (isOwn || (before && !data.myYama)) this.notify('YAMA_OWNER_REFRESH');
  }

  private setYamaOwnerTime(time: number) {
    GameData.yamaTierData.yamaOwnerTime = time;
    this.notify('YAMA_OWNER_REFRESH');
  }

  private setYamaRecordList(records: YamaOwnerRecord[] = []) {
    GameData.yamaTierData.recordList = records;
    this.notify('YAMA_RECORD_REFRESH');
  }

  private setYamaRecord(record: YamaOwnerRecord | null) {
    if (!record) return;
    GameData.yamaTierData.recordList.push(record);
    this.notify('YAMA_RECORD_REFRESH');
  }

  private setBossInfo(record: YamaBossRecord) {
    GameData.yamaTierData.setBoss(record);
    this.showBoss();
  }

  private setYamaBossHurt(hurt: number) {
    GameData.yamaTierData.bossMaxHurt = hurt;
    this.showBoss();
  }

  private setReceiveHurtAward(power: number) {
    this.answered('receiveHurtAward');
    const { yamaTierData: data } = GameData;
    data.yamaBossReceiveId = [...new Set([...data.yamaBossReceiveId, power])];
    const awards = YamaHurtAwardTemplate.getYamaHurtAwardTemplateByStage(data.bossStage);
    AwardResultView.alert({ awardList: awards.find((one) => one.power === power)?.awards ?? [] });
    this.showBoss();
  }

  private showBoss() {
    GameData.yamaTierData.update();
    this.checkYamaRed();
  }
}
