import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What the stars of a theme's hero bring. */
export class WarriorUpStarGiftTemplate extends Template {
  id = 0;
  type = 0;
  star = false;
  awaken = false;
  awards: AwardItem[] = [];
  /** And the part that is paid: its good, and what that has. */
  payAwards: AwardItem[] = [];
  shopId = 0;
  condition: { value: number } = { value: 0 };

  static getTemplateListByType(type: number): WarriorUpStarGiftTemplate[] {
    return GameConfig.getGroup('warriorUpStarGift', 'type', type);
  }

  isAwaken(): boolean {
    return this.awaken;
  }
}
