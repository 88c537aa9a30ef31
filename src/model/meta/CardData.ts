import { Updater } from './Updater';

/** Month and privilege cards. */
export class CardData extends Updater {
  cardMap: Record<number, any> = {};
}
