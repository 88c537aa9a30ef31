import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** The smith's level. */
export class WeaponForgeLevelTemplate extends Template {
  level = 0;
  exp = 0;
  awardList: AwardItem[] = [];
  desc = '';
}
