import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityView } from '../shared/CommonActivityView';

const HUB = 31003;

/** The blessings of a new server. After a merge their pages lie in the hub of that. */
export class OpenSwopView extends CommonActivityView {
  override readonly ground = {
    3100301: 'ui/bg/head/swop.jpg',
    3100302: 'ui/bg/head/swop_buy.jpg',
  };

  constructor(first?: Feature) {
    super(GameData.featureData.getFeature(HUB), first);
  }
}
