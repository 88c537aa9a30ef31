import { AbstractFullTabPopupMediator } from '@/component';
import type { Command } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import type { PartnerService } from '@/model/service/activity/tournament/PartnerService';
import type { PartnerHubView } from './PartnerHubView';

export abstract class PartnerHubViewMediator<
  K extends Command<ApexWarrior | undefined>,
> extends AbstractFullTabPopupMediator<PartnerHubView, K> {
  override hideRes = true;
  override hideTopChat = true;

  protected abstract readonly service: PartnerService;

  override onRegister(): void {
    this.view.on('SWITCH_WARRIOR', this, (partner: ApexWarrior) => this.view.select(partner));
    super.onRegister();
  }

  /** The partners go with the run. */
  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data === this.service.activity && this.removeMediator(this));
  }

  /** A locked tab says what opens it. */
  override onFeatureSelected(feature: Feature): void {
    if (feature.open) super.onFeatureSelected(feature);
    else TipsView.showAlert(feature.getLockDesc());
  }

  protected override get pageContext(): ApexWarrior {
    return this.view.warrior;
  }
}
