import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** An animal to hunt. */
export class PreyTemplate extends Template {
  /** The ages under which kills are counted, and what they are called. */
  static readonly PREY_AGE_LIST = [100, 1000, 10000, 1000000];
  static readonly PREY_AGE_TXT_LIST = ['百', '千', '萬', '百萬'];

  id = 0;
  name = '';
  color = 0;
  category = 0;
  /** Of a prey of 400 px. */
  scale = 0;
  /** In the unit of constant 6301. */
  speed = 0;
  desc = '';
  baseScore = 0;
  awardItem: AwardItem | null = null;

  getCategoryName(): string {
    return GameConfig.getPreyCategoryTemplate(this.category)?.name ?? '';
  }
}
