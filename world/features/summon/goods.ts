// What summoning deals in.
import { cardOf, firstForms, PROTAGONIST } from '../warrior/heroes';

export const [NEW_POOL, COMMON_POOL, RELATION_POOL, MEET_POOL, LIMIT_POOL] = [1, 2, 3, 4, 6];

export const RELATION_JADE = 10100021;
/** What green partners become. */
export const TOKEN = 10100022;
export const BOX = 30300001;
export const [NEW_TICKET, TICKET, MEET_TICKET, LIMIT_TICKET] = [32400001, 32400002, 32400003, 32400004];
/** The limited pool's pack for money, among the shop's goods. */
export const PAID_GIFT = 9331;

export const [GREEN, BLUE, PURPLE, ORANGE, RED] = [2, 3, 4, 5, 6];

/** He joins through a clan only. */
const CLAN_HERO = 5101;

const partners = firstForms.filter(({ warriorId }) => warriorId !== PROTAGONIST && warriorId !== CLAN_HERO);

export const partnersOf = (...colors: number[]) => partners.filter(({ color }) => colors.includes(color));

export const fakeCardOf = (warriorId: number) => 50300000 + warriorId;

/** The cards of all partners of these qualities. */
export const cardsOf = (...colors: number[]) =>
  partnersOf(...colors).map(({ warriorId, color }) => (color === GREEN ? fakeCardOf : cardOf)(warriorId));

export const oneEach = (ids: number[]) => ids.map((id) => ({ id, num: 1 }));
