import { FormulaUtil } from '@/conf/FormulaUtil';
import { Updater } from '@/model/meta/Updater';

/** What the cards on the table do, in the order in which a shuffle leads through it. */
export type LotteryStatus =
  | 'STATUS_WAIT_DEAL'
  | 'STATUS_TURN_END'
  | 'STATUS_WAIT_START'
  | 'STATUS_SHOWING'
  | 'STATUS_CLOSING'
  | 'STATUS_DEALING'
  | 'STATUS_WAIT_TURN'
  | 'STATUS_TURNING';

/** What a member has drawn. `award` is a row of the lottery's sheet. */
export interface ClanLotteryRecord {
  profileName: string;
  award: number;
}

export interface LotteryTurn {
  pos: number;
  award: number;
}

/** The card lottery of the clan. Event: "EVENT_STATUS_UPDATE". */
export class ClanLotteryData extends Updater {
  static readonly POSITIONS = [1, 2, 3, 4, 5, 6];

  /** The awards of the running deal; none before the first. */
  lotteryAwardList: number[] = [];
  /** Position → the award that was drawn there; 0 while its card lies face down. */
  lotteryPosMap: Record<number, number> = {};
  /** The order in which a new deal is shown. It tells nothing of where the awards will lie. */
  randomAwardList: number[] = [];
  /** Answers whose cards have still to turn. */
  turnList: LotteryTurn[] = [];
  status: LotteryStatus = 'STATUS_WAIT_DEAL';

  /** The newest last. */
  recordList: ClanLotteryRecord[] = [];
  /** The records were asked for, and are kept up to date since. */
  queryRecord = false;

  get isDealt(): boolean {
    return this.lotteryAwardList.length > 0;
  }

  /** In jade, for whichever card is turned next. */
  get turnPrice(): number {
    return FormulaUtil.evalClanLotteryGold(this.getTurnNum());
  }

  get hasFreeTurn(): boolean {
    return this.getTurnNum() < this.lotteryAwardList.length && this.turnPrice <= 0;
  }

  /** How many cards of this deal are drawn. */
  getTurnNum(): number {
    return Object.values(this.lotteryPosMap).filter(Boolean).length;
  }

  setStatus(status: LotteryStatus): void {
    this.status = status;
    this.event('EVENT_STATUS_UPDATE');
  }

  isStatus(...statuses: LotteryStatus[]): boolean {
    return statuses.includes(this.status);
  }

  /** The records are those of one clan, and of one connection. */
  forgetRecords(): void {
    this.recordList = [];
    this.queryRecord = false;
  }
}
