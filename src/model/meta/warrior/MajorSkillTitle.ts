import { Updater } from '@/model/meta/Updater';

/** The active or the passive skills, as a tab. */
export class MajorSkillTitle extends Updater {
  /** How many of its skills and positions bear a red dot. */
  tipNum = 0;

  constructor(
    readonly name: string,
    readonly type: number,
  ) {
    super();
  }
}
