import { TipsView } from '@/core/ui';
import { AbstractHudMediator } from '@/view';
import { runSafely } from '../dialog/runSafely';
import type { AwardResultView } from './AwardResultView';

const ICON = 80;
/** Whoever has had so long has read them. */
const READ_MS = 2000;

/** Whoever waits for the end of the popup goes on when it has gone, in whatever way. */
export class AwardResultViewMediator extends AbstractHudMediator<AwardResultView> {
  override hideItemUse = true;
  override lockMazePoint = true;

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
    // A page that covers them by then doesn't bring them back when it closes.
    view.timerOnce(READ_MS, this, () => (this.closeWhenFullPopup = true));
    if (view.result.countDown) view.countDown.start(() => this.removeMediator(this), view.result.countDown);
  }

  /** A tap that was meant for what lay below must not take the awards away unseen. */
  override closeHandler(): void {
    if (!this.view.showTween) super.closeHandler();
  }

  override notifyShowFight(): void {
    this.removeMediator(this);
  }

  override onRemove(): void {
    if (!this.isLoggedOut) this.flyOff();
    super.onRemove();
    if (!this.isLoggedOut) this.closed();
  }

  /** The awards go to the screen that has asked for them. */
  private flyOff(): void {
    const { result, shownAwards } = this.view;
    const { proxy, flyEnd } = result;
    if (!proxy || !shownAwards.length) {
      runSafely(flyEnd);
      return;
    }
    for (const [i, { id, place }] of shownAwards.entries()) {
      TipsView.flyItem(place, id, ICON, ICON, i ? null : flyEnd, proxy);
    }
  }
}
