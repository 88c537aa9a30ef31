import type { ApparelTemplate } from '@/conf/artifact/artifact';
import { type Answers, Service } from '@/core/mvc';
import { Apparel } from '@/model/meta/artifact/Apparel';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { GameUtil } from '@/utils/GameUtil';

const PROPS = 2;
const [WEAPONS, BODIES] = [1003010201, 1003010202];

declare module '@/core/mvc' {
  interface Answers {
    40651: { templateId: number; level: number }; // an apparel was activated
    40652: { bodyApparel: number; weaponApparel: number }; // what is worn
  }
}

/** What the protagonist wears for its looks, and the red dots of what he could activate. */
export class ApparelService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(40651, this.setLevel);
    this.onRpc(40652, this.setWorn);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.check);
    this.check();
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.itemData.getItemPack(PROPS).offUpdate(this, this.check);
  }

  /** Uses up the item that brings a look. */
  activate(item: Item): void {
    this.rpcOnce('itemRO', 'useItem', [item.id, 1], null);
  }

  /** Wears it, in its first light or in its second. */
  changeApparel({ id }: ApparelTemplate, light: number): void {
    this.rpcOnce('apparelRO', 'changeApparel', [id, light], null);
  }

  /** Goes back to the look of this type that he began with. */
  takeOff(type: number): void {
    this.rpcOnce('apparelRO', 'takeOff', [type], null);
  }

  private setLevel({ templateId, level }: Answers[40651]) {
    this.answered('useItem');
    const { apparelData } = GameData;
    apparelData.levels = { ...apparelData.levels, [templateId]: level };
    apparelData.apparelMap[templateId]?.update();
    this.check();
    this.getService(ProfileService).updateProfileFc();
  }

  private setWorn({ bodyApparel, weaponApparel }: Answers[40652]) {
    for (const method of ['changeApparel', 'takeOff']) this.answered(method);
    const { profile, pveData, apparelData } = GameData;
    Object.assign(profile, { bodyApparel, weaponApparel }).update();
    const role = pveData.currScene?.role;
    if (role) Object.assign(role, { bodyAssets: profile.getBodyAssets() }).update();
    for (const apparel of Object.values(apparelData.apparelMap)) apparel.update();
  }

  private check() {
    GameUtil.addCallLater(this, this.doCheck);
  }

  private doCheck() {
    const { apparelData, itemData, featureData } = GameData;
    for (const apparel of Object.values(apparelData.apparelMap)) {
      const itemId = apparel.active ? 0 : (apparel.getTemplate()?.itemId ?? 0);
      apparel.setFlag(Apparel.FLAG_ACTIVATABLE, itemId > 0 && itemData.checkItemIsEnough(itemId, 1));
    }
    for (const [featureId, list] of [
      [WEAPONS, apparelData.weaponList],
      [BODIES, apparelData.bodyList],
    ] as const) {
      const feature = featureData.getFeature(featureId);
      feature.setTipNum(list.filter((apparel) => apparel.hasFlag(Apparel.FLAG_ACTIVATABLE)).length);
      feature.update();
    }
  }
}
