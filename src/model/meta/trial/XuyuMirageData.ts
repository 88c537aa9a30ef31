import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import type { XuyuMirageTemplate } from '@/conf/trial/trial';
import { XuyuMirageAwardTemplate } from '@/conf/trial/XuyuMirageAwardTemplate';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { XuyuMirageDoubleAward } from './XuyuMirageDoubleAward';
import type { XuyuMirageEvent } from './XuyuMirageEvent';
import { XuyuMirageTarget, type XuyuMirageTargetRecord } from './XuyuMirageTarget';

/** What the mirage's double awards cost. */
export const DOUBLE_PRICE = 1903;

export interface XuyuMirageRecord {
  stage: number;
  passId: number;
  farthestPointId: number;
  receivable: boolean;
  showTarget: XuyuMirageTargetRecord[];
  receivedPointAward: number[];
  receivedLevel: number;
  buyDoubleAward: boolean;
  doublePointAwardReceived: number[];
  doubleStageAwardReceived: number[];
}

/** A run through the mirage, in which the heroes keep their wounds. */
export class XuyuMirageData extends Updater {
  stage = 1;
  /** The last grade that was passed, and the farthest ever. */
  passId = 0;
  farthestPointId = 0;
  /** The box of the last grade waits to be opened. */
  receivable = false;
  /** The first is the next to fight. */
  showTarget: XuyuMirageTarget[] = [];
  receivedPointAward: number[] = [];
  receivedLevel = 1;
  /** Bought for this run. */
  buyDoubleAward = false;
  doublePointAwardReceived: number[] = [];
  doubleStageAwardReceived: number[] = [];
  /** Who waits on the way. */
  eventList: XuyuMirageEvent[] = [];
  private doubles: { stage: number; level: number; list: XuyuMirageDoubleAward[] } = { stage: 0, level: 0, list: [] };

  override setData({
    stage = 1,
    passId = 0,
    farthestPointId = 0,
    receivable = false,
    showTarget = [],
    receivedPointAward = [],
    receivedLevel = 1,
    buyDoubleAward = false,
    doublePointAwardReceived = [],
    doubleStageAwardReceived = [],
  }: XuyuMirageRecord): void {
    Object.assign(this, { stage, passId, farthestPointId, receivable, receivedPointAward, receivedLevel });
    Object.assign(this, { buyDoubleAward, doublePointAwardReceived, doubleStageAwardReceived });
    this.showTarget = showTarget.map(XuyuMirageTarget.create);
    this.sortTargets();
  }

  sortTargets(): void {
    this.showTarget.sort((a, b) => a.templateId - b.templateId);
  }

  getPassedTemplate(): XuyuMirageTemplate | null {
    return GameConfig.getXuyuMirageTemplate(this.passId);
  }

  /** 0 when all are passed. */
  getNextId(): number {
    const passed = this.getPassedTemplate();
    return passed ? passed.nextId : (GameConfig.getGroup('xuyuMirage', 'stage', this.stage)[0]?.id ?? 0);
  }

  /** It may lie in the stage that a reset leads to. */
  getNextTemplate(): XuyuMirageTemplate | null {
    return GameConfig.getXuyuMirageTemplate(this.getNextId());
  }

  /** The next grade, while the stage has one. */
  getStageNext(): XuyuMirageTemplate | null {
    const next = this.getNextTemplate();
    return next?.stage === this.stage ? next : null;
  }

  getReceivedLevel(): number {
    return this.receivedLevel;
  }

  /** The awards of the stage, in the order of the bar. */
  getStageAwards(): XuyuMirageAwardTemplate[] {
    const list = XuyuMirageAwardTemplate.getXuyuMirageAwardTemplateList(this.getReceivedLevel(), this.stage);
    return [...list].sort((a, b) => a.point - b.point);
  }

  isAwardDue({ id, point }: XuyuMirageAwardTemplate): boolean {
    return this.passId >= point && !this.receivedPointAward.includes(id);
  }

  getPointAwardCountUnreceived(): number {
    return this.getStageAwards().filter((award) => this.isAwardDue(award)).length;
  }

  /** Those of the stage, each box after the grade that opens it. */
  get doubleAwardList(): XuyuMirageDoubleAward[] {
    const { stage, receivedLevel: level } = this;
    if (this.doubles.stage !== stage || this.doubles.level !== level) {
      const boxes = this.getStageAwards();
      const list = GameConfig.getGroup('xuyuMirage', 'stage', stage).flatMap(({ id }) => [
        new XuyuMirageDoubleAward(this, XuyuMirageDoubleAward.POINT, id),
        ...boxes
          .filter(({ point }) => point === id)
          .map((box) => new XuyuMirageDoubleAward(this, XuyuMirageDoubleAward.STAGE, box.id)),
      ]);
      this.doubles = { stage, level, list };
    }
    return this.doubles.list;
  }

  refreshDoubleAward(): void {
    for (const award of this.doubleAwardList) award.update();
  }

  getDoubleCountUnreceived(): number {
    if (!this.buyDoubleAward) return 0;
    return this.doubleAwardList.filter(({ available, isReceive }) => available && !isReceive).length;
  }

  hasDoubleReceive(): boolean {
    return this.getDoubleCountUnreceived() > 0;
  }

  /** A grade of the stage is passed. */
  private get hasPassed(): boolean {
    return this.getPassedTemplate()?.stage === this.stage;
  }

  canBuyDouble(): boolean {
    return !this.buyDoubleAward && this.hasPassed;
  }

  /** The resets that would bring something: who hasn't fought yet begins anew with what he has. */
  getUsefulResets(): number {
    const hasBegun = this.hasPassed || this.getReviveWarriorList().length > 0;
    return hasBegun ? GameData.profile.getCd(CounterId.XUYU_RESETS).getValue() : 0;
  }

  /** Whom the player must answer before he goes on. */
  getForceEvent(): XuyuMirageEvent | null {
    return this.eventList[0] ?? null;
  }

  /** The fallen. */
  getReviveWarriorList(): Warrior[] {
    return GameData.warriorData.recruitedList.filter(({ xuyuHp }) => xuyuHp <= 0);
  }

  isSurvive(): boolean {
    return GameData.warriorData.recruitedList.some(({ xuyuHp }) => xuyuHp > 0);
  }
}
