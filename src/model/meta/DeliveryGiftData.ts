import { Updater } from './Updater';

/** Gift packs that are offered after an event in play. */
export class DeliveryGiftData extends Updater {
  deliveryGiftList: any[] = [];
  buyGiftStatus: Record<number, any> = {};
}
