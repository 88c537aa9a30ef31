import { Updater } from '@/model/meta/Updater';

/** Skills that a team of heroes unlocks. */
export class TeamSkillData extends Updater {
  skillList: any[] = [];
  skillMap: Record<number, any> = {};
  learnSkillList: any[] = [];
  learnSkillMap: Record<number, any> = {};
}
