import { GameConfig } from '@/conf/GameConfig';
import type { WarriorTitleColorTemplate } from '@/conf/warrior/warrior';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';

/** A colour for titles, as the player has it or lacks it. */
export class WarriorTitleColorData {
  isSelected = false;

  static all(): WarriorTitleColorData[] {
    return GameConfig.getSheetList('warriorTitleColor', 'id').map((template) => new WarriorTitleColorData(template));
  }

  /** Who has never chosen one wears that which everybody has. */
  static inUse(): number {
    const common = WarriorTitleColorData.all().find(({ template }) => template.original);
    return GameData.profile.warriorTitleColor || (common?.template.id ?? 0);
  }

  constructor(readonly template: WarriorTitleColorTemplate) {}

  isActivated(): boolean {
    const { id, original } = this.template;
    return original || GameData.profile.simpleData.warriorTitleColors.includes(id);
  }

  /** He lacks it, and its item lies in the bag. */
  isActivatable(): boolean {
    return !this.isActivated() && GameUtil.checkItem(this.template.id, 1);
  }
}
