import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultOrderView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { XuyuMirageRecord } from '@/model/meta/trial/XuyuMirageData';
import { XuyuMirageEvent } from '@/model/meta/trial/XuyuMirageEvent';
import { XuyuMirageTarget, type XuyuMirageTargetRecord } from '@/model/meta/trial/XuyuMirageTarget';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { FightService } from '../fight/FightService';

const MIRAGE_FIGHT = 12;

/** What a hero has left of his energy, from 0 to 1. */
interface Energy {
  templateId: number;
  hp: number;
}

interface Run {
  hpVOList: Energy[];
  xuyuMiragetVO: XuyuMirageRecord;
}

declare module '@/core/mvc' {
  interface Answers {
    3501: Run;
    3502: XuyuMirageTargetRecord | null; // who comes into sight after a victory
    3503: { awards: Goods[]; xuyuMiragetVO: XuyuMirageRecord }; // several grades passed at once
    3504: null; // the double award is bought
    3505: number; // the grade whose award came once more
    3506: number; // the box of the bar
    3507: { doublePointAwardReceived: number[]; doubleStageAwardReceived: number[]; awards: Goods[] };
    3508: Energy[];
    3509: Goods[]; // out of the box that a grade has left
    3510: { ids: number[]; receivedPointAward?: number[]; receivedLevel?: number };
    3511: Run; // after a reset
    3512: { id: number }[]; // who waits on the way
    3513: { id: number; awardItem: Goods | null }; // he is gone, perhaps after a purchase
    3514: number[]; // the revived heroes
    3515: null; // everybody who still stands has recovered
  }
  interface Notifications {
    XUYU_MIRAGE_FIGHT_WIN: undefined;
    /** Somebody has come into sight, or nobody. */
    XUYU_MIRAGE_GET_NEW_TARGET: XuyuMirageTarget | null;
    /** Somebody waits on the way. */
    XUYU_MIRAGE_EVENT: undefined;
    XUYU_MIRAGE_LOAD_DATA_SUCC: undefined;
  }
}

/** The mirage, whose fights are fought with what the last ones have left of the heroes. */
export class XuyuMirageService extends Service {
  /** The grade that the fight goes for. */
  private aim = 0;

  override onRegister() {
    super.onRegister();
    this.onRpc(3501, this.setXuyuMirageData);
    this.onRpc(3502, this.setNextTarget);
    this.onRpc(3503, this.setAllFightAward);
    this.onRpc(3504, this.setBuyDoubleAward);
    this.onRpc(3505, this.setReceiveDoublePointAward);
    this.onRpc(3506, this.setReceiveDoubleStageAward);
    this.onRpc(3507, this.setAllReceiveAward);
    this.onRpc(3508, this.setWarriorHp);
    this.onRpc(3509, this.setTargetAward);
    this.onRpc(3510, this.setReceiveStageAward);
    this.onRpc(3511, this.setReset);
    this.onRpc(3512, this.setXuyuMirageEvent);
    this.onRpc(3513, this.setXuyuMirageEventAbandon);
    this.onRpc(3514, this.setReviveEvent);
    this.onRpc(3515, this.setReceiveEvent);
    const fights = this.getService(FightService);
    fights.registerFightStart(MIRAGE_FIGHT, () => {
      this.aim = GameData.xuyuMirageData.getNextId();
    });
    fights.registerFightEnd(MIRAGE_FIGHT, (record: FightRecord) => this.xuyuMirageFightEnd(record));
  }

  override onInitialize() {
    super.onInitialize();
    GameData.profile.getCd(CounterId.XUYU_RESETS).onUpdate(this, this.checkTipNum);
    DateUtil.onDaily(this, this.checkTipNum);
    this.checkTipNum();
  }

  getXuyuMirageData(): void {
    this.rpc('xuyuMirageRO', 'getXuyuMirageData');
  }

  attackTarget(templateId: number): void {
    this.getService(FightService).startFight(new FightParamsContext(MIRAGE_FIGHT, { templateId }));
  }

  /** Passes the grades that the player has passed in former runs. */
  allAttack(): void {
    this.rpcOnce('xuyuMirageRO', 'allAttack');
  }

  getNextTarget(): void {
    this.rpcOnce('xuyuMirageRO', 'getNextTarget');
  }

  receiveTargetAward(): void {
    this.rpcOnce('xuyuMirageRO', 'receiveTargetAward');
  }

  /** All awards of the stage that are due. */
  receiveStageAward(stage: number): void {
    this.rpcOnce('xuyuMirageRO', 'receiveStageAward', [stage]);
  }

  resetXuyuMirageData(): void {
    this.rpcOnce('xuyuMirageRO', 'resetXuyuMirage');
  }

  buyDoubleAward(): void {
    this.rpcOnce('xuyuMirageRO', 'buyDoubleAward');
  }

  allReceiveAward(): void {
    this.rpcOnce('xuyuMirageRO', 'allReceiveAward');
  }

  receiveDoublePointAward(templateId: number): void {
    this.rpcOnce('xuyuMirageRO', 'receiveDoublePointAward', [templateId]);
  }

  receiveDoubleStageAward(templateId: number): void {
    this.rpcOnce('xuyuMirageRO', 'receiveDoubleStageAward', [templateId]);
  }

  /** A good of the merchant by its id, 1 for a recovery, 0 to go on without. */
  finishForceEvent(choice: number): void {
    this.rpcOnce('xuyuMirageRO', 'finishForceEvent', [choice]);
  }

  reviveEvent(): void {
    const ids = GameData.xuyuMirageData.getReviveWarriorList().map(({ templateId }) => templateId);
    if (ids.length) this.rpcOnce('xuyuMirageRO', 'reviveEvent', [ids]);
  }

  /** The awards that are due, and a reset that would bring something. */
  checkTipNum(): void {
    const { xuyuMirageData: data, featureData } = GameData;
    const reset = data.getUsefulResets() > 0 ? 1 : 0;
    const due = data.getPointAwardCountUnreceived() + data.getDoubleCountUnreceived();
    featureData.getFeature(FeatureId.XUYU_MIRAGE).setTipNum(due + reset);
  }

  xuyuMirageFightEnd(record: FightRecord): void {
    if (!record.isWin()) return;
    const { xuyuMirageData: data } = GameData;
    const next = data.getNextId();
    // A reconnect during the fight has brought later news already.
    if (next > 0 && next === this.aim) {
      data.passId = next;
      data.farthestPointId = Math.max(data.farthestPointId, next);
      data.receivable = !!data.getPassedTemplate()?.manualReceive;
      data.refreshDoubleAward();
    }
    this.checkTipNum();
    this.notify('XUYU_MIRAGE_FIGHT_WIN');
  }

  private setXuyuMirageData({ hpVOList, xuyuMiragetVO }: Run) {
    this.setWarriorHp(hpVOList);
    this.setRun(xuyuMiragetVO);
  }

  private setRun(record: XuyuMirageRecord) {
    const { xuyuMirageData } = GameData;
    xuyuMirageData.setData(record);
    xuyuMirageData.refreshDoubleAward();
    xuyuMirageData.update();
    this.notify('XUYU_MIRAGE_LOAD_DATA_SUCC');
    this.checkTipNum();
  }

  private setNextTarget(record: XuyuMirageTargetRecord | null) {
    this.answered('getNextTarget');
    const { xuyuMirageData: data } = GameData;
    const target = record && XuyuMirageTarget.create(record);
    if (target) {
      data.showTarget[0] = target;
      data.sortTargets();
    } else if (data.showTarget.length > 1) {
      data.showTarget = data.showTarget.filter(({ templateId }) => templateId !== data.passId);
    }
    this.notify('XUYU_MIRAGE_GET_NEW_TARGET', target);
  }

  private setAllFightAward({ awards, xuyuMiragetVO }: Answers[3503]) {
    this.answered('allAttack');
    this.setRun(xuyuMiragetVO);
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private setBuyDoubleAward() {
    this.answered('buyDoubleAward');
    GameData.xuyuMirageData.buyDoubleAward = true;
    this.updateDoubles();
  }

  private setReceiveDoublePointAward(id: number) {
    this.answered('receiveDoublePointAward');
    GameData.xuyuMirageData.doublePointAwardReceived.push(id);
    this.updateDoubles(GameConfig.getXuyuMirageTemplate(id)?.awards);
  }

  private setReceiveDoubleStageAward(id: number) {
    this.answered('receiveDoubleStageAward');
    GameData.xuyuMirageData.doubleStageAwardReceived.push(id);
    this.updateDoubles(GameConfig.getXuyuMirageAwardTemplate(id)?.award);
  }

  private setAllReceiveAward(answer: Answers[3507]) {
    this.answered('allReceiveAward');
    const { doublePointAwardReceived = [], doubleStageAwardReceived = [], awards } = answer;
    Object.assign(GameData.xuyuMirageData, { doublePointAwardReceived, doubleStageAwardReceived });
    this.updateDoubles(AwardItem.generate(awards));
  }

  private updateDoubles(awardList: AwardItem[] = []) {
    const { xuyuMirageData } = GameData;
    if (awardList.length) AwardResultView.alert({ awardList });
    xuyuMirageData.refreshDoubleAward();
    xuyuMirageData.update();
    this.checkTipNum();
  }

  private setWarriorHp(list: Energy[] = []) {
    for (const { templateId, hp = 0 } of list) {
      const warrior = GameData.warriorData.getWarrior(templateId);
      if (warrior) warrior.xuyuHp = hp;
    }
    GameData.xuyuMirageData.update();
    this.checkTipNum();
  }

  private setTargetAward(awards: Goods[]) {
    this.answered('receiveTargetAward');
    GameData.xuyuMirageData.receivable = false;
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.getNextTarget();
  }

  private setReceiveStageAward({ ids, receivedPointAward = [], receivedLevel = 1 }: Answers[3510]) {
    this.answered('receiveStageAward');
    const { xuyuMirageData } = GameData;
    Object.assign(xuyuMirageData, { receivedPointAward, receivedLevel });
    const awardList = ids.flatMap((id) => GameConfig.getXuyuMirageAwardTemplate(id)?.award ?? []);
    AwardResultView.alert({ awardList });
    xuyuMirageData.update();
    this.checkTipNum();
  }

  private setXuyuMirageEvent(events: Answers[3512] = []) {
    GameData.xuyuMirageData.eventList = events.map(({ id }) => new XuyuMirageEvent(id));
    this.notify('XUYU_MIRAGE_EVENT');
  }

  private setXuyuMirageEventAbandon({ id, awardItem }: Answers[3513]) {
    this.answered('finishForceEvent');
    this.dropEvent(id);
    if (awardItem) AwardResultOrderView.alert(AwardItem.generate([awardItem]));
  }

  private setReviveEvent(ids: number[]) {
    this.answered('reviveEvent');
    this.dropEvent();
    const revived = GameData.warriorData.recruitedList.filter(({ templateId }) => ids.includes(templateId));
    for (const warrior of revived) warrior.xuyuHp = 1;
    const names = revived.map((warrior) => warrior.getFormTemplate().name).join('、');
    TipsView.showAlert(GameResource.fill('{0}恢復了精力，回到了隊伍中', names));
  }

  private setReceiveEvent() {
    this.answered('finishForceEvent');
    const percent = GameData.xuyuMirageData.getForceEvent()?.getTemplate()?.awardParam ?? 0;
    this.dropEvent();
    for (const warrior of GameData.warriorData.recruitedList) {
      if (warrior.xuyuHp > 0) warrior.xuyuHp = Math.min(1, warrior.xuyuHp + percent * 0.01);
    }
    TipsView.showAlert(GameResource.fill('全體存活夥伴恢復{0}%精力', percent));
  }

  /** The one who must be answered, unless another is named. */
  private dropEvent(gone = GameData.xuyuMirageData.getForceEvent()?.id) {
    const { xuyuMirageData } = GameData;
    xuyuMirageData.eventList = xuyuMirageData.eventList.filter(({ id }) => id !== gone);
  }

  private setReset(run: Run) {
    this.answered('resetXuyuMirage');
    GameData.xuyuMirageData.eventList = [];
    this.setXuyuMirageData(run);
    TipsView.showAlert('已成功重置關卡');
  }
}
