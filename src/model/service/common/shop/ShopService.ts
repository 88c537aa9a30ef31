import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES, MONEY_SHOP, PROPS } from '@/conf/goods';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { askUnless, silencedThisLogin } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Shop } from '@/model/meta/shop/Shop';
import type { ShopItem, ShopItemRecord } from '@/model/meta/shop/ShopItem';
import type { Updater } from '@/model/meta/Updater';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const CLAN_SHOPS = 4;
const MAZE_SHOPS = 14;
const YAMA_SHOPS = 17;

const APPAREL_MATERIAL = 345;

/** One purchase at a time, whatever is bought. */
const ANY_GOOD = null;

declare module '@/core/mvc' {
  interface Answers {
    1921: { type: number; subType: number; itemList: ShopItemRecord[] }; // all that lies on a shop's shelf, with what the player has bought of it; also with the login, or all of it shows as unsold
    1922: ShopItemRecord; // a good was bought
  }
  interface Notifications {
    SHOP_BUY: ShopItem;
  }
}

/** The shops for the game's own currencies. */
export class ShopService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1921, this.setShopInfo);
    this.onRpc(1922, this.setShopBuy);
    // Some goods are for whoever has a hero, or has him at so many stars.
    this.onNotify('WARRIOR_RECRUIT', this.checkShopLimitTip);
    this.onNotify('WARRIOR_STAR_UPGRADE', this.checkShopLimitTip);
  }

  override onInitialize() {
    super.onInitialize();
    for (const data of this.getWatched()) data.onUpdate(this, this.checkShopLimitTip);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkShopLimitTip);
    GameData.shopData.init();
    DateUtil.onDaily(this, this.onDaily);
    this.checkShopLimitTip();
  }

  /** Asks for what is on the shelf that the player looks at, or on the part of it that holds one kind of goods. */
  getShopInfo(type: number, subType = 0): void {
    this.rpc('shopRO', 'getShopInfo', [type, subType]);
    this.setSeen(type);
  }

  enterShop(type: number): void {
    this.rpc('shopRO', 'enterShop', [type]);
    this.setSeen(type);
  }

  /** Nothing in this shop is news any more. */
  private setSeen(type: number) {
    GameData.shopData.getShop(type)?.setSeen();
    this.checkShopLimitTip();
  }

  buy(shopItem: ShopItem | null, num: number): void {
    const count = Math.floor(num);
    if (!shopItem || !(count > 0)) return;
    const { type, consumeItem, awardItem } = shopItem.getTemplate();
    if (type === MONEY_SHOP) return;
    if (consumeItem && !GameUtil.checkItem(consumeItem.id, consumeItem.num * count, true, true)) return;

    const bought = awardItem && GameConfig.getItemTemplate(awardItem.id);
    const apparel = bought?.category === APPAREL_MATERIAL ? GameData.apparelData.apparelMap[bought.target] : null;
    if (!apparel || apparel.active) {
      this.buySure(shopItem, count, true);
      return;
    }
    const context = new AlertContext(
      GameResource.fill('你還未啟動仙器：{0}，是否購買進階道具？', apparel.getName()),
      () => this.buySure(shopItem, count),
      () => this.pathToApparel(apparel),
      'center',
    );
    context.yesLabel = '繼續購買';
    context.cancelLabel = '前往啟動';
    context.closeRunCancel = false;
    context.singleton = true;
    AlertView.confirm(context);
  }

  /** Buys, after a question when `confirm` is set. What is free needs none. */
  buySure(shopItem: ShopItem, num: number, confirm = false): void {
    if (this.isAsked('buy', ANY_GOOD)) return;
    const { consumeItem } = shopItem.getTemplate();
    if (!confirm || !consumeItem) {
      this.rpcOnce('shopRO', 'buy', [shopItem.templateId, num], ANY_GOOD);
      return;
    }
    const price = () => ({ id: consumeItem.id, num: consumeItem.num * num });
    const question = payQuestion({ price, pay: () => this.buySure(shopItem, num) });
    askUnless(silencedThisLogin(GameData.shopData, 'loginShopAlert'), question);
  }

  private pathToApparel(apparel: unknown) {
    this.getService(FeatureService).openFeature(FeatureId.APPAREL, apparel);
  }

  private setShopInfo({ type, subType, itemList }: Answers[1921]) {
    const { shopData } = GameData;
    // Some come with the profile, before play begins.
    shopData.init();
    const shop = shopData.getShop(type);
    if (!shop) return;
    shop.setGoods(itemList, subType);
    shop.update();
    this.checkShopLimitTip();
  }

  private setShopBuy(record: ShopItemRecord) {
    const { shopData } = GameData;
    const item = shopData.getShopItem(record.templateId);
    this.answered('buy');
    if (!item) return;
    item.change(record);
    shopData.getShop(item.getTemplate().type)?.update();
    this.notify('SHOP_BUY', item);
    this.checkShopLimitTip();
  }

  checkShop(): void {
    CallLater.add(this, this.doCheckShop);
  }

  /** Looks for goods whose buyers must have reached something that the player has just reached. */
  checkShopLimitTip(): void {
    CallLater.add(this, this.doCheckShopLimitTip);
  }

  private doCheckShop() {
    const { featureData, shopData, clanData } = GameData;
    let count = GameData.checkLocalTipTime('LOCAL_SHOP_TIP') ? 1 : 0;
    // What the market doesn't sell, or not yet, is found on no shelf of it.
    for (const { templateId, shopList } of shopData.shopGroupList.filter(
      (group) => group.isInMarket && group.isOpen(),
    )) {
      if (templateId !== CLAN_SHOPS) {
        count += shopList.filter((shop) => shop.isShowShop() && shop.showEnterRed()).length;
      } else if (clanData.clan) {
        count += shopList.filter((shop) => shop.hasFlag(Shop.FLAG_CLAN_NEWS)).length;
      }
    }
    if (this.isMazeShopDue() || isWaiting(FeatureId.YAMA_TIERS, YAMA_SHOPS)) count++;
    featureData.getFeature(FeatureId.SHOPS).setTipNum(count);
  }

  private isMazeShopDue(): boolean {
    return isWaiting(FeatureId.MAZE, MAZE_SHOPS) && GameData.checkLocalTipTime('LOCAL_MAZE_SHOP_TIP');
  }

  private doCheckShopLimitTip() {
    for (const group of GameData.shopData.shopGroupList) {
      const changed = group.shopList.filter((shop) => shop.checkFreshGoods());
      if (!changed.length) continue;
      if (group.templateId === CLAN_SHOPS) changed.forEach(markClanNews);
      group.selfTipNum = group.shopList.reduce((sum, shop) => sum + shop.selfTipNum, 0);
      group.update();
    }
    this.checkShop();
  }

  /** Purchase limits begin anew. */
  private onDaily() {
    for (const shop of Object.values(GameData.shopData.shopMap)) {
      for (const item of Object.values(shop.itemMap)) if (item.bought) item.update();
      shop.update();
    }
    this.checkShopLimitTip();
  }

  private getWatched(): Updater[] {
    const { itemData, profile, mazeData } = GameData;
    return [itemData.getItemPack(CURRENCIES), itemData.getItemPack(PROPS), profile, mazeData];
  }
}

/** A feature is open, and its shops have red dots of their own. */
function isWaiting(featureId: number, groupId: number): boolean {
  const { featureData, shopData } = GameData;
  return featureData.isFeatureOpen(featureId) && (shopData.shopGroupMap[groupId]?.selfTipNum ?? 0) > 0;
}

function markClanNews(shop: Shop): void {
  if (shop.showEnterRed()) shop.addFlag(Shop.FLAG_CLAN_NEWS);
  else shop.removeFlag(Shop.FLAG_CLAN_NEWS);
}
