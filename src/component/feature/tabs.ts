import { FeatureCommonTab } from './FeatureCommonTab';

/** The wide tabs of events. */
export class FeatureWith_128 extends FeatureCommonTab {
  constructor(width = 128, height?: number) {
    super(width, height);
  }
}

/** The tabs of funds and direct purchases. */
export class FeatureVipTab extends FeatureWith_128 {}

/** The tabs of the bag. */
export class FeatureFlagTab extends FeatureCommonTab {}
