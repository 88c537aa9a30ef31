import { InnFeature } from '@/conf/inn/InnConstants';
import { AbstractFullTabPopup } from '@/view';

/** The frame around the inn's income, its stars and its waiters. */
export class InnInfoView extends AbstractFullTabPopup {
  get featureId(): number {
    return InnFeature.INFO;
  }
}
