/** Goods and packs of the bag that screens of many features name. */

export const JADE = 10100001;
export const COPPER = 10100011;
/** What the day's quests bring. */
export const DAILY_POINTS = 10100032;
export const STAMINA = 10300001;
/** What fishing and hunting take. */
export const VITALITY = 10300018;
/** The bait of the festival's fishing. */
export const FESTIVAL_BAIT = 10300034;
/** The protagonist's. */
export const EXPERIENCE = 10200001;
export const HUNTER_COIN = 10100025;
/** What a clan's skills are paid with. */
export const CLAN_MERIT = 10100061;
/** What devil stones are raised with, and fall into. */
export const STONE_AURA = 10100071;
/** What a guess at the pet race and a draw at the festival's fortune take. */
export const RACE_GUESS = 10300040;
export const FORTUNE_TICKET = 10300041;
/** What fragments of antiques fall into, and a maze's trader takes. */
export const ANTIQUE_STONE = 10100121;
export const CIRCLE_TOKEN = 34600001;
export const WEAPON_ORE = 210300001;
/** What the smith forges weapons of. */
export const FORGING_STONE = 32400011;
/** What exploring a devil mirage takes. */
export const MIRAGE_PEARL = 34000002;
/** What a clan's beasts eat. */
export const GUARD_FODDER = 34100105;
/** One of them pays one NT$. The first is for every player, the second for testers. */
export const PAYMENT_TOKEN = 38000002;
export const TEST_TOKEN = 38000001;

/** The pack of jade, copper and other currencies. */
export const CURRENCIES = 1;
/** The pack of things to use. */
export const PROPS = 2;

/** The shop whose wares cost money. */
export const MONEY_SHOP = 1;
/** Groups of shops that sell on screens of their own and not on the market: the inn's and the careers'. */
export const OWN_COUNTERS = [6, 15, 16, 18, 19];
