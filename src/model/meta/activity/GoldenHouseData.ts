import type { Goods } from '@/core/ui';
import { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { DrawsAward } from '@/model/meta/festival/GoalAward';
import { type Fields, Updater } from '@/model/meta/Updater';

/** A cell of the ring. */
export interface GoldenHouseAward {
  id: number;
  /** The big award's cell has none: it shows what the player has chosen. */
  award: Goods | null;
  /** 1 marks the big award's cell. */
  bigAwardType: number;
  /** The share of the pool that it pays, in percent; 0 for other awards. */
  boxRate: number;
  /** Announces the draw; 0 for none. */
  hornId: number;
}

export interface GoldenHouseBigAward {
  id: number;
  award: Goods;
}

/** Jade that somebody has won from the pool. */
export interface PoolWin {
  profileId: number;
  profileName: string;
  awardCount: number;
}

/** All that the house tells at once. */
export interface GoldenHouseRecord {
  awardList: GoldenHouseAward[];
  bigAwardList: GoldenHouseBigAward[];
  selectBigAwardId: number;
  lotteryCount: number;
  progressList: { id: number; count: number; award: Goods }[];
  progressReceiveds: number[];
  giftList: Fields<FestivalGift>[];
  boxNum: number;
  /** When the pool held that much. */
  refreshTime: number;
  bigAwardProfileName: string;
  bigAwardNum: number;
  recordList: PoolWin[];
}

const BIG = 1;

/** The golden house: a ring of awards around a pool of jade that all servers fill. */
export class GoldenHouseData extends Updater {
  static readonly TICKET = 34800001;

  /** Awards show without the ring's light running. */
  skipAni = false;
  /** The player's draws of this run. */
  lotteryCount = 0;
  /** In the order of the ring; empty until the server has told. */
  awardList: GoldenHouseAward[] = [];
  bigAwardList: GoldenHouseBigAward[] = [];
  /** 0: none was chosen. */
  selectBigAwardId = 0;
  progressList: DrawsAward[] = [];
  progressReceiveds: number[] = [];
  giftList: FestivalGift[] = [];
  giftMap: Record<number, FestivalGift> = {};
  /** The jade in the pool. */
  boxNum = 0;
  /** Who has emptied the pool last, and what it held. */
  bigAwardProfileName = '';
  bigAwardNum = 0;
  /** The oldest first. */
  recordList: PoolWin[] = [];
  private boxTime = 0;

  /** `isTold`: who shows the pool hears of it. */
  setHouse(record: GoldenHouseRecord, isTold: boolean): void {
    const { progressList = [], giftList, boxNum = 0, refreshTime, ...rest } = record;
    // As long as the player has done nothing in a run, the record may leave that out. The lists fill up, so each run has its own.
    const begun = { selectBigAwardId: 0, lotteryCount: 0, progressReceiveds: [], recordList: [] };
    this.copyFields({ ...begun, ...rest });
    this.progressList = progressList.map(({ id, count, award }) => {
      const stage = this.progressList.find((one) => one.id === id) ?? new DrawsAward();
      stage.setData({ id, count, awards: [award] });
      return stage;
    });
    this.giftList = FestivalGift.fill(this.giftMap, giftList);
    this.judgeStages();
    this.setBoxNum(boxNum, refreshTime, isTold);
  }

  /** A new run begins with nothing but the player's wish to skip. */
  startAnew(): void {
    const { skipAni } = this;
    this.dropData();
    this.skipAni = skipAni;
  }

  /** Amounts may overtake each other on their way: an older one is left. */
  setBoxNum(boxNum: number, time: number, isTold = true): void {
    if (time < this.boxTime) return;
    this.boxTime = time;
    this.boxNum = boxNum;
    if (isTold) this.event('EVENT_BOX_NUM_UPDATE');
  }

  addLotteryRecord(records: readonly PoolWin[], most: number): readonly PoolWin[] {
    this.recordList = [...this.recordList, ...records].slice(-most);
    return records;
  }

  get awardMap(): Record<number, GoldenHouseAward> {
    return Object.fromEntries(this.awardList.map((award) => [award.id, award]));
  }

  get bigAward(): GoldenHouseBigAward | null {
    return this.bigAwardList.find(({ id }) => id === this.selectBigAwardId) ?? null;
  }

  /** Of several draws, the award at which the ring stops: the largest share of the pool, else the big award, else the last. */
  getMaxAwardId(ids: readonly number[]): GoldenHouseAward | null {
    const drawn = ids.flatMap((id) => this.awardMap[id] ?? []);
    const [most] = drawn.filter(({ boxRate }) => boxRate > 0).sort((a, b) => b.boxRate - a.boxRate);
    return most ?? drawn.find(({ bigAwardType }) => bigAwardType === BIG) ?? drawn.at(-1) ?? null;
  }

  judgeStages(): void {
    for (const stage of this.progressList) stage.judge(this.lotteryCount, this.progressReceiveds);
  }

  checkFreeGiftItem(): boolean {
    return this.giftList.some(FestivalGift.isWaiting);
  }
}
