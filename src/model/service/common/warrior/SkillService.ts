import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import type { WarriorTalentTemplate } from '@/conf/warrior/warrior';
import { type Answers, Service } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { MajorSkillSlot } from '@/model/meta/warrior/MajorSkillSlot';
import { Skill, type SkillRecord } from '@/model/meta/warrior/Skill';
import type { TalentSkill } from '@/model/meta/warrior/TalentSkill';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { MajorSkillLearnCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/** Currencies and props. */
const PACKS = [1, 2];

/** Between two talent levels, unless the result of the first was closed. */
const TALENT_PAUSE_MS = 5000;
const TALENT_GUIDE = 11301;
const CRITICAL_BELOW_MIDDLE = 100;
const LEARN_SHOW_MS = 400;

/** Team skill → the guide that ends with its unlocking. */
const TEAM_GUIDES: Record<number, number | undefined> = { 100001: 16301, 100002: 12101 };

declare module '@/core/mvc' {
  interface Answers {
    2501: SkillRecord & { notify?: boolean }; // `notify`: the player hasn't asked for it
    2502: SkillRecord;
    2503: { skillId: number; pos?: number }[]; // a skill that has given way comes with 0, or without
    2504: { skillId: number };
    2505: number; // the level of the skill that is bound to the protagonist's star
    2506: SkillRecord[]; // the protagonist's active skills in another form
    2507: { majorSkills?: SkillRecord[]; teamSkills?: SkillRecord[] } | null;
    2508: SkillRecord[]; // the protagonist's passive skills
    2701: SkillRecord;
    2702: SkillRecord;
    2821: { templateId: number; talentLevel: number; talentExp?: number };
    2822: { templateId: number; talentExp?: number; talentStarExpNum?: number; critMultiples?: number };
  }
  interface Notifications {
    MAJOR_SKILL_EQUIP_SUCC: undefined;
    /** The skill. */
    MAJOR_SKILL_LEARN_SUCC: number;
    MAJOR_SKILL_TITLE_UPDATE: undefined;
    /** The skill. */
    MAJOR_SKILL_UNEQUIP_SUCC: number;
    MAJOR_SKILL_UPGRADE_SUCC: undefined;
    /** The talent that the new level has raised. */
    TALENT_SKILL_SUCCESS: TalentSkill | null;
    TALENT_STAR_UPGRADE: undefined;
    TEAM_SKILL_FRESH: undefined;
    TEAM_SKILL_LEARN_SUCC: undefined;
    TEAM_SKILL_UPGRADE_SUCC: undefined;
  }
}

/** The protagonist's skills, those of his team, and the talents of all heroes. */
export class SkillService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2501, this.setLearnSkill);
    this.onRpc(2502, this.setUpgradeSkill);
    this.onRpc(2503, this.setEquipSkill);
    this.onRpc(2504, this.setUnequipSkill);
    this.onRpc(2505, this.setUniqueSkill);
    this.onRpc(2506, this.setMajorSkills);
    this.onRpc(2507, this.setSkillExpUpdate);
    this.onRpc(2508, this.setMajorSkills);
    this.onRpc(2701, this.setUpgradeTeamSkill);
    this.onRpc(2702, this.setLearnTeamSkill);
    this.onRpc(2821, this.setTalentUpgrade);
    this.onRpc(2822, this.setTalentStar);
    this.onNotify('FORMATION_DEFAULT_CHANGE', this.onFormationDefaultChange);
    // A new partner may complete a group.
    this.onNotify('WARRIOR_RECRUIT', this.check);
    this.onNotify('WARRIOR_CHANGED', this.checkTalentSkill);
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.method === 'upgradeTalnet') GameData.warriorData.talentOperateTime = 0;
    });
  }

  override onInitialize() {
    super.onInitialize();
    this.check();
    const { itemData, featureData, warriorData } = GameData;
    for (const pack of itemData.getItemPacks(PACKS)) pack.onUpdate(this, this.check);
    featureData.on('FEATURE_UPDATE', this, this.checkTalentSkill);
    warriorData.getMajorWarrior()?.onUpdate(this, this.onMajorUpdate);
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.warriorData.talentOperateTime = 0;
    if (GameData.reconnect) return;
    clock.clear(null, this, this.openSkillLearn);
  }

  learnSkill(skillId: number): void {
    this.rpcOnce('skillRO', 'learnSkill', [skillId]);
  }

  /** `byHand`: the player has asked for it, and not a new star. */
  upgradeSkill(skillId: number, byHand: boolean): void {
    this.rpcStep('skillRO', 'upgradeSkill', [skillId, byHand]);
  }

  equipSkill(skillId: number, pos: number): void {
    this.rpcLast('skillRO', 'equipSkill', [skillId, pos]);
  }

  unequipSkill(skillId: number): void {
    this.rpcLast('skillRO', 'unequipSkill', [skillId]);
  }

  /** `group`: the number of the heroes who meet its conditions. */
  learnTeamSkill(skillId: number, group: number): void {
    this.rpcOnce('skillRO', 'learnTeamSkill', [skillId, group]);
  }

  upgradeTeamSkill(skillId: number, group: number): void {
    this.rpcStep('skillRO', 'upgradeTeamSkill', [skillId, group]);
  }

  /** Pays for one gain of talent experience. False when there is none to be had, or its cost is short. */
  upgradeTalentStar(warrior: Warrior): boolean {
    const next = nextTalentOf(warrior);
    if (!next || warrior.talentExp >= next.exp) return false;
    if (!GameUtil.checkItemConsumeList(next.consumes, true, true)) return false;
    this.rpcStep('skillRO', 'upgradeTalentStar', [warrior.templateId]);
    this.finishTalentGuide();
    return true;
  }

  /** Turns full talent experience into the next level. */
  upgradeTalnet(warrior: Warrior): void {
    const { warriorData } = GameData;
    const next = nextTalentOf(warrior);
    if (!next || DateUtil.now() - warriorData.talentOperateTime < TALENT_PAUSE_MS) return;
    if (!GameUtil.checkItemConsumeList(next.consumeList, true, true)) return;
    warriorData.talentOperateTime = DateUtil.now();
    this.rpcStep('skillRO', 'upgradeTalnet', [warrior.templateId]);
    this.finishTalentGuide();
  }

  private finishTalentGuide() {
    if (GameData.profile.simpleData.isGuideFinish(TALENT_GUIDE)) return;
    this.getService(ProfileService).finishGuide(TALENT_GUIDE, false);
  }

  private setLearnSkill(record: Answers[2501]) {
    const { majorSkillData } = GameData;
    this.answered('learnSkill', record.skillId);
    this.setMajorSkills([record]);
    this.notify('MAJOR_SKILL_LEARN_SUCC', record.skillId);
    const skill = majorSkillData.getMajorSkill(record.skillId);
    if (!record.notify || skill?.getMajorSkillTemplate().category !== MajorSkillTemplate.CATEGORY_TAUGHT) return;
    GuideView.check();
    clock.once(null, LEARN_SHOW_MS, this, this.openSkillLearn, [skill], false);
  }

  private openSkillLearn(skill: MajorSkill) {
    afterBanner(skill, () => MajorSkillLearnCmd.start(skill));
  }

  private setUpgradeSkill(record: SkillRecord) {
    this.answered('upgradeSkill', record.skillId);
    this.setMajorSkills([{ exp: 0, ...record }]);
    this.notify('MAJOR_SKILL_UPGRADE_SUCC');
  }

  private setEquipSkill(places: Answers[2503]) {
    this.answeredWish('equipSkill', ([id, at]) => places.some(({ skillId, pos }) => skillId === id && pos === at));
    this.setMajorSkills(places.map(({ skillId, pos = 0 }) => ({ skillId, pos })));
    this.notify('MAJOR_SKILL_EQUIP_SUCC');
  }

  private setUnequipSkill({ skillId }: Answers[2504]) {
    this.answeredWish('unequipSkill', ([id]) => id === skillId);
    this.setMajorSkills([{ skillId, pos: 0 }]);
    this.notify('MAJOR_SKILL_UNEQUIP_SUCC', skillId);
  }

  private setUniqueSkill(level: number) {
    const major = GameData.warriorData.getMajorWarrior();
    const finalSkillId = major.getWarriorStarTemplate()?.finalSkillId ?? 0;
    const template = MajorSkillTemplate.getMajorSkillBySkillId(finalSkillId, major.formId);
    if (template) this.setMajorSkills([{ skillId: template.id, level }]);
  }

  private setSkillExpUpdate(gains: Answers[2507]) {
    if (gains?.majorSkills) this.setMajorSkills(gains.majorSkills);
    if (gains?.teamSkills) this.setTeamSkills(gains.teamSkills);
  }

  private setLearnTeamSkill(record: SkillRecord) {
    this.answered('learnTeamSkill', record.skillId);
    this.setTeamSkills([record]);
    const guide = TEAM_GUIDES[record.skillId];
    if (guide) this.getService(ProfileService).finishGuide(guide, false);
    this.notify('TEAM_SKILL_LEARN_SUCC');
  }

  private setUpgradeTeamSkill(record: SkillRecord) {
    this.answered('upgradeTeamSkill', record.skillId);
    this.setTeamSkills([{ exp: 0, ...record }]);
    this.notify('TEAM_SKILL_UPGRADE_SUCC');
  }

  private setMajorSkills(records: SkillRecord[]) {
    GameData.majorSkillData.setSkills(records);
    this.checkMajorSkill();
  }

  private setTeamSkills(records: SkillRecord[]) {
    GameData.teamSkillData.setSkills(records);
    this.checkTeamSkill();
  }

  private setTalentUpgrade({ templateId, talentLevel, talentExp = 0 }: Answers[2821]) {
    this.answered('upgradeTalnet', templateId);
    const warrior = GameData.warriorData.getWarrior(templateId);
    if (!warrior) return;
    Object.assign(warrior, { talentLevel, talentExp });
    warrior.getForm().checkTalentLevel();
    warrior.update();
    this.notify('TALENT_SKILL_SUCCESS', warrior.getForm().getCurrentTalent());
    this.checkTalentSkill();
  }

  /** The hero announces no update: the talent's bar runs to the new value by itself. */
  private setTalentStar(answer: Answers[2822]) {
    const { templateId, talentExp = 0, talentStarExpNum = 0, critMultiples = 0 } = answer;
    this.answered('upgradeTalentStar', templateId);
    const warrior = GameData.warriorData.getWarrior(templateId);
    if (!warrior) return;
    Object.assign(warrior, { talentExp, talentStarExpNum });
    if (critMultiples > 1) TipsView.showCr(critMultiples, ClientConfig.height / 2 + CRITICAL_BELOW_MIDDLE);
    this.notify('TALENT_STAR_UPGRADE');
    this.checkTalentSkill();
  }

  check(): void {
    this.checkTalentSkill();
    this.checkMajorSkill();
    this.checkTeamSkill();
  }

  checkTalentSkill(): void {
    CallLater.add(this, this.doCheckTalentSkill);
  }

  checkMajorSkill(): void {
    CallLater.add(this, this.doCheckMajorSkill);
  }

  checkTeamSkill(): void {
    CallLater.add(this, this.doCheckTeamSkill);
  }

  private onMajorUpdate() {
    this.checkMajorSkill();
    this.checkTeamSkill();
  }

  /** The line-up decides whose talents count, and which team skills are in use. */
  private onFormationDefaultChange() {
    this.checkTalentSkill();
    GameData.teamSkillData.update();
  }

  private doCheckTalentSkill() {
    const { featureData, warriorData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.WARRIOR_TALENT)) return;
    const ready = markAll(warriorData.recruitedList, Warrior.FLAG_TALENT_UPGRADE, canRaiseTalent);
    const deployed = ready.filter((warrior) => warrior.hasFlag(Warrior.FLAG_DEPLOYED));
    featureData.getFeature(FeatureId.WARRIOR_TALENT).setTipNum(deployed.length);
  }

  /** The skill that rises with his stars is left to the screen of the stars. */
  private doCheckMajorSkill() {
    const { featureData, majorSkillData: data } = GameData;
    let total = 0;
    for (const title of data.titleList) {
      const skills = data.getSkillListByType(title.type).filter((skill) => !skill.getMajorSkillTemplate().upByStarUp);
      const slots = data.getSkillEquipListByType(title.type);
      const hasSpare = data.hasUnequipSkill(title.type);
      title.tipNum =
        markAll(skills, Skill.FLAG_READY, (skill) => skill.isMayLearn()).length +
        markAll(slots, MajorSkillSlot.FLAG_READY, (slot) => hasSpare && slot.isFree()).length;
      total += title.tipNum;
    }
    featureData.getFeature(FeatureId.MAJOR_SKILLS).setTipNum(total);
    this.notify('MAJOR_SKILL_TITLE_UPDATE');
  }

  private doCheckTeamSkill() {
    const { featureData, teamSkillData } = GameData;
    const ready = markAll(teamSkillData.skillList, Skill.FLAG_READY, (skill) => skill.checkEnough());
    for (const _ of ready) this.notify('TEAM_SKILL_FRESH');
    featureData.getFeature(FeatureId.TEAM_SKILLS).setTipNum(ready.length);
  }
}

/** Gives the flag to those that pass the test, takes it from the others, and returns the former. */
function markAll<T extends Skill | MajorSkillSlot | Warrior>(all: T[], bit: number, test: (one: T) => boolean): T[] {
  for (const one of all) one.setFlag(bit, test(one));
  return all.filter((one) => one.hasFlag(bit));
}

/** Null at the top, and for a hero in a trough, whose talent isn't his own. */
function nextTalentOf(warrior: Warrior): WarriorTalentTemplate | null {
  return warrior.troughPosId > 0 ? null : warrior.getNextTalentTemplate();
}

function canRaiseTalent(warrior: Warrior): boolean {
  const next = nextTalentOf(warrior);
  if (!next) return false;
  if (warrior.talentExp < next.exp) return GameUtil.checkItemConsumeList(next.consumes);
  const isFit = warrior.level >= next.warriorLevelReq && warrior.getStar() >= next.warriorStarReq;
  return isFit && GameUtil.checkItemConsumeList(next.consumeList);
}
