import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import type { GiftTemplate } from '@/conf/shop/shop';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** A pack that the player can receive. */
export class Gift extends Updater {
  /** Each of these belongs to one platform; the phone editions have none of them. */
  static readonly COLLECT_HW = 301002;
  static readonly SIDE_BAR = 301003;
  static readonly COLLECT_WX = 301004;

  received = false;
  receiveTime = 0;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): GiftTemplate {
    return GameConfig.getGiftTemplate(this.templateId)!;
  }

  isOfThisPlatform(): boolean {
    if (this.templateId === Gift.SIDE_BAR) return ClientConfig.isTTMiniGame();
    if (this.templateId === Gift.COLLECT_HW) return ClientConfig.isZkQgGame();
    return this.templateId === Gift.COLLECT_WX && (ClientConfig.isZkWxGame() || ClientConfig.isWmWxGame());
  }

  /** Where it is shown; null for a pack without a place of its own. */
  getFeature(): Feature | null {
    const { featureId } = this.getTemplate();
    return featureId > 0 ? GameData.featureData.getFeature(featureId) : null;
  }
}
