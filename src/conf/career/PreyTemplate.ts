import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** An animal to hunt. */
export class PreyTemplate extends Template {
  /** The ages under which kills are counted, and what they are called. */
  static readonly PREY_AGE_LIST = [100, 1000, 10000, 1000000];
  static readonly PREY_AGE_TXT_LIST = ['百年', '千年', '萬年', '百萬年'];

  id = 0;
  name = '';
  color = 0;
  category = 0;
  scale = 0;
  speed = 0;
  desc = '';
  baseScore = 0;
  awardItem: AwardItem | null = null;

  getCategoryName(): string {
    return GameConfig.getPreyCategoryTemplate(this.category)?.name ?? '';
  }
}
