import { int, optional } from '../../game/args';
import type { Player } from '../../game/Player';

/** The price that the player has read, as a call's last argument. A client that names none pays whatever it is. */
export const priceRead = optional(int, Number.POSITIVE_INFINITY);

/** A team-mate may have made it dearer since. Then nothing is taken, and `tell` sends what it depends on. */
export function needRead(player: Player, price: number, read: number, tell: () => void) {
  if (price > read) player.refuse('價格已變動，請再次確認', tell);
}
