import type { ApparelTemplate } from '@/conf/artifact/artifact';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PROPS } from '@/conf/goods';
import { type Answers, Service } from '@/core/mvc';
import { type Goods, showAwards } from '@/core/ui';
import { Apparel } from '@/model/meta/artifact/Apparel';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { CallLater } from '@/utils/CallLater';

declare module '@/core/mvc' {
  interface Answers {
    1434: Goods[]; // what a look that was owned already has become
    40651: { templateId: number; level: number }; // an apparel was activated or advanced
    40652: { bodyApparel?: number; weaponApparel?: number; weaponLight?: number }; // what is worn
  }
  interface Notifications {
    APPAREL_WEAPON_UPGRADE: undefined;
  }
}

/** What the protagonist wears for its looks, and the red dots of what he could activate or advance. */
export class ApparelService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(40651, this.setLevel);
    this.onRpc(40652, this.setWorn);
    this.onRpc(1434, this.setConsumed);
    // Of a look that is owned already only the item's awards are told.
    this.onNotify('ITEM_USE_SUCC', () => this.answered('useItem'));
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.check);
    this.check();
  }

  /** Uses up the item that brings a look. */
  activate(item: Item): void {
    this.rpcOnce('itemRO', 'useItem', [item.id, 1], null);
  }

  /** Wears it, in its first light or in its second. */
  changeApparel({ id }: ApparelTemplate, light: number): void {
    this.rpcLast('apparelRO', 'changeApparel', [id, light]);
  }

  /** Goes back to the look of this type that he began with. */
  takeOff(type: number): void {
    this.rpcLast('apparelRO', 'takeOff', [type]);
  }

  upgrade({ id }: ApparelTemplate): void {
    this.rpcStep('apparelRO', 'upgrade', [id]);
  }

  private setLevel({ templateId, level }: Answers[40651]) {
    const { apparelData } = GameData;
    const isAdvanced = templateId in apparelData.levels;
    if (isAdvanced) this.answered('upgrade', templateId);
    else this.answered('useItem');
    apparelData.levels = { ...apparelData.levels, [templateId]: level };
    apparelData.apparelMap[templateId]?.update();
    this.check();
    this.getService(ProfileService).updateProfileFc();
    if (isAdvanced) this.notify('APPAREL_WEAPON_UPGRADE');
  }

  private setConsumed(awards: Goods[]) {
    this.notify('ITEM_USE_SUCC');
    showAwards(awards);
  }

  private setWorn({ bodyApparel = 0, weaponApparel = 0, weaponLight = 1 }: Answers[40652]) {
    const { profile, pveData, apparelData } = GameData;
    Object.assign(profile, { bodyApparel, weaponApparel, weaponLight }).update();
    // What he began with has the id of its type, and no light to choose.
    this.answeredUpTo(['changeApparel', 'takeOff'], ([id, light]) => {
      const { worn, isWeapon } = apparelData.apparelMap[id as number];
      return worn && (!isWeapon || !light || light === weaponLight);
    });
    pveData.currScene?.refreshOwnLook();
    for (const apparel of Object.values(apparelData.apparelMap)) apparel.update();
  }

  private check() {
    CallLater.add(this, this.doCheck);
  }

  private doCheck() {
    const { apparelData, itemData, featureData } = GameData;
    for (const apparel of Object.values(apparelData.apparelMap)) {
      const itemId = apparel.active ? 0 : (apparel.getTemplate()?.itemId ?? 0);
      apparel.setFlag(Apparel.FLAG_ACTIVATABLE, itemId > 0 && itemData.checkItemIsEnough(itemId, 1));
      const cost = apparel.getUpgradeCost();
      apparel.setFlag(Apparel.FLAG_UPGRADE, !!cost && itemData.checkItemIsEnough(cost.id, cost.num));
    }
    for (const [featureId, list] of [
      [FeatureId.WEAPON_LOOKS, apparelData.weaponList],
      [FeatureId.BODY_LOOKS, apparelData.bodyList],
    ] as const) {
      const feature = featureData.getFeature(featureId);
      feature.setTipNum(list.filter(({ hasRedDot }) => hasRedDot).length);
      feature.update();
    }
  }
}
