import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { screenTable } from '@/view';
import { CommonActivityView } from '../shared/CommonActivityView';

const HUB = 5024;

/** The hub of what merged servers offer. */
export class MergeActivityView extends CommonActivityView {
  override readonly ground = {
    502401: 'ui/bg/head/merge_recharge.jpg',
    502402: 'ui/bg/head/swop.jpg',
    502403: 'ui/bg/head/swop_buy.jpg',
    502404: 'ui/bg/head/five_days.jpg',
    502405: 'ui/bg/head/merge_login.jpg',
    502406: 'ui/bg/merge_gift.jpg',
    502407: 'ui/bg/merge_lottery.jpg',
  };

  constructor(first?: Feature) {
    super(GameData.featureData.getFeature(HUB), first);
  }

  /** One without a page has no tab. */
  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => screenTable.hasPage(id));
  }
}
