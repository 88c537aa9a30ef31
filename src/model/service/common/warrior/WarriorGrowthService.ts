import { FormulaUtil } from '@/conf/FormulaUtil';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView, type Goods, GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { AwakenSkill } from '@/model/meta/warrior/AwakenSkill';
import { Warrior, type WarriorRecord } from '@/model/meta/warrior/Warrior';
import type { FormRecord, WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { AwakenMaxCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { watchGoods } from './heroDots';
import { WarriorService } from './WarriorService';

/** The red dot of an awakening skill. */
const FLAG_READY = 1;

interface SkillLevel {
  awakenSkillId: number;
  level: number;
}

interface StageAnswer {
  templateId: number;
  awakenStage: number;
  awakenLevel?: number;
  fullAwaken?: boolean;
  awakenSkillVOList?: SkillLevel[];
}

declare module '@/core/mvc' {
  interface Answers {
    2826: WarriorRecord;
    2870: { templateId: number; awakenLevel: number } | null;
    2871: (SkillLevel & { formId: number }) | null;
    2872: number; // the form that has begun to awaken
    2873: StageAnswer | null;
    2874: number; // the form that has nothing left to awaken
    2882: { warriorId: number; formId: number; items: Goods[] };
    2883: { warriorId: number; items: Goods[] }; // what a reset of the awakening would give back
    44510: { formId: number; gasLevel?: number; gasStage?: number };
  }
  interface Notifications {
    AWAKEN_LEVEL_UP: number;
    AWAKEN_RESET_ITEM: Answers[2883];
    AWAKEN_STAGE_UP: undefined;
    AWAKEN_SWITCH: undefined;
    AWAKEN_UPGRADE_VIEW_CLOSE: WarriorFormState;
    WARRIOR_GAS_UPGRADE: Answers[44510];
    WARRIOR_STAR_UPGRADE: WarriorRecord;
  }
}

const formOf = (formId = 0): WarriorFormState | undefined => GameData.warriorData.formMap[formId];
const canPay = (costs?: readonly Goods[] | null) => !!costs && GameUtil.checkItemConsumeList(costs);

/**
 * Stars, awakening and the five energies. Every answer is written at once, so that none is lost with a screen; a screen
 * that plays a rise does so on a copy from before its request.
 */
export class WarriorGrowthService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2826, this.setWarriorStarUpgrade);
    this.onRpc(2870, this.setWarriorAwakenLevelUpgrade);
    this.onRpc(2871, this.setWarriorAwakenSkillUpgrade);
    this.onRpc(2872, this.setWarriorAwakenStart);
    this.onRpc(2873, this.setWarriorAwakenStageUpgrade);
    this.onRpc(2874, this.setWarriorFormFullAwaken);
    this.onRpc(2882, this.setWarriorAwakenReset);
    this.onRpc(2883, this.setAwakenResetItem);
    this.onRpc(44510, this.setUpgradeGas);
    this.onNotify('AWAKEN_UPGRADE_VIEW_CLOSE', ({ data }) => this.checkFullAwaken(data));
    this.onNotify('WARRIOR_CHANGED', this.checkWarriorStar);
    this.onNotify('FORMATION_DEFAULT_CHANGE', this.checkWarriorStar);
  }

  override onInitialize() {
    super.onInitialize();
    watchGoods(this, this.checkWarriorStar);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkWarriorStar);
    this.checkWarriorStar();
  }

  /** Lights the next step, or after the tenth raises the star. */
  starUpgrade(formId: number): void {
    this.rpcStep('warriorRO', 'starUpgrade', [formId], null);
  }

  startAwaken(formId: number): void {
    if (!formOf(formId)?.isCanAwaken() || !GameData.warriorData.checkAwakenOpen()) return;
    this.rpcOnce('warriorRO', 'startAwaken', [formId]);
  }

  upgradeAwakenLevel(formId: number): void {
    if (!canPay(formOf(formId)?.getNextAwakenLevelTemplate()?.consumes)) return;
    this.rpcStep('warriorRO', 'upgradeAwakenLevel', [formId]);
  }

  /** Tells whether an answer is to come. */
  upgradeAwakenStage(formId: number): boolean {
    const form = formOf(formId);
    if (form?.getNextAwakenLevelTemplate() || !canPay(form?.getNextAwakenStageTemplate()?.consumeList)) return false;
    this.rpcStep('warriorRO', 'upgradeAwakenStage', [formId], null);
    return true;
  }

  upgradeAwakenSkill({ awakenSkillId, level }: AwakenSkill): void {
    if (!canPay(GameConfig.getWarriorAwakenSkillTemplate(awakenSkillId, level + 1)?.consumes)) return;
    this.rpcStep('warriorRO', 'upgradeAwakenSkill', [awakenSkillId]);
  }

  getAwakenResetItem(templateId: number): void {
    this.rpcOnce('warriorRO', 'getAwakenResetItem', [templateId]);
  }

  warriorAwakenReset(templateId: number): void {
    if (!GameUtil.checkMoney(FormulaUtil.evalWarriorAwakenResetCountGold(), true)) return;
    this.rpcOnce('warriorRO', 'warriorAwakenReset', [templateId]);
  }

  onUpgradeGas(formId: number): void {
    this.rpcStep('warriorRO', 'upgradeGas', [formId], null);
  }

  /** Celebrates a form that has nothing left to awaken. */
  checkFullAwaken(form: WarriorFormState): void {
    if (form.checkFullAwaken()) AwakenMaxCmd.start(form);
  }

  private setWarriorStarUpgrade(record: WarriorRecord) {
    this.answered('starUpgrade');
    this.getService(WarriorService).setWarriorUpdate(record);
    this.notify('WARRIOR_STAR_UPGRADE', record);
  }

  private setWarriorAwakenStart(formId: number) {
    this.answered('startAwaken', formId);
    this.changeFormState(formId, { startAwaken: true });
    this.notify('AWAKEN_SWITCH');
  }

  private setWarriorAwakenLevelUpgrade(answer: Answers[2870]) {
    if (!answer) {
      this.refuse('upgradeAwakenLevel');
      return;
    }
    this.answered('upgradeAwakenLevel', answer.templateId);
    this.changeFormState(answer.templateId, { awakenLevel: answer.awakenLevel });
    this.notify('AWAKEN_LEVEL_UP', answer.awakenLevel);
  }

  private setWarriorAwakenStageUpgrade(answer: Answers[2873]) {
    if (!answer) {
      this.refuse('upgradeAwakenStage');
      return;
    }
    this.answered('upgradeAwakenStage');
    const { templateId, ...fields } = answer;
    this.changeFormState(templateId, { awakenLevel: 0, fullAwaken: false, ...fields });
    this.notify('AWAKEN_STAGE_UP');
  }

  private setWarriorAwakenSkillUpgrade(answer: Answers[2871]) {
    this.answered('upgradeAwakenSkill', answer?.awakenSkillId);
    const form = formOf(answer?.formId);
    if (!answer || !form) return;
    const { awakenSkillId, level } = answer;
    this.changeFormState(form.templateId, { awakenSkillVOList: [{ awakenSkillId, level }] });
    form.awakenSkillDic[awakenSkillId]?.update();
    // The word art of an earlier level may still be on: only the last one celebrates.
    const end = form.checkFullAwaken() ? () => this.checkFullAwaken(form) : null;
    TipsView.showTextTweenEffect('new_upgrade_succ', { end });
  }

  private setWarriorFormFullAwaken(formId: number) {
    this.changeFormState(formId, { fullAwaken: true });
  }

  private setAwakenResetItem(answer: Answers[2883]) {
    this.answered('getAwakenResetItem', answer.warriorId);
    this.notify('AWAKEN_RESET_ITEM', answer);
  }

  private setWarriorAwakenReset({ warriorId, formId, items }: Answers[2882]) {
    this.answered('warriorAwakenReset', warriorId);
    const awakenSkillVOList = formOf(formId)?.awakenSkillList.map(({ awakenSkillId }) => ({ awakenSkillId, level: 0 }));
    this.changeFormState(formId, { awakenStage: 0, awakenLevel: 0, awakenSkillVOList });
    AwardResultView.alert(new AwardResultContext(AwardItem.generate(items)));
  }

  private setUpgradeGas(answer: Answers[44510]) {
    this.answered('upgradeGas');
    const { formId, gasLevel = 0, gasStage = 0 } = answer;
    this.changeFormState(formId, { gasLevel, gasStage });
    this.notify('WARRIOR_GAS_UPGRADE', answer);
  }

  /** An empty answer changes nothing. The page that holds still for it goes on. */
  private refuse(method: string) {
    this.notify('REQUEST_REFUSED', { object: 'warriorRO', method, text: '' });
  }

  private changeFormState(templateId: number, fields: Omit<FormRecord, 'templateId'>) {
    const warrior = formOf(templateId)?.warrior;
    if (warrior)
      this.getService(WarriorService).setWarriorUpdate({
        templateId: warrior.templateId,
        formList: [{ templateId, ...fields }],
      });
  }

  checkWarriorStar(): void {
    CallLater.add(this, this.doCheckWarriorStar);
  }

  private doCheckWarriorStar() {
    const { featureData, warriorData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.WARRIOR_STAR)) return;
    let total = 0;
    for (const warrior of warriorData.recruitedList) {
      const ready = canRaiseStar(warrior.getForm());
      warrior.setFlag(Warrior.FLAG_STAR_UPGRADE, ready);
      const count = Number(ready) + countAwakening(warrior);
      warrior.update();
      if (warrior.hasFlag(Warrior.FLAG_DEPLOYED)) total += count;
    }
    featureData.getFeature(FeatureId.WARRIOR_STAR).setTipNum(total);
    this.checkWarriorGasTip();
    GuideView.check(false);
  }

  checkWarriorGasTip(): void {
    CallLater.add(this, this.doCheckWarriorGasTip);
  }

  /** Counts heroes outside the lineup, too. */
  private doCheckWarriorGasTip() {
    const { featureData, warriorData } = GameData;
    const warriors = featureData.isFeatureOpen(FeatureId.WARRIOR_GAS) ? warriorData.recruitedList : [];
    for (const warrior of warriors) warrior.checkWarriorGas();
    featureData
      .getFeature(FeatureId.WARRIOR_GAS)
      .setTipNum(warriors.filter((one) => one.hasFlag(Warrior.FLAG_WARRIOR_GAS)).length);
  }
}

/** The next step of the star can be paid, or after the last one the next star. */
function canRaiseStar(form: WarriorFormState): boolean {
  const steps = form.starStepAttributeList;
  const pos = form.getCurrSelectedStarPos();
  const costs = pos < steps.length ? steps[pos].getStarStepConsumeItemList() : form.getNextTemplate()?.consumeList;
  return !!costs && GameUtil.checkItemConsumeList(costs);
}

/** Marks what a hero at his last star can still awaken, and counts it. */
function countAwakening(warrior: Warrior): number {
  const form = warrior.getForm();
  if (form.getNextTemplate() || !GameData.warriorData.checkAwakenOpen()) {
    warrior.removeFlag(Warrior.FLAG_AWAKEN_UPGRADE);
    return 0;
  }
  const nextStage = form.getNextAwakenStageTemplate();
  const begins = form.isCanAwaken();
  const rises = canPay(form.getNextAwakenCosts());
  warrior.setFlag(Warrior.FLAG_AWAKEN_UPGRADE, begins || rises);

  let skills = 0;
  for (const skill of form.awakenSkillList) {
    const next = GameConfig.getWarriorAwakenSkillTemplate(skill.awakenSkillId, skill.level + 1);
    const ready = skill.level > 0 && canPay(next?.consumes);
    skill.setFlag(FLAG_READY, ready);
    // As long as a stage is left, the skills can wait.
    if (ready && !nextStage) skills++;
  }
  warrior.setFlag(Warrior.FLAG_AWAKEN_SKILL_UPGRADE, skills > 0);
  return Number(begins) + Number(rises) + skills;
}
