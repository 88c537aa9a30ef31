import { FeatureId } from '@/conf/feature/FeatureId';
import type { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { NEW_POOL, POOLS, type PoolRecord, WarriorLottery } from './WarriorLottery';

/** What a record may leave out. */
const NOTHING_DRAWN = { lotteryCount: 0, ensureCount: 0, weekCount: 0, meetWarriorFormId: 0, meetMap: {} };

/** The summoning pools of heroes. */
export class LotteryData extends Updater {
  lotteryDic: Record<number, WarriorLottery> = Object.fromEntries(
    POOLS.map((type) => [type, new WarriorLottery(type)]),
  );
  /** From the request of a draw until its result goes, or draws again. */
  isDrawing = false;
  /** The cards of a result have been dealt, until it goes. */
  opening = false;
  /** What green partners have become, until a result closes. */
  awardList: AwardItem[] = [];
  /** The lesson on resetting a hero waits for the result to close. */
  showReset = false;
  /** Paying with jade asks first, and so does dropping a good result of a box. Each can be turned off for one login. */
  lotteryCheck = true;
  thousandLotteryAlert = true;

  /** A guide can lead the player to the first draw of his life. */
  canMakeFirstDraw(): boolean {
    const pool = this.lotteryDic[NEW_POOL];
    return GameData.featureData.isFeatureOpen(FeatureId.SUMMON_NEW) && !pool.lotteryCount && pool.holdsItemsFor(1);
  }

  override setData({ pools = [] }: { pools?: PoolRecord[] }): void {
    for (const record of pools) this.lotteryDic[record.templateId]?.setData({ ...NOTHING_DRAWN, ...record });
  }

  override dropData(): void {
    const { lotteryDic } = this;
    super.dropData();
    this.lotteryDic = lotteryDic;
    for (const pool of Object.values(lotteryDic)) pool.dropData();
  }
}
