import { costs } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** The stages of an awakening, by how many are finished. */
export const STAGE_NAMES = ['未覺醒', '人階', '地階', '天階'];

/** A stage of a form's awakening. */
export class WarriorAwakenStageTemplate extends Template {
  formId = 0;
  stage = 0;
  /** Share of its own attributes that it has gained so far. */
  attrPer = 0;
  shenAdd = 0;
  consumeList = costs();
}
