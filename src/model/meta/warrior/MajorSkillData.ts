/*
 * Keeps one MajorSkill object per skill id and one slot per configured position, and keeps the two
 * in step. A profile passes through setData, which fills in defaults for unlearnt skills and hands
 * complete records to setSkills; later changes enter at setSkills directly. A skill's own pos
 * decides where it is worn, and the slots' skill fields are derived from it afterwards. The
 * lookups filter these shared objects on every call.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { MajorSkill } from './MajorSkill';
import { MajorSkillSlot } from './MajorSkillSlot';
import { MajorSkillTitle } from './MajorSkillTitle';
import type { SkillRecord } from './Skill';

const [ACTIVE, PASSIVE] = [1, 2];

/** The protagonist's skills, and the positions in which he wears them. */
export class MajorSkillData extends Updater {
  titleList = [new MajorSkillTitle('主動技能', ACTIVE), new MajorSkillTitle('被動技能', PASSIVE)];
  /** Every skill of the game, learnt or not. */
  skillMap: Record<number, MajorSkill> = {};
  slotList: MajorSkillSlot[] = [];

  /** In the order of their ids. */
  get skillList(): MajorSkill[] {
    // Integer keys of an object are enumerated in ascending order, whatever the order of
    // insertion.
    return Object.values(this.skillMap);
  }

  get activeSkillList(): MajorSkill[] {
    return this.getSkillListByType(ACTIVE);
  }

  get activeSkillMap(): Record<number, MajorSkill> {
    return Object.fromEntries(this.activeSkillList.map((skill) => [skill.skillId, skill]));
  }

  getMajorSkill(id: number): MajorSkill | null {
    return this.skillMap[id] ?? null;
  }

  getSkillListByType(type: number): MajorSkill[] {
    return this.skillList.filter((skill) => skill.getMajorSkillTemplate().type === type);
  }

  getSkillEquipListByType(type: number): MajorSkillSlot[] {
    return this.slotList.filter((slot) => slot.type === type);
  }

  getEmptySkillPos(type: number): MajorSkillSlot | null {
    // Locked slots are passed over, so null means that each open slot of the type is filled, or
    // that none is open.
    return this.getSkillEquipListByType(type).find((slot) => slot.isFree()) ?? null;
  }

  getUnequipActiveSkill(): MajorSkill | null {
    return this.activeSkillList.find(isSpare) ?? null;
  }

  hasUnequipSkill(type: number): boolean {
    return this.getSkillListByType(type).some(isSpare);
  }

  hasSkillFlag(type: number, bit: number): boolean {
    return this.getSkillListByType(type).some((skill) => skill.hasFlag(bit));
  }

  /** All that he has learnt, as it comes with the profile. */
  override setData({ skillList = [] }: { skillList: SkillRecord[] }): void {
    // Existing objects are kept when a profile is loaded again, so references to them stay valid.
    for (const { id } of GameConfig.getSheetList('majorSkill', 'id')) this.skillMap[id] ??= new MajorSkill(id);
    if (!this.slotList.length) {
      this.slotList = GameConfig.getSheetList('majorSkillOpen', 'pos').map(
        ({ type, pos }) => new MajorSkillSlot(type, pos),
      );
    }
    const learnt = (id: number) => skillList.find(({ skillId }) => skillId === id);
    // The defaults come first and the record overrides them, so a skill absent from the profile
    // falls back to level 0 and pos 0.
    this.setSkills(this.skillList.map(({ skillId }) => ({ skillId, level: 0, exp: 0, pos: 0, ...learnt(skillId) })));
  }

  /** Some skills have changed. */
  setSkills(records: readonly SkillRecord[] = []): void {
    for (const record of records) {
      const skill = this.getMajorSkill(record.skillId);
      if (!skill) continue;
      // Positions are matched within one type only; a pos of 0 or none displaces nobody.
      const others = record.pos ? this.getSkillListByType(skill.getMajorSkillTemplate().type) : [];
      // Whatever stood there has given way.
      others.find(({ pos }) => pos === record.pos)?.change({ pos: 0 });
      skill.change(record);
    }
    // Slots are filled once the whole batch is in: with A in 1 and B in 2, a swap first sets B to
    // 0 and A to 2, then B to 1.
    this.checkSkillEquipList();
    this.update();
  }

  /** Puts each worn skill into its position. */
  checkSkillEquipList(): void {
    for (const slot of this.slotList) {
      slot.skill = this.getSkillListByType(slot.type).find(({ pos }) => pos === slot.pos) ?? null;
    }
  }
}

const isSpare = (skill: MajorSkill) => skill.isLearn() && !skill.pos;
