import { GameConfig } from '@/conf/GameConfig';
import type { DeliveryGiftTemplate } from '@/conf/shop/shop';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** What a pack waits for, as its sheet counts the kinds. */
const LEVEL = 1;
const VIP_LEVEL = 2;
const EVENT = 3;

/** A pack that is offered for a while once something has been reached. */
export class DeliveryGift extends Updater {
  /** ms; 0: not offered yet. */
  triggerTime = 0;
  /** It has popped up, or the player has looked at it. */
  ejected = false;
  received = false;

  constructor(readonly templateId: number) {
    super();
  }

  get endTime(): number {
    return this.triggerTime + this.getTemplate().cycle;
  }

  getTemplate(): DeliveryGiftTemplate {
    return GameConfig.getDeliveryGiftTemplate(this.templateId)!;
  }

  isExpired(): boolean {
    return this.triggerTime > 0 && this.endTime <= DateUtil.now();
  }

  /** The player could buy it now. */
  isShown(): boolean {
    return this.triggerTime > 0 && !this.received && !this.isExpired();
  }

  /** What it waits for has come; `events` are the numbers of what has just happened. */
  isReached(events: readonly number[]): boolean {
    const { triggerType, triggerValue } = this.getTemplate();
    if (triggerType === LEVEL) return GameData.profile.level >= triggerValue;
    if (triggerType === VIP_LEVEL) return GameData.profile.vip >= triggerValue;
    return triggerType === EVENT && events.includes(triggerValue);
  }
}
