import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GuTower, type GuTowerRecord } from '@/model/meta/trial/GuTower';
import type { PointRecord } from '@/model/meta/trial/PointRecord';
import { GuTowerFightFormationCmd } from '@/modules/fight/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { NO_CHALLENGES } from './TrialTowerService';

const DAILY_REMINDER = 'LOCAL_GU_TOWER_DAILY_TIP';
const FULL_STARS = 3;

declare module '@/core/mvc' {
  interface Answers {
    44630: FightInit; // a line-up to arrange. No fight is open yet
    44631: GuTowerRecord & { currentPointId: number }; // the floor after a victory, and the point that was fought
    44632: number[]; // the awards of a floor that were taken, old and new
    44633: PointRecord[];
  }
  interface Notifications {
    GU_TOWER_ALL_STAR_SCHEDULE: undefined;
    /** Nobody arranges a fight there any more, and none has begun. */
    GU_TOWER_FORMATION_RETURN: undefined;
    /** The floor that was passed for the first time; -1: it was passed before. */
    GU_TOWER_PASS_ALERT: number;
    /** The player wants to fight at the point with that id. */
    GU_TOWER_POINT_ATTACK: number;
    GU_TOWER_POINT_RECORD: PointRecord[];
    GU_TOWER_RECEIVE_SUCC: undefined;
    /** True: on to the next point. */
    GU_TOWER_SHOW_TWEEN: boolean;
  }
}

/** The gu tower with its stars. */
export class GuTowerService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(44630, this.setGuTowerFormation);
    this.onRpc(44631, this.setGuTowerFightEnd);
    this.onRpc(44632, this.setGuTowerProgressAwardSucc);
    this.onRpc(44633, (records = []) => this.notify('GU_TOWER_POINT_RECORD', records));
    this.onNotify('PROFILE_LEVEL_UP', this.checkGuTowerTip);
    this.onNotify('REQUEST_REFUSED', ({ data: { method } }) => {
      if (method === 'getGuTowerFormation') this.notify('GU_TOWER_FORMATION_RETURN');
    });
  }

  override onInitialize() {
    super.onInitialize();
    GameData.profile.getCd(CounterId.GU_TOWER).onUpdate(this, this.checkGuTowerTip);
    DateUtil.onDaily(this, this.checkGuTowerTip);
    this.checkGuTowerTip();
  }

  /** Asks for the line-up at a point. A point that has a star costs no challenge any more. */
  getGuTowerFormation(templateId: number): void {
    if (!this.mayFight(templateId)) {
      TipsView.showAlert(NO_CHALLENGES);
      return;
    }
    this.notify('LOCK_FIGHT_PVE_POINT');
    this.rpcLast('trialRO', 'getGuTowerFormation', [templateId]);
  }

  mayFight(pointId: number): boolean {
    const tower = GameData.guTowerData.guTowerMap[GameConfig.getGuTowerPointTemplate(pointId)?.floor ?? 0];
    return !tower || tower.getPointStar(pointId) > 0 || GameData.profile.getCd(CounterId.GU_TOWER).getValue() > 0;
  }

  getGuTowerPointRecords(templateId: number): void {
    this.rpc('trialRO', 'getGuTowerPointRecords', [templateId]);
  }

  /** The server pays all that are due on the award's floor. */
  receiveGuTowerProgressAward(templateId: number): void {
    const { floor = 0, starNum = 0 } = GameConfig.getGuTowerPointAwardTemplate(templateId) ?? {};
    const tower = GameData.guTowerData.guTowerMap[floor];
    if (!tower || tower.getTotalStar() < starNum || tower.pointAwardReceiveds.includes(templateId)) return;
    this.rpcOnce('trialRO', 'receiveGuTowerProgressAward', [floor]);
  }

  checkGuTowerTip(): void {
    CallLater.add(this, this.doCheckGuTowerTip);
  }

  private setGuTowerFormation(data: FightInit) {
    // Asked for twice, it comes twice.
    if (!this.getAsked('getGuTowerFormation').length) return;
    this.answered('getGuTowerFormation');
    const record = new FightRecord();
    record.setData(data);
    GuTowerFightFormationCmd.start(record);
  }

  private setGuTowerFightEnd({ currentPointId, ...record }: GuTowerRecord & { currentPointId: number }) {
    const tower = GameData.guTowerData.guTowerMap[record.templateId];
    const point = GameConfig.getGuTowerPointTemplate(currentPointId);
    if (tower) {
      const starsBefore = tower.getPointStar(currentPointId);
      tower.setData(record);
      const isFirst = !starsBefore && tower.getPointStar(currentPointId) > 0;
      tower.currentAttackId = currentPointId;
      tower.update();
      if (point) this.goOn(tower, point.nextId, isFirst);
      this.checkGuTowerTip();
    }
    this.notify('GU_TOWER_ALL_STAR_SCHEDULE');
  }

  /** Where the player goes after a victory. */
  private goOn(tower: GuTower, nextId: number, isFirst: boolean) {
    const next = GameConfig.getGuTowerPointTemplate(nextId);
    if (next && next.floor !== tower.templateId) {
      const { levelLimit = 0 } = GameConfig.getGuTowerTemplate(next.floor) ?? {};
      if (GameData.profile.level < levelLimit) this.notify('GU_TOWER_SHOW_TWEEN', false);
      else if (!tower.getPointStar(nextId)) this.notify('GU_TOWER_PASS_ALERT', isFirst ? tower.templateId : -1);
      return;
    }
    const isOpen = !!next && tower.getPointStar(nextId) < FULL_STARS;
    if (isOpen) tower.currentAttackId = nextId;
    this.notify('GU_TOWER_SHOW_TWEEN', isOpen);
  }

  private setGuTowerProgressAwardSucc(received: number[] = []) {
    this.answered('receiveGuTowerProgressAward');
    const templates = received.flatMap((id) => GameConfig.getGuTowerPointAwardTemplate(id) ?? []);
    const tower = GameData.guTowerData.guTowerMap[templates[0]?.floor ?? 0];
    if (tower) {
      const fresh = templates.filter(({ id }) => !tower.pointAwardReceiveds.includes(id));
      tower.pointAwardReceiveds = received;
      tower.update();
      const awardList = AwardItem.mergeAwardItemListSort(
        fresh.flatMap(({ awards }) => awards),
        true,
      );
      if (awardList.length) AwardResultView.alert({ awardList });
    }
    this.checkGuTowerTip();
    this.notify('GU_TOWER_RECEIVE_SUCC');
  }

  private doCheckGuTowerTip() {
    const { guTowerData, featureData, profile } = GameData;
    const towers = guTowerData.guTowerList;
    for (const tower of towers) tower.checkStatus();
    const due = towers.filter((tower) => tower.hasFlag(GuTower.FLAG_DUE)).length;
    const isAttackable = towers.some((tower) => !tower.hasFlag(GuTower.FLAG_LOCKED) && tower.getFirstNoPass());
    const reminds =
      isAttackable && profile.getCd(CounterId.GU_TOWER).getValue() > 0 && GameData.checkLocalTipTime(DAILY_REMINDER);
    featureData.getFeature(FeatureId.GU_TOWER).setTipNum(due + (reminds ? 1 : 0));
  }
}
