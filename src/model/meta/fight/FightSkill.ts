import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import type { FightWarrior } from './FightWarrior';

/** A skill as the server sends it with its fighter. */
export interface FightSkillRecord {
  skillId: number;
  level?: number;
  cd?: number;
  /** Templates of all heroes who strike together. */
  partnerList?: number[];
}

/** Qi of a side that has gathered enough for a team skill. */
export const QI_FULL = 100;

/** Kinds of buffs, confusion, fury and betrayal: who is under them obeys nobody. */
const CONTROL_BUFFS = [202, 213, 209];

/** A skill that the player may choose in a fight. A new one is an empty slot. */
export class FightSkill extends Updater {
  /** 1 the protagonist's own, 2 a team skill. */
  type = 0;
  /** Number of the slot while it is empty. */
  pos = 0;
  autoFight = false;
  skillId = 0;
  level = 0;
  /** Rounds until it is ready. */
  cd = 0;
  partnerList: number[] = [];
  /** Who uses it. */
  warrior: FightWarrior | null = null;

  static create(record: FightSkillRecord, warrior: FightWarrior): FightSkill {
    const skill = new FightSkill();
    skill.setData(record);
    skill.warrior = warrior;
    return skill;
  }

  getTemplate(): SkillTemplate | null {
    return this.skillId > 0 ? GameConfig.getSkillTemplate(this.skillId) : null;
  }

  /** It can be chosen now. */
  isActive(): boolean {
    const template = this.getTemplate();
    const { warrior } = this;
    if (!template || !warrior || warrior.hp <= 0 || this.cd > 0 || this.majorControlled()) return false;
    if (template.isHeji()) return (warrior.formation?.qi ?? 0) >= QI_FULL && this.isAllAlive();
    return warrior.morale >= template.moraleCost;
  }

  /** Everybody whom a team skill needs is still on the field. */
  isAllAlive(): boolean {
    const formation = this.warrior?.formation;
    return this.partnerList.every((id) => (formation?.getWarriorByTemplateId(id)?.hp ?? 0) > 0);
  }

  /** The buff that has taken the protagonist out of the player's hands; 0: none. */
  majorControlled(): number {
    const { buffList = [] } = this.warrior ?? {};
    const isUnder = (kind: number) =>
      buffList.some((id) => id === kind || GameConfig.getBuffTemplate(id)?.type === kind);
    return CONTROL_BUFFS.find(isUnder) ?? 0;
  }
}
