import type { MergeLotteryTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** After a merge: the lanterns that were drawn on the day of that time, and how many of this run's had a great award. */
export class MergeLottery extends Updater {
  mergeLotteryAward: number[] = [];
  mergeLotteryTime = 0;
  mergeLotteryBigCount = 0;

  getMergeLotteryTemplates(): MergeLotteryTemplate[] {
    return GameConfig.getGroup('mergeLottery', 'group', GameData.globalInfo.mergeLotteryGroup);
  }
}
