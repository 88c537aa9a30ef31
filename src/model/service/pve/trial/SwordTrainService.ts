import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { SwordTrainTemplate } from '@/conf/trial/SwordTrainTemplate';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { Sword } from '@/model/meta/trial/Sword';
import { SwordData } from '@/model/meta/trial/SwordData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { FightService } from '../fight/FightService';

const SWORD_TRAINING = 28;
const TYPES = Object.keys(SwordData.FEATURES).map(Number);

declare module '@/core/mvc' {
  interface Answers {
    2120: { awardItems: Goods[]; templateId: number; passedPoint: number };
  }
  interface Notifications {
    SWORD_FIGHT_RESULT_CLOSE: undefined;
  }
}

/** Stages of several waves, which pay for as many as were won. */
export class SwordTrainService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2120, this.setAwardReceive);
    this.onNotify('PROFILE_LEVEL_UP', this.refreshSwordList);
    this.getService(FightService).registerFightEnd(SWORD_TRAINING, (record: FightRecord) => {
      // The player wants to do better.
      if (record.resultConfirm) this.attack(record.defenderTeam?.teamId ?? 0);
    });
  }

  override onInitialize() {
    super.onInitialize();
    const { swordData } = GameData;
    swordData.init();
    DateUtil.onDaily(this, this.refresh);
    // Items give further attempts.
    for (const type of TYPES) swordData.getCd(type)?.onUpdate(this, this.checkTipNum);
    this.refresh();
  }

  attack(templateId: number): void {
    this.getService(FightService).startFight(new FightParamsContext(SWORD_TRAINING, { templateId }));
  }

  /** Takes what the waves of the last fight have brought. That is what costs the attempt. */
  receiveAward(templateId: number): void {
    this.rpcOnce('pveRO', 'receiveSwordTrainAward', [templateId]);
  }

  refreshSwordList(): void {
    const { swordData, profile } = GameData;
    for (const type of TYPES) {
      const swords = swordData.getSwordsByType(type);
      const passed = swordData.passedDic[type] ?? 0;
      const next = SwordTrainTemplate.getNextTrainTemplate(passed, type);
      const isUnlocked = ({ templateId: id }: Sword) =>
        !next || id < next.id || (id === next.id && next.level <= profile.level);
      const current = swords.findLast(isUnlocked);
      for (const sword of swords) {
        sword.unlock = isUnlocked(sword);
        sword.pass = sword.templateId <= passed;
        if (sword === current) sword.addFlag(Sword.FLAG_CURRENT);
        else sword.removeFlag(Sword.FLAG_CURRENT);
        sword.update();
      }
    }
    swordData.update();
  }

  checkTipNum(): void {
    CallLater.add(this, this.doCheckTipNum);
  }

  private refresh() {
    this.checkTipNum();
    this.refreshSwordList();
  }

  private setAwardReceive({ awardItems, templateId, passedPoint }: Answers[2120]) {
    this.answered('receiveSwordTrainAward');
    const stage = GameConfig.getSwordTrainTemplate(templateId);
    if (stage) GameData.swordData.passedDic[stage.type] = passedPoint;
    this.notify('SWORD_FIGHT_RESULT_CLOSE');
    const awardList = AwardItem.generate(awardItems);
    if (awardList.length) AwardResultView.alert({ awardList });
    this.refresh();
  }

  private doCheckTipNum() {
    const { featureData, swordData } = GameData;
    for (const type of TYPES) featureData.getFeature(SwordData.FEATURES[type]).setTipNum(swordData.getAttempts(type));
  }
}
