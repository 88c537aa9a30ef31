import type { Goods } from '../../game/sheet';

/** What the festival's wares cost: paper flowers that fall from the lamps. */
export const LAMP_FLOWER = 36200001;
/** What the travelling merchant takes. */
export const SILK_KNOT = 36200002;
export const HAMMER = 34000016;
/** What snowman and tree grow by. */
export const [SNOWBALL, DEW] = [36201011, 36201012];
/** The weakest first. */
export const BANGERS = [36207001, 36207002, 36207003];
/** What the festival's beast leaves behind. */
export const MANE = 36207011;
/** What decorates the player's head, for good. */
export const HEADS = [1, 2, 3, 4, 5, 6, 7, 8].map((n) => 31910000 + n);
export const FRAMES = [2, 3, 4, 5, 6, 7, 8].map((n) => 31920000 + n);

export const jade = (num: number): Goods => ({ id: 10100001, num });
export const copper = (num: number): Goods => ({ id: 10100011, num });
export const flowers = (num: number): Goods => ({ id: LAMP_FLOWER, num });
export const goods = (id: number, num: number): Goods => ({ id, num });
