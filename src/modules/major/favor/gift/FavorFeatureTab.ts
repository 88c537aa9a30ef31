import { FeatureCommonTab } from '@/component';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import type { Feature } from '@/model/meta/feature/Feature';
import { GIFTS } from '../features';
import type { FavorFeatureData } from './FavorFeatureData';

/** The tab with the gifts has the red dot of the partner who is shown. */
export class FavorFeatureTab extends FeatureCommonTab<FavorFeatureData> {
  override get feature(): Feature | null {
    return this.dataSource?.feature ?? null;
  }

  override isShowTip(): boolean {
    return this.feature?.id === GIFTS && this.dataSource!.favorNpc.flags > 0;
  }

  protected override subjectOf({ favorNpc }: FavorFeatureData): FavorNpc {
    return favorNpc;
  }
}
