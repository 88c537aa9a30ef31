import { AbstractFullTabPopup } from '@/component';
import { InnFeature } from '@/conf/inn/InnConstants';

/** The frame around the inn's guests and its dishes. */
export class InnRecipeEnterView extends AbstractFullTabPopup {
  get featureId(): number {
    return InnFeature.GUESTS;
  }
}
