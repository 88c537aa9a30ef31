import { FeatureCommonTab } from '@/component';
import type { Feature } from '@/model/meta/feature/Feature';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';

export interface PartnerTabData {
  feature: Feature;
  partner: ApexWarrior;
  /** Those of the partner that call for the tab. */
  flags: number;
}

/** A tab with the red dot of the partner who is shown. */
export class PartnerFeatureTab extends FeatureCommonTab<PartnerTabData> {
  override get feature(): Feature | null {
    return this.dataSource?.feature ?? null;
  }

  override isShowTip(): boolean {
    const { dataSource } = this;
    return !!dataSource?.feature.open && dataSource.partner.hasFlag(dataSource.flags);
  }

  protected override subjectOf({ partner }: PartnerTabData): ApexWarrior {
    return partner;
  }
}
