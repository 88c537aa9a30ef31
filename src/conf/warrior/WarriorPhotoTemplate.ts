import type { AwardItem } from '@/conf/item/AwardItem';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { costs } from '@/conf/Sheet';

/** A step of a form in the handbook. */
export class WarriorPhotoTemplate extends PropertyTemplate {
  /** The groups of the handbook in order. */
  static readonly colorList = [7, 6, 5, 4, 3, 2, 1];

  formId = 0;
  order = 0;
  color = 0;
  consumes = costs();
  awards: AwardItem[] = [];
}
