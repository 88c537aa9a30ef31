import { GameConfig } from '@/conf/GameConfig';
import type { GiftTemplate } from '@/conf/shop/shop';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** A pack that the player can receive. */
export class Gift extends Updater {
  received = false;
  receiveTime = 0;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): GiftTemplate {
    return GameConfig.getGiftTemplate(this.templateId)!;
  }

  /** Where it is shown; null for a pack without a place of its own. */
  getFeature(): Feature | null {
    const { featureId } = this.getTemplate();
    return featureId > 0 ? GameData.featureData.getFeature(featureId) : null;
  }
}
