import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { WarriorFormTemplate } from './WarriorFormTemplate';

/** A hero. He takes different forms. */
export class WarriorTemplate extends Template {
  id = 0;
  name = '';
  initForm = 0;
  /** The item that recruits him. */
  card = 0;
  /** What a second card is worth. */
  cardToFragmentNum = 0;
  sex = 0;
  /** He is the protagonist. */
  major = false;

  isMajor(): boolean {
    return this.major;
  }

  getInitFormTemplate(): WarriorFormTemplate {
    return GameConfig.getWarriorFormTemplate(this.initForm)!;
  }
}
