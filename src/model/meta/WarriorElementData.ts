import { WarriorElementTemplate } from '@/conf/template/WarriorElementTemplate';
import { Flagable } from './Flagable';

/** An entry in a filter for elements. */
export class WarriorElementData extends Flagable {
  static readonly FLAG_SELECTED = 1;

  constructor(readonly type: WarriorElementTemplate) {
    super();
  }

  /** An entry for each element, and one for all of them. */
  static getList(): WarriorElementData[] {
    return WarriorElementTemplate.getElementList().map((type) => new WarriorElementData(type));
  }
}
