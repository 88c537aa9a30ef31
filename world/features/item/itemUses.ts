import type { Player } from '../../game/Player';
import type { RowOf } from '../../game/sheet';

/**
 * What using a thing does besides giving its awards, by its category. False: nothing is left to do, and the player gets
 * the awards instead.
 */
export const itemUses = new Map<number, (player: Player, item: RowOf<'item'>, num: number) => boolean>();
