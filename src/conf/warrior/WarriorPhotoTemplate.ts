import { PropertyTemplate } from '@/conf/PropertyTemplate';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';

/** A step of a form in the handbook. */
export class WarriorPhotoTemplate extends PropertyTemplate {
  /** The groups of the handbook in order. */
  static readonly colorList = [7, 6, 5, 4, 3, 2, 1];

  formId = 0;
  order = 0;
  color = 0;
  consumes: ConsumeItem[] = [];
  awards: AwardItem[] = [];
}
