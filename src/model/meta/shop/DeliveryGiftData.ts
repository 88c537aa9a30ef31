import { GameConfig } from '@/conf/GameConfig';
import { type Fields, Updater } from '@/model/meta/Updater';
import { DeliveryGift } from './DeliveryGift';

/** Gift packs that are offered after an event in play. */
export class DeliveryGiftData extends Updater {
  /** One has been bought, and its awards are still on show. */
  buyGiftStatus = false;

  private giftMap: Record<number, DeliveryGift> = {};

  /** All packs, also those that were never offered. */
  get deliveryGiftList(): DeliveryGift[] {
    return GameConfig.getSheetList('deliveryGift', 'id').map(({ id }) => this.getDeliveryGiftByTemplateId(id)!);
  }

  getDeliveryGiftByTemplateId(templateId: number): DeliveryGift | null {
    if (!GameConfig.getDeliveryGiftTemplate(templateId)) return null;
    return (this.giftMap[templateId] ??= new DeliveryGift(templateId));
  }

  /** The packs that the player can buy now. */
  getShowGiftList(): DeliveryGift[] {
    return this.deliveryGiftList.filter((gift) => gift.isShown());
  }

  /** The one of them that ends first. */
  getShortestTimeGift(): DeliveryGift | null {
    return this.getShowGiftList().sort((a, b) => a.endTime - b.endTime)[0] ?? null;
  }

  /** One that was bought may be offered anew while the line is down. */
  override setData(records: (Fields<DeliveryGift> & { templateId: number })[]): void {
    for (const record of records) {
      this.getDeliveryGiftByTemplateId(record.templateId)?.setData({ ejected: false, received: false, ...record });
    }
  }
}
