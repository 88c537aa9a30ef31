import { GameConfig } from '@/conf/GameConfig';
import { findMergeGroup } from '@/model/meta/activity/mergeGroups';
import { GameData } from '@/model/meta/GameData';
import { DailyService } from '../DailyService';

/** An event after a merge whose offers go by the server: how often it was merged, and how old it was then. */
export abstract class MergeOfferService extends DailyService {
  protected abstract readonly group: 'mergeRechargeGroup' | 'mergeLoginGroup' | 'mergeLotteryGroup';
  /** The activity by whose start the server's age is counted. */
  protected abstract readonly countsFrom: number;

  override onInitialize() {
    // The server may not tell which offers the running event has.
    if (!GameData.globalInfo[this.group]) this.pickGroup();
    super.onInitialize();
  }

  /** The event begins, or opens to the player: nothing of its offers is taken then. */
  begin(): void {
    this.pickGroup();
    this.forgetTaken();
    this.checkTip();
  }

  protected abstract forgetTaken(): void;

  /** Without a fitting row the old ones stay. */
  private pickGroup() {
    const { globalInfo, activityData } = GameData;
    const openDay = activityData.getActivity(this.countsFrom)?.getStartOpenDay() ?? 0;
    const group = findMergeGroup(GameConfig.getSheetList(this.group, 'id'), globalInfo.mergeCount, openDay);
    if (group) globalInfo[this.group] = group.id;
  }
}
