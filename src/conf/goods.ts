/** Goods and packs of the bag that screens of many features name. */

export const JADE = 10100001;
export const COPPER = 10100011;
/** What the day's quests bring. */
export const DAILY_POINTS = 10100032;
export const STAMINA = 10300001;

/** The pack of jade, copper and other currencies. */
export const CURRENCIES = 1;
/** The pack of things to use. */
export const PROPS = 2;

/** The shop whose wares cost money. */
export const MONEY_SHOP = 1;
