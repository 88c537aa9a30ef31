import { GUIDED_GOOD } from '@/model/meta/shop/ShopData';

/** Steps that point at the popup's button → the good that they wait for. */
export const GUIDES_BUY: Record<number, number> = { 19006: GUIDED_GOOD, 27206: 1701004 };
export const GUIDE_LEAVE = 19007;
/** Of the shop's data: the guided good was bought during this visit. */
export const FLAG_GUIDED_PURCHASE = 1;
