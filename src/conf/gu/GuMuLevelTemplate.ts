import { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** A level of the gu mother. */
export class GuMuLevelTemplate extends Template {
  level = 0;
  consumeExp = 0;
  sureColor = 0;
  floorGuCount = 0;
  ceilGuCount = 0;
  awards: AwardItem[] = [];
  showAwards: AwardItem[] = [];

  getAwardListByGroup(): AwardItem[] {
    return AwardItem.generate(this.showAwards);
  }
}
