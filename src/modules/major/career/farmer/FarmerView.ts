import { FeatureId } from '@/conf/feature/FeatureId';
import { CareerFrameView, type TabGuide } from '../CareerFrameView';

/** All that a farmer has: his life and his store, his farm, his album and the records. */
export class FarmerView extends CareerFrameView {
  override readonly ground = 'ui/bg/farm_bg.jpg';
  protected readonly guides: readonly TabGuide[] = [];

  get featureId(): number {
    return FeatureId.FARMER;
  }
}
