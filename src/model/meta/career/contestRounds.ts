import { Updater } from '@/model/meta/Updater';
import { ArrayUtil } from '@/utils/ArrayUtil';

export type FlipStatus =
  | 'STATUS_WAIT_START'
  | 'STATUS_TURN_OVER'
  | 'STATUS_WAIT_DEAL'
  | 'STATUS_SHUFFLE'
  | 'STATUS_DEALING'
  | 'STATUS_WAIT_TURN'
  | 'STATUS_TURNING'
  | 'STATUS_TURN_END';

export type BoardStatus = 'STATUS_WAIT_START' | 'STATUS_START_COUNT' | 'STATUS_OPEN' | 'STATUS_GAME_OVER';

const afterFlip: Record<FlipStatus, FlipStatus> = {
  STATUS_WAIT_START: 'STATUS_TURN_OVER',
  STATUS_TURN_OVER: 'STATUS_WAIT_DEAL',
  STATUS_WAIT_DEAL: 'STATUS_SHUFFLE',
  STATUS_SHUFFLE: 'STATUS_DEALING',
  STATUS_DEALING: 'STATUS_WAIT_TURN',
  STATUS_WAIT_TURN: 'STATUS_TURNING',
  STATUS_TURNING: 'STATUS_WAIT_TURN',
  STATUS_TURN_END: 'STATUS_WAIT_START',
};

const afterBoard: Record<BoardStatus, BoardStatus> = {
  STATUS_WAIT_START: 'STATUS_START_COUNT',
  STATUS_START_COUNT: 'STATUS_OPEN',
  STATUS_OPEN: 'STATUS_GAME_OVER',
  STATUS_GAME_OVER: 'STATUS_WAIT_START',
};

/** How far a round of a contest's game has come. Event: "EVENT_STATUS_UPDATE". */
export abstract class ContestRound<Status extends string> extends Updater {
  abstract status: Status;

  isStatus(...statuses: Status[]): boolean {
    return statuses.includes(this.status);
  }

  setStatus(status: Status): void {
    this.status = status;
    this.event('EVENT_STATUS_UPDATE');
  }
}

/** Of the creels, which keep their fish when the player leaves. */
export class ContestFlipInfo extends ContestRound<FlipStatus> {
  static readonly CREELS = 16;
  static readonly KINDS = 8;

  status: FlipStatus = 'STATUS_WAIT_START';
  /** No round has been played since the login. */
  firstInfo = true;
  /** Positions of the creels that are open and not yet settled. */
  openingList: number[] = [];
  /** The fish at each position, from position 1 on. */
  flipCardList: number[] = [];

  get nextStatus(): FlipStatus {
    return afterFlip[this.status];
  }

  /** Two of each fish, anywhere. */
  refreshFlipPosList(): void {
    const fish = Array.from({ length: ContestFlipInfo.CREELS }, (_, i) => 1 + (i % ContestFlipInfo.KINDS));
    this.flipCardList = ArrayUtil.random(fish);
  }
}

/** Of a board that opens after a count. */
export class ContestBoardInfo extends ContestRound<BoardStatus> {
  status: BoardStatus = 'STATUS_WAIT_START';

  get nextStatus(): BoardStatus {
    return afterBoard[this.status];
  }
}
