import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import type { Callback } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { PointRecord } from '@/model/meta/trial/PointRecord';
import { TrialData } from '@/model/meta/trial/TrialData';
import type { TrialTower, TrialTowerRecord } from '@/model/meta/trial/TrialTower';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { TowerPointFastAttackCmd } from '@/modules/pve/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DeliveryGiftService } from '../../common/shop/DeliveryGiftService';
import { FightService } from '../fight/FightService';
import { announceDeed } from './ladders';

const TOWER_FIGHT = 6;
const LEVEL_HORN = 1001;
/** The number of the level on which weak guards flee from a strong player. */
const FLIGHT_LEVEL = 4602;

export const NO_CHALLENGES = '今日挑戰次數已用盡';
const PASSED = '恭喜您已通關<#g>{0}<#n>';
const FLEEING = '<br>您的實力足夠強大時，秘境中弱小的守衛將聞風而逃';

declare module '@/core/mvc' {
  interface Answers {
    4001: TrialTowerRecord;
    4002: { templateId: number; receivedLevel: number }; // the award of a floor that was claimed
    4003: PointRecord[];
    4004: number; // the tower in which the player was led up a level
    4006: number; // the floor whose guard has fled
    4007: Goods[]; // the day's produce
  }
  interface Notifications {
    /** The player wants to fight on the floor with that id. */
    TOWER_POINT_ATTACK: number;
    TOWER_POINT_ATTACK_END: undefined;
    TOWER_POINT_AWARD_REFRESH: undefined;
    TOWER_POINT_RECORD: PointRecord[];
    /** The player has seen that a guard has fled, from the floor with that id. */
    TOWER_POINT_REFRESH: number;
    /** The player goes up to the level that he has reached. */
    TRIAL_TOWER_LEVEL_UP: undefined;
  }
}

/** The trial tower, whose levels open with the age of the server. */
export class TrialTowerService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4001, this.setTrialTowerRefresh);
    this.onRpc(4002, this.setTowerPointAward);
    this.onRpc(4003, (records = []) => this.notify('TOWER_POINT_RECORD', records));
    this.onRpc(4004, this.setTowerLevelUp);
    this.onRpc(4006, this.setTrialTowerFastAttack);
    this.onRpc(4007, this.setTrialTowerProduce);
    const end = (record: FightRecord) => this.trialTowerFightEnd(record);
    this.getService(FightService).registerFightEnd(TOWER_FIGHT, end);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.trialData.canAttack = true;
    GameData.profile.getCd(CounterId.TOWER_PRODUCE).onUpdate(this, this.checkTipNum);
    DateUtil.onDaily(this, this.checkTipNum);
    this.checkTipNum();
  }

  /** `autoStartNext`: he fights as he stands, and goes on after a victory. */
  attackTowerPoint(templateId: number, autoStartNext: boolean): void {
    if (!GameData.trialData.canAttack) return;
    if (GameData.profile.getCd(CounterId.TRIAL_TOWER).getValue() <= 0) {
      TipsView.showAlert(NO_CHALLENGES);
      return;
    }
    const params = { templateId, autoFight: autoStartNext };
    this.getService(FightService).startFight(new FightParamsContext(TOWER_FIGHT, params));
  }

  getTrialTowerPointRecords(templateId: number): void {
    this.rpc('trialRO', 'getTrialTowerPointRecords', [templateId]);
  }

  receiveTrialTowerPointAward(templateId: number): void {
    this.rpcOnce('trialRO', 'receiveTrialTowerPointAward', [templateId]);
  }

  receiveTowerProduce(towerId: number): void {
    this.rpcOnce('trialRO', 'receiveTowerProduce', [towerId]);
  }

  /** The player has read that a level is passed. */
  doTrialTowerLevelUp(towerId: number): void {
    this.rpcOnce('trialRO', 'trialTowerLevelUp', [towerId]);
  }

  /** Tells that a level is passed, unless that was told. `showLastAlert`: also that no floor is left. */
  checkTrialTowerLevelUp(tower: TrialTower, showLastAlert = true): void {
    const current = tower.getCurrentPointTemplate();
    const passed = GameConfig.getPointLevelTemplate(
      (current ?? GameConfig.getTowerPointTemplate(tower.getTowerTemplate().firstPoint))?.level ?? 0,
    );
    const levelUp = () => this.doTrialTowerLevelUp(tower.templateId);
    if (!tower.getNextPointTemplate()) {
      if (showLastAlert) alertLevel(`${PASSED}（當前已通關，等待開啟更多關卡）`, [passed?.name ?? ''], levelUp);
      return;
    }
    if (!passed || !tower.useOldData()) return;
    GameData.trialData.canAttack = false;
    if (passed.dialogueId > 0) {
      const talk = DialogueContext.create([passed.dialogueId], levelUp, { left: levelUp, showSkip: true });
      this.getService(QuestsStoryService).startDialogue(talk);
      return;
    }
    const next = tower.getLevelTemplate();
    const wait = GameData.globalInfo.getWaitTime(next.openDayLimit);
    if (wait > 0) {
      const text = `${PASSED}（<#o>{1}<#n>將在{{D}天}{{h}小時}後開啟）`;
      alertLevel(DateUtil.formatTime(wait, text), [passed.name, next.name], levelUp);
    } else alertLevel(`${PASSED}，即將進入下一層${isFlightLevel(next.level) ? FLEEING : ''}`, [passed.name], levelUp);
  }

  /** The popup of the last guard of a level, who has fled, is closed. */
  trialTowerFastAttackEnd(pointTemplateId: number): void {
    const point = GameConfig.getTowerPointTemplate(pointTemplateId);
    const tower = GameData.trialData.getTrialTower(point?.tower ?? 0);
    if (!point || !tower) return;
    this.announceLevel(point.level);
    this.checkTrialTowerLevelUp(tower);
  }

  showLevelUp(): void {
    this.notify('TRIAL_TOWER_LEVEL_UP');
  }

  private announceLevel(level: number) {
    announceDeed(LEVEL_HORN, GameConfig.getPointLevelTemplate(level)?.name ?? '');
  }

  trialTowerFightEnd(record: FightRecord): void {
    const point = GameConfig.getTowerPointTemplate(record.defender.playerId);
    const tower = GameData.trialData.getTrialTower(point?.tower ?? 0);
    if (!record.isWin() || !point || !tower) return;
    this.passPoint(tower, point.id);
    this.notify('TOWER_POINT_AWARD_REFRESH');
    const next = tower.getNextPointTemplate();
    if (next?.level !== point.level) {
      this.announceLevel(point.level);
      this.checkTrialTowerLevelUp(tower);
    } else if (record.resultConfirm) {
      const isOpen = GameData.globalInfo.getWaitTime(tower.getLevelTemplate().openDayLimit) <= 0;
      if (isOpen) this.attackTowerPoint(next.id, GameData.trialData.autoStartNext);
      else TipsView.showAlert(NO_CHALLENGES);
    }
    this.getService(DeliveryGiftService).checkDeliveryGift([point.id]);
  }

  private passPoint(tower: TrialTower, pointId: number) {
    // A reconnect during the fight has brought later news already.
    tower.currentPointId = Math.max(tower.currentPointId, pointId);
    this.checkTipNum();
    tower.update();
    GameData.featureData.getFeature(FeatureId.TRIAL_TOWER).update();
    const next = tower.getNextPointTemplate();
    if (next) AssetsUtil.preLoadPvePoint(next.pointId);
  }

  private setTrialTowerRefresh(record: TrialTowerRecord) {
    const tower = GameData.trialData.getTrialTower(record.templateId);
    if (!tower) return;
    tower.change(record);
    this.checkTipNum();
    this.showLevelUp();
  }

  private setTowerPointAward({ templateId, receivedLevel }: Answers[4002]) {
    this.answered('receiveTrialTowerPointAward', templateId);
    const template = GameConfig.getTowerPointAwardTemplate(templateId);
    const tower = GameData.trialData.getTrialTower(template?.tower ?? 0);
    if (!template || !tower) return;
    tower.receivedPointAward = [...new Set([...tower.receivedPointAward, templateId])];
    tower.receivedLevel = receivedLevel;
    AwardResultView.alert({ awardList: template.award });
    this.checkTipNum();
    tower.update();
    this.notify('TOWER_POINT_AWARD_REFRESH');
  }

  private setTowerLevelUp(towerId: number) {
    this.answered('trialTowerLevelUp');
    const { trialData } = GameData;
    const tower = trialData.getTrialTower(towerId);
    if (!tower) return;
    const passed = GameConfig.getPointLevelTemplate(tower.getCurrentPointTemplate()?.level ?? 0);
    const isNew = tower.useOldData();
    tower.lastLevel = tower.getCurrentLevel();
    trialData.canAttack = true;
    tower.update();
    if (isNew && isFlightLevel(tower.getLevelTemplate().level)) {
      alertLevel(`${PASSED}，即將進入下一層${FLEEING}`, [passed?.name ?? ''], () => this.showLevelUp());
    } else this.showLevelUp();
  }

  /** No fight follows, so nobody waits for one any more. */
  private setTrialTowerFastAttack(pointId: number) {
    this.getService(FightService).startFailed();
    const tower = GameData.trialData.getTrialTower(GameConfig.getTowerPointTemplate(pointId)?.tower ?? 0);
    if (!tower) return;
    this.passPoint(tower, pointId);
    TowerPointFastAttackCmd.start(pointId);
    this.notify('TOWER_POINT_ATTACK_END');
    this.getService(DeliveryGiftService).checkDeliveryGift([pointId]);
  }

  private setTrialTowerProduce(awards: Goods[]) {
    this.answered('receiveTowerProduce');
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  /** The awards that are due, and the day's produce. */
  private checkTipNum() {
    const { trialData, featureData } = GameData;
    const due = trialData.getTrialTower(TrialData.TOWER)?.getPointAwardCountUnreceived() ?? 0;
    featureData.getFeature(FeatureId.TRIAL_TOWER).setTipNum(due + Number(trialData.isProduceDue));
  }
}

const isFlightLevel = (level: number) => level === ConstantTemplate.getIntValue(FLIGHT_LEVEL);

function alertLevel(text: string, names: string[], closed: Callback): void {
  const context = new AlertContext(GameResource.fill(text, ...names), closed, false, 'center');
  Object.assign(context, { title: '難度升級', yesLabel: '我知道了', closeYes: true });
  AlertView.alert(context);
}
