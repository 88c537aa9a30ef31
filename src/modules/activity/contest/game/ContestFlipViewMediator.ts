import type { ContestFlipView } from './ContestFlipView';
import { ContestGameViewMediator } from './ContestGameViewMediator';

export class ContestFlipViewMediator extends ContestGameViewMediator<ContestFlipView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('FLIP_DEALT', view, view.startClock);
    view.on('FLIP_FINISH', this, () => this.endRound(true));
  }

  protected get isResting(): boolean {
    return this.view.info.isStatus('STATUS_WAIT_START', 'STATUS_TURN_END');
  }

  protected deal(): void {
    this.view.board.deal();
  }

  protected stop(): void {
    this.view.board.stop();
  }

  protected rest(): void {
    this.view.board.waitStart();
  }
}
