import { FeatureId } from '@/conf/feature/FeatureId';
import { AssetsUtil } from '@/media/AssetsUtil';
import { mergeSwopRules } from '@/model/meta/activity/swopRules';
import { SDKManager } from '@/platform/SDKManager';
import type { MergeActivityCmd } from '../commands';
import { CommonActivityViewMediator } from '../shared/CommonActivityViewMediator';
import type { MergeActivityView } from './MergeActivityView';

/** What the pages draw from: one picture brings all of its atlas. */
const PICTURES: Partial<Record<number, string>> = {
  [mergeSwopRules.wishTab]: 'ui/openswop/box.png',
  [FeatureId.FIVE_DAYS]: AssetsUtil.getSevenDaysUrl('lock_gray.png'),
  [FeatureId.MERGE_GIFTS]: 'ui/mergeactivity/lantern.png',
  [FeatureId.MERGE_LOTTERY]: 'ui/mergeactivity/lantern.png',
};

export class MergeActivityViewMediator extends CommonActivityViewMediator<MergeActivityView, MergeActivityCmd> {
  override hideRes = true;

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
  }

  override getUIUrl(featureId = 0): string | null {
    return PICTURES[featureId] ?? null;
  }
}
