import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityService } from '@/model/service/activity/CommonActivityService';
import { ActivityScreenMediator } from '../ActivityScreenMediator';
import type { MilestoneView } from './MilestoneView';

/** Drives the page of one milestone. */
export abstract class MilestoneViewMediator extends ActivityScreenMediator<MilestoneView> {
  /** What its rows raise. */
  protected abstract readonly receiveEvent: string;

  protected get activity() {
    return this.view.activity;
  }

  protected get service() {
    return this.getService(CommonActivityService);
  }

  override onRegister(): void {
    const { view } = this;
    view.layout();
    view.setData(GameData.profile.activityData);
    view.on(this.receiveEvent, this, this.onReceive);
    // Before the list is asked for, whose answer then takes the day's reminder away.
    GameData.setLocalTipTime(view.look.milestone.tipKey);
    this.askForList();
    super.onRegister();
  }

  /** The service renews a list that it has; this one may have been lost with the line. */
  override onReconnected(): void {
    if (!GameData.profile.activityData[this.view.look.milestone.list].length) this.askForList();
  }

  protected abstract askForList(): void;

  protected abstract receive(templateId: number): void;

  /** Leads to where the player can come further. */
  protected goOn?(): void;

  private onReceive({ received, available, templateId }: MilestoneTier): void {
    if (received) return;
    if (available) this.receive(templateId);
    else this.goOn?.();
  }
}
