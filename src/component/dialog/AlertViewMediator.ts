import { AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { SECOND } from '@/utils/spans';
import { AbstractHudMediator } from '@/view';
import type { AlertView as View } from './AlertView';
import { runSafely } from './runSafely';
import { silenced } from './silenced';

/** Takes the player's one answer. Questions leave other screens alone and stay until they are answered. */
export class AlertViewMediator extends AbstractHudMediator<View> {
  override staysUnderFight = true;

  /** Tells why the player was logged out, so that must not take it away. */
  private readonly holdsRefusal = GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_REFUSED);

  constructor(
    view: View,
    private readonly question: string | null,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.yesBtn.on('click', this, this.answer, [true]);
    view.cancelBtn.on('click', this, this.answer, [false]);
    // A link has led the player somewhere else.
    view.on('FOLLOWED', this, this.leave);
    if (view.context.countDown) this.countDown(view.context.countDown);
    if (view.context.until || view.context.offer) view.frameLoop(1, this, this.keepTrue);
  }

  /** Closing is no answer of its own: the asking screen has said what it means. */
  override closeHandler(): void {
    const { closeYes, closeRunCancel } = this.view.context;
    if (closeYes || closeRunCancel) this.answer(closeYes);
    else this.leave();
  }

  override onRemove(): void {
    if (this.holdsRefusal) GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_REFUSED);
    super.onRemove();
  }

  protected override onLogout(): void {
    if (!this.holdsRefusal) super.onLogout();
  }

  private answer(isYes: boolean): void {
    const { context, checkBox } = this.view;
    const { offer } = context;
    if (isYes && offer && !offer.isRead()) return;
    const isChecked = checkBox.selected;
    const isOver = context.until?.();
    if (!this.leave() || isOver) return;
    const ticks = context.check ? [isChecked] : [];
    const yes = () => {
      if (isChecked && this.question) silenced.add(this.question);
      runSafely(context.yesHandler, ...ticks);
    };
    if (!isYes) runSafely(context.cancelHandler, ...ticks);
    else if (offer) offer.accept(yes, () => context.until?.() || AlertView.confirm(context));
    else yes();
  }

  private keepTrue(): void {
    const { until, offer } = this.view.context;
    if (until?.() || offer?.isMoot()) this.removeMediator(this);
    else this.view.renew();
  }

  /** False before the question can be read: that tap was meant for what lay below. */
  private leave(): boolean {
    if (this.removed || !this.view.isUnrolled) return false;
    this.removeMediator(this);
    return true;
  }

  private countDown(seconds: number): void {
    if (seconds <= 0) {
      this.closeHandler();
      return;
    }
    this.view.showCountDown(seconds);
    this.view.timerOnce(SECOND, this, this.countDown, [seconds - 1]);
  }
}
