import { Updater } from './Updater';

/** The gift packs that cost nothing but patience. */
export class ZeroGiftData extends Updater {
  giftMap: Record<number, any> = {};
  buyCheck = false;
}
