import { AbstractFullTabPopup, FeatureSlipTab } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { TabContext } from '@/model/meta/TabContext';
import type { VipOpening } from '../../commands';
import { type default as layout, tabsAbove } from './FundGiftEnterView.layout';

/** The fund that the VIP frame was opened for. */
function wantedFund(context?: TabContext<VipOpening>): Feature | null {
  const id = context?.data?.innerFeatureId ?? context?.feature.id ?? 0;
  const feature = GameData.featureData.getFeature(id);
  return feature.parent?.id === FeatureId.FUNDS ? feature : null;
}

export interface FundGiftEnterView extends Pick<Named<typeof layout>, 'nothingView'> {}

/** The funds that are on, each on its tab. */
export class FundGiftEnterView extends AbstractFullTabPopup {
  override readonly ground = {
    91010801: 'ui/bg/vip/fund.jpg',
    91010802: 'ui/bg/vip/fundTower.jpg',
  };

  constructor(context?: TabContext<VipOpening>) {
    super(wantedFund(context));
  }

  get featureId(): number {
    return FeatureId.FUNDS;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureSlipTab;
    this.on('SHEET_HEIGHT', this, (height: number) => {
      this.tabList.bottom = tabsAbove(height);
    });
  }
}
