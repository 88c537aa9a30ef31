import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';
import { REMOTE } from '@/model/service/activity/DailyService';
import { MilestoneService } from '@/model/service/activity/welfare/MilestoneService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { MilestoneView } from './MilestoneView';

/** Drives the page of one milestone. */
export abstract class MilestoneViewMediator extends ActivityScreenMediator<MilestoneView> {
  /** What its rows raise. */
  protected abstract readonly receiveEvent: string;
  private readonly service = this.getService(MilestoneService);

  protected override get activity() {
    return this.view.activity;
  }

  private get milestone() {
    return this.view.look.milestone;
  }

  private get hasTiers(): boolean {
    return this.milestone.tiers.length > 0;
  }

  override onRegister(): void {
    const { view } = this;
    view.on(this.receiveEvent, this, this.onReceive);
    view.retryBtn.on('click', this, this.askAgain);
    // The answer takes its red dot away.
    this.endReminder(this.milestone.rules.tipKey, () => this.askForList());
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.object !== REMOTE) return;
      // The tier may have been claimed by a call whose answer was lost.
      if (data.method.startsWith('receive')) this.askForList();
      else this.view.showFailure(!this.hasTiers);
    });
  }

  override onStartAgain(): void {
    this.askAgain();
  }

  /** A list that has come before is renewed by the service. */
  override onReconnected(): void {
    if (!this.hasTiers) this.askAgain();
  }

  /** Leads to where the player can come further. */
  protected goOn?(): void;

  private askForList(): void {
    this.service.getTiers(this.milestone);
  }

  private askAgain(): void {
    this.view.showFailure(false);
    this.askForList();
  }

  private onReceive({ received, available, templateId }: MilestoneTier): void {
    if (received) return;
    if (available) this.service.receive(this.milestone, templateId);
    else this.goOn?.();
  }
}
