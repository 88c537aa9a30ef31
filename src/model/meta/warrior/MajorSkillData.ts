import { Updater } from '@/model/meta/Updater';

/** The protagonist's skills. */
export class MajorSkillData extends Updater {
  titleList: any[] = [];
  activeSkillList: any[] = [];
  skillMap: Record<number, any> = {};

  getMajorSkill(id: number): any {
    return this.skillMap[id] ?? null;
  }
}
