import { FestivalGift } from './FestivalGift';

/** A pack with a weapon of the player's choice. */
export class FestivalSpecialGift extends FestivalGift {
  /** Names its pictures. */
  picId = '';
  /** What it is worth, in percent of its price. */
  rebateRatio = 0;
  /** Who shows it. */
  assets = 0;
  /** The player has all the weapons that it offers. */
  alertBuy = false;
}
