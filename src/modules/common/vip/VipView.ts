import { AbstractFullTabPopup, FeatureWith_128 } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { TabContext } from '@/model/meta/TabContext';
import { screenTable } from '@/view';
import type { VipOpening } from '../commands';

const VIP = 9101;
/** Four wide tabs. */
const TAB_ROOM = 4 * 128 + 3 * 12;

/** The tab that a context asks for, or under which what it asks for lies. */
export function wantedTab(context?: TabContext<VipOpening>): Feature {
  const { featureData } = GameData;
  const inner = context?.data?.innerFeatureId;
  let feature = inner ? featureData.getFeature(inner) : context?.feature;
  while (feature && feature.parent?.id !== VIP) feature = feature.parent ?? undefined;
  return feature ?? featureData.getFeature(FeatureId.RECHARGE);
}

/** The frame around all that is bought with money. */
export class VipView extends AbstractFullTabPopup {
  override readonly ground = {
    910101: 'ui/bg/vip/recharge.jpg',
    910102: 'ui/bg/vip/power.jpg',
    910103: 'ui/bg/vip/month.jpg',
    910104: 'ui/bg/vip/privilege.jpg',
    910105: 'ui/bg/vip/deals.jpg',
    910106: 'ui/bg/vip/newhand.jpg',
    910107: 'ui/bg/vip/supply.jpg',
  };
  protected override tabRoom = TAB_ROOM;

  constructor(context?: TabContext<VipOpening>) {
    super(wantedTab(context));
  }

  get featureId(): number {
    return VIP;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureWith_128;
  }

  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }: Feature) => screenTable.hasPage(id));
  }

  /** The newcomers' gifts go last once all are bought. */
  override sortFeature(tabs: Feature[]): Feature[] {
    const isSpent = ({ id }: Feature) =>
      Number(id === FeatureId.NEWCOMER_GIFTS && GameData.shopData.newHandGiftsAllBought);
    return tabs.sort((a, b) => isSpent(a) - isSpent(b) || a.order - b.order);
  }

  /** A change of order alone moves no tab away from under the player's finger. */
  override updateFeatureList(): void {
    if (this.tabList.length !== this.getFeatureList().length) super.updateFeatureList();
  }
}
