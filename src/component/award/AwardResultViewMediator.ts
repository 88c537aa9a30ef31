import { GameData } from '@/model/meta/GameData';
import { AbstractHudMediator } from '@/view';
import { runSafely } from '../dialog/runSafely';
import type { AwardResultView } from './AwardResultView';

const SECOND = 1000;

/** Whoever waits for the end of the popup goes on when it has gone, in whatever way. */
export class AwardResultViewMediator extends AbstractHudMediator<AwardResultView> {
  override hideItemUse = true;
  override lockMazePoint = true;
  private isLoggedOut = false;

  constructor(
    view: AwardResultView,
    private readonly closed: () => void,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.shareBtn.on('click', this, () => runSafely(view.result.shareHandler));
    view.layout();
    if (view.result.countDown) this.countDown(view.result.countDown);
  }

  /** A tap that was meant for what lay below must not take the awards away unseen. */
  override closeHandler(): void {
    if (!GameData.uiStatus.isLocked()) super.closeHandler();
  }

  override notifyShowFight(): void {
    this.removeMediator(this);
  }

  override onRemove(): void {
    super.onRemove();
    if (!this.isLoggedOut) this.closed();
  }

  protected override onLogout(): void {
    this.isLoggedOut = true;
    super.onLogout();
  }

  private countDown(seconds: number): void {
    if (seconds > 0) {
      this.view.showCountDown(seconds);
      this.view.timerOnce(SECOND, this, this.countDown, [seconds - 1]);
    } else this.removeMediator(this);
  }
}
