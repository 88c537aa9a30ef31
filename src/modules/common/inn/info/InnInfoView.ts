import { AbstractFullTabPopup } from '@/component';
import { InnFeature } from '@/conf/inn/InnConstants';

/** The frame around the inn's income, its stars and its waiters. */
export class InnInfoView extends AbstractFullTabPopup {
  override readonly ground = {
    10020501: 'ui/bg/inn_info_bg.jpg',
    10020502: 'ui/bg/inn_star_bg.jpg',
    10020503: 'ui/bg/inn_staff_bg.jpg',
  };

  get featureId(): number {
    return InnFeature.INFO;
  }
}
