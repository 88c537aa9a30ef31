import { CURRENCIES } from '@/conf/goods';
import { Service } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { GameUtil } from '@/utils/GameUtil';

export const CLAN = 7001;
const SHOP = 70010501;
const SHOP_GROUP = 4;
const SCENE = 1001;
const INN = 1002;

declare module '@/core/mvc' {
  interface Notifications {
    CLAN_SHOP_TIP_REFRESH: undefined;
  }
}

/**
 * The first link of `ClanService`: the red dots of the clan's entry and of its shop. Each further link adds one side of the
 * clan, with its own codes, listeners and dots.
 */
export abstract class ClanBase extends Service {
  override onInitialize(): void {
    super.onInitialize();
    GameData.itemData.getItemPack(CURRENCIES).onUpdate(this, this.checkShopTipNum);
    GameData.featureData.getFeature(CLAN).onUpdate(this, this.checkEntry);
  }

  override onUninitialize(): void {
    super.onUninitialize();
    GameData.itemData.getItemPack(CURRENCIES).offUpdate(this, this.checkShopTipNum);
    GameData.featureData.getFeature(CLAN).offUpdate(this, this.checkEntry);
  }

  /** Where the way out of the clan leads: to the inn once the player has it, else to the scene. */
  get homeFeature(): number {
    return GameData.featureData.isFeatureOpen(INN) ? INN : SCENE;
  }

  openHome(): void {
    this.getService(ProfileService).openFeature(this.homeFeature);
  }

  /** Counts every red dot of the clan anew: the entry's at once, the others later. Each link adds its own. */
  checkTip(): void {
    const { clanData, featureData } = GameData;
    const invites = featureData.isFeatureOpen(CLAN) && !clanData.clan && clanData.showJoinRed;
    featureData.getFeature(CLAN).setTipNum(invites ? 1 : 0);
    this.checkShopTipNum();
  }

  /** Once it has opened, it invites whoever has no clan. */
  private checkEntry() {
    if (!GameData.clanData.clan) this.checkTip();
  }

  checkShopTipNum(): void {
    GameUtil.addCallLater(this, this.doCheckShopTipNum);
  }

  protected confirm(text: string, yes: () => void, wordWrap = true): void {
    AlertView.confirm(Object.assign(new AlertContext(text, yes, null, 'center'), { wordWrap }));
  }

  /** Whether a feature is open and the player has a clan to use it in. */
  protected canUse(featureId: number): boolean {
    return !!GameData.clanData.clan && GameData.featureData.isFeatureOpen(featureId);
  }

  private doCheckShopTipNum() {
    const { clanData, featureData, shopData } = GameData;
    const isOpen = this.canUse(SHOP);
    const shops = isOpen ? (shopData.shopGroupMap[SHOP_GROUP]?.shopList ?? []) : [];
    const goods = shops.flatMap((shop) => shop.getShowItemList());
    const count = goods.filter((item) => item.getTemplate().redPoint && item.canBuy()).length;
    featureData.getFeature(SHOP).setTipNum(count);
    if (isOpen) featureData.getFeature(CLAN).setTipNum(count && clanData.shopRed ? 1 : 0);
    this.notify('CLAN_SHOP_TIP_REFRESH');
  }
}
