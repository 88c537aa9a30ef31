import type { MergeRechargeTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** After a merge: NT$ paid in this run, the stages that were taken, and when the award of the day was. */
export class MergeRecharge extends Updater {
  mergeRechare = 0;
  mergeRechareReceived: number[] = [];
  mergeRechareDayAwardTime = 0;

  getMergeRechargeTemplates(): MergeRechargeTemplate[] {
    return GameConfig.getGroup('mergeRecharge', 'group', GameData.globalInfo.mergeRechargeGroup);
  }
}
