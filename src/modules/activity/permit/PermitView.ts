import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityView } from '../shared/CommonActivityView';

const WELFARE = 10101;

/** The hub of the lasting welfare: awards for paying on many days, and what the next version brings. */
export class PermitView extends CommonActivityView {
  override readonly ground = {
    1010101: 'ui/bg/head/permit.jpg',
    1010103: 'ui/bg/head/rebate_coin.jpg',
    1010104: 'ui/bg/head/continuous_lantern.jpg',
    1010105: 'ui/bg/head/foreshow.jpg',
  };

  constructor(first?: Feature) {
    super(GameData.featureData.getFeature(WELFARE), first);
  }
}
