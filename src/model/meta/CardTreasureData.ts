import { Updater } from './Updater';

/** The card treasure. */
export class CardTreasureData extends Updater {}
