import type { Feature } from '@/model/meta/feature/Feature';
import type { WarriorFeatureData } from '@/model/meta/warrior/WarriorFeatureData';
import { FeatureCommonTab } from './FeatureCommonTab';

/** The tab of a feature, with the red dot of the hero who is shown. */
export class WarriorFeatureTab extends FeatureCommonTab<WarriorFeatureData> {
  override get feature(): Feature | null {
    return this.dataSource?.feature ?? null;
  }

  override get dataSource(): WarriorFeatureData | null {
    return super.dataSource;
  }

  override set dataSource(data: WarriorFeatureData | null) {
    this.dataSource?.warrior?.offAllCaller(this);
    super.dataSource = data;
    data?.warrior?.onFlagChange(this, this.refresh);
  }

  override isShowTip(): boolean {
    return this.dataSource?.hasTip() ?? false;
  }
}
