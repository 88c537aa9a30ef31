import type { Feature } from '@/model/meta/feature/Feature';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorFeatureData } from '@/model/meta/warrior/WarriorFeatureData';
import { FeatureCommonTab } from './FeatureCommonTab';

/** The tab of a feature, with the red dot of the hero who is shown. */
export class WarriorFeatureTab extends FeatureCommonTab<WarriorFeatureData> {
  override get feature(): Feature | null {
    return this.dataSource?.feature ?? null;
  }

  override isShowTip(): boolean {
    return this.dataSource?.hasTip() ?? false;
  }

  protected override subjectOf({ warrior }: WarriorFeatureData): Warrior | null {
    return warrior;
  }
}
