import { WarriorElementTemplate } from '@/conf/warrior/WarriorElementTemplate';
import { Flagable } from '@/model/meta/Flagable';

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
