import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';

/** The frame around the pages about sharing the game. */
export class ShareView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/share_bg.jpg';

  get featureId(): number {
    return FeatureId.SHARE;
  }
}
