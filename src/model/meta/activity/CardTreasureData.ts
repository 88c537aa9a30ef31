import { Updater } from '@/model/meta/Updater';

/** The card treasure. */
export class CardTreasureData extends Updater {}
