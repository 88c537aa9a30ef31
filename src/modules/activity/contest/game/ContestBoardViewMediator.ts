import { StartCountDown } from '@/component';
import type { ContestBoardInfo } from '@/model/meta/career/contestRounds';
import type { ContestGameView } from './ContestGameView';
import { ContestGameViewMediator } from './ContestGameViewMediator';

const COUNT = 5;

type BoardView = ContestGameView<ContestBoardInfo>;

/** Drives a game whose board opens after a count. */
export abstract class ContestBoardViewMediator<V extends BoardView> extends ContestGameViewMediator<V> {
  private readonly count = new StartCountDown();

  override onRegister(): void {
    this.view.countBox.addChild(this.count);
    this.view.info.setStatus('STATUS_WAIT_START');
    super.onRegister();
  }

  protected get isResting(): boolean {
    return this.view.info.isStatus('STATUS_WAIT_START', 'STATUS_GAME_OVER');
  }

  protected deal(): void {
    this.next();
    this.count.start(() => {
      this.next();
      this.open();
      this.view.startClock();
    }, COUNT);
  }

  protected stop(): void {
    this.next();
    this.close();
  }

  protected rest(): void {
    this.next();
    this.renew();
  }

  /** The board takes moves, and takes none any more. */
  protected abstract open(): void;
  protected abstract close(): void;
  /** It shows what the next round is about. */
  protected abstract renew(): void;

  private next(): void {
    const { info } = this.view;
    info.setStatus(info.nextStatus);
  }
}
