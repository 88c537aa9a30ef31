import { showRedDot } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Button, Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
export const SHOPS = 17;
const [GUIDED_SHOP, GUIDED_GOOD] = [1701, 1701004];
export const SHOP_GUIDE = 27204;

/** What the tree and its boss have in common: a fight, and the ways to the shop and to the forge. */
export abstract class YamaPlaceView extends AbstractFullPopup implements GuideClient {
  declare attackBtn: Button;
  declare shopBtn: Button;
  declare forgeBtn: Button;

  abstract readonly attackGuide: number;

  override createChildren(): void {
    super.createChildren();
    GameData.featureData.getFeature(FeatureId.WEAPON_FORGE).onUpdate(this, this.showTip);
    GameData.shopData.shopGroupMap[SHOPS]?.onUpdate(this, this.showTip);
  }

  showTip(): void {
    const { featureData, shopData } = GameData;
    showRedDot(this.shopBtn, (shopData.shopGroupMap[SHOPS]?.selfTipNum ?? 0) > 0);
    showRedDot(this.forgeBtn, featureData.getFeature(FeatureId.WEAPON_FORGE).displayTipNum > 0);
  }

  getGuideList(): number[] {
    return [this.attackGuide, SHOP_GUIDE];
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    const { attackBtn, shopBtn } = this;
    if (!this.visible) return null;
    if (id === this.attackGuide) return attackBtn.visible ? attackBtn : null;
    return id === SHOP_GUIDE && shopBtn.visible && canBuyGuidedGood() ? shopBtn : null;
  }
}

function canBuyGuidedGood(): boolean {
  const good = GameData.shopData.shopGroupMap[SHOPS]?.shopMap[GUIDED_SHOP]?.itemMap[GUIDED_GOOD];
  const price = good?.getTemplate().consumeItem;
  return !!good && good.checkShopTypeLimit() && good.checkLimitBuy() && (!price || GameUtil.checkItemConsume(price));
}
