/*
 * Holds the awards for payments on successive days, looked up by stage.
 */
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What days of payments in a row bring. */
export class ContinuousRechargeTemplate extends Template {
  id = 0;
  stage = 0;
  rechargeDay = 0;
  awardItems: (AwardItem & { major?: boolean })[] = [];

  static getTemplateByStage(stage: number): ContinuousRechargeTemplate[] {
    return GameConfig.getGroup('continuousRecharge', 'stage', stage);
  }

  /**
   * Passes the row's items through `AwardItem.generate`, so callers need not use `awardItems` as
   * they stand.
   */
  getAwardList(): AwardItem[] {
    return AwardItem.generate(this.awardItems);
  }
}
