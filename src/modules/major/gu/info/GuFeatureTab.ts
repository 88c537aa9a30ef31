import { FeatureCommonTab } from '@/component/feature/FeatureCommonTab';
import type { Feature } from '@/model/meta/feature/Feature';
import type { Gu } from '@/model/meta/gu/Gu';
import type { GuFeatureData } from '@/model/meta/gu/GuFeatureData';

/** The tab of a feature, with the red dot of the gu that is shown. */
export class GuFeatureTab extends FeatureCommonTab<GuFeatureData> {
  override get feature(): Feature | null {
    return this.dataSource?.feature ?? null;
  }

  override isShowTip(): boolean {
    return this.dataSource?.hasTip() ?? false;
  }

  protected override subjectOf({ gu }: GuFeatureData): Gu {
    return gu;
  }
}
