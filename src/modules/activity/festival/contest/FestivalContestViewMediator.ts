/*
 * Turns taps on a contest page into requests and the service's notifications into changes of the
 * view. A use runs from `onUse` through `use` to the service, and its result comes back to
 * `onUsed`, which lets the view grow. Two flags must be kept apart: `contest.isAuto` is the
 * player's choice, `view.isAuto` says that a run is going on.
 */
import { CommonRuleView, TipsView } from '@/core/ui';
import type { HeightAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { FestivalContestService } from '@/model/service/activity/festival/FestivalContestService';
import { ItemPathCmd } from '@/modules/common/commands';
import { FestivalContestAwardCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { AwardStop } from '../../shared/stops';
import { AutoUse } from '../AutoUse';
import type { FestivalContestView } from './FestivalContestView';

/** Drives the page of the snowman or of the tree. */
export abstract class FestivalContestViewMediator<V extends FestivalContestView> extends ActivityScreenMediator<V> {
  /**
   * This initialiser needs `view` to be set by the base constructor already.
   */
  private readonly auto = new AutoUse(this.view, () => this.use());
  private readonly festival = this.getService(FestivalContestService);

  protected override get activity() {
    return GameData.activityData.getActivity(this.contest.rules.activityId);
  }

  private get contest() {
    return this.view.look.contest;
  }

  override onRegister(): void {
    const { view, contest, festival } = this;
    super.onRegister();
    // The choice lives on the contest, so a newly opened page takes it over.
    view.continueBox.selected = contest.isAuto;
    view.continueBox.on('click', this, () => {
      contest.isAuto = view.continueBox.selected;
      // Clearing the box ends a run at once, but ticking it only prepares one, which the use
      // button starts.
      if (!view.continueBox.selected) this.cancelAuto();
    });
    view.on('E_CLICK', this, ({ record: award }: AwardStop<HeightAward>) => festival.receiveTotalAward(contest, award));
    view.useBtn.on('click', this, this.onUse);
    view.cancelBtn.on('click', this, this.cancelAuto);
    view.rankBtn.on('click', this, () => festival.getContestRank(contest));
    view.boxBtn.on('click', null, () => FestivalContestAwardCmd.start(contest));
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(view.look.rule));
    // Until the contest is known, the view's `onUpdate` draws nothing.
    festival.fetchContest(contest);
  }

  override listNotify(): void {
    super.listNotify();
    const { contest, view } = this;
    // Both contests share these notifications, so each handler first checks that its own is meant.
    this.onNotify('FESTIVAL_CONTEST_HEIGHT', ({ data }) => data === contest && view.refresh());
    this.onNotify('FESTIVAL_CONTEST_STAGE', ({ data }) => data === contest && view.refreshStage());
    this.onNotify(
      'FESTIVAL_CONTEST_USE',
      ({ data }) => data.contest === contest && this.onUsed(data.rate, data.change),
    );
    // A refused use ends the run, which would otherwise go on asking.
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === contest.rules.requests.use && this.cancelAuto());
    this.onNotify('FESTIVAL_CONTEST_CLOSE', ({ data }) => {
      if (data !== contest) return;
      this.cancelAuto();
      TipsView.showAlert('活動已經結束！');
    });
  }

  override onStartAgain(): void {
    this.festival.fetchContest(this.contest);
  }

  /**
   * A run does not outlast a lost connection; the player has to start it again. The figure is
   * redrawn with the height the contest holds at this moment.
   */
  override onReconnected(): void {
    this.cancelAuto();
    this.festival.fetchContest(this.contest);
    this.view.refresh();
  }

  /** It has grown by what the player has given. */
  protected onGrown(): void {}

  /**
   * With the box ticked, a tap starts a run. Without it, a tap is one use, dropped while the
   * contest is still growing, so a double tap spends one item.
   */
  private onUse(): void {
    const { view, contest, festival } = this;
    if (contest.isAuto) {
      view.isAuto = true;
      view.draw();
      this.auto.start();
    } else if (!festival.isGrowing(contest)) this.use();
  }

  private use(): void {
    // When the service does not take the use, the run has to stop before the item's path opens, or
    // it would try again behind it.
    if (this.festival.growContest(this.contest)) return;
    this.cancelAuto();
    ItemPathCmd.start(this.contest.rules.itemId);
  }

  /**
   * Also called when no run is on. Clearing the flag before drawing brings the use button back.
   */
  private cancelAuto(): void {
    const { view } = this;
    this.auto.stop();
    view.isAuto = false;
    view.draw();
  }

  private onUsed(rate: number, change: number): void {
    // `onGrown` waits until the item has landed and the figure is refreshed, and is skipped if the
    // view is destroyed by then.
    this.view.grow(change, () => this.onGrown());
    // Shown at once, without waiting for the flight; a rate of 1 shows nothing.
    if (rate > 1) TipsView.showCr(rate);
  }
}
