import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf, formCardOf } from '../../warrior/heroes';
import * as goods from '../goods';

const { BLUE, GREEN, ORANGE, PURPLE, cardsOf, oneEach } = goods;
const [STAR_SAND, AWAKENING_SEAL, PEARL] = [34000020, 34000021, 34000023];

const common = (level: number, openLimit: number, showForms: number[], further: number[]) => ({
  id: 200 + level,
  type: goods.COMMON_POOL,
  level,
  openLimit,
  ensure: 29,
  showForms,
  consume: { id: goods.TICKET, num: 1 },
  commonAwards: oneEach([...cardsOf(GREEN, BLUE, PURPLE, ORANGE), ...further]),
});

/** What comes beside a wish. */
const besideWishes = [
  { id: STAR_SAND, num: 10 },
  { id: cardOf(214), num: 1 },
  { id: cardOf(224), num: 1 },
  { id: AWAKENING_SEAL, num: 2 },
  { id: cardOf(228), num: 1 },
  { id: cardOf(217), num: 1 },
  { id: PEARL, num: 5 },
];

const LATE_FORMS = [22202, 22102, 22502, 22302, 23202, 23203];
const LIMITED_FORMS = [23002, 23204, 23205];

/** The levels of the pools. */
export default sheet<RowOf<'warriorLotteryInfo'>>(
  [
    {
      id: 101,
      type: goods.NEW_POOL,
      ensure: 9,
      consume: { id: goods.NEW_TICKET, num: 1 },
      commonAwards: oneEach([...cardsOf(BLUE, PURPLE, ORANGE), cardOf(510)]),
    },
    common(1, 0, [22401, 22701], []),
    common(2, 100, [23001, 22401], [cardOf(230), formCardOf(22202)]),
    common(3, 300, [23101, 23001], [...[230, 231, 232].map(cardOf), ...LATE_FORMS.map(formCardOf)]),
    {
      id: 301,
      type: goods.RELATION_POOL,
      ensure: 49,
      showForms: [41020, 22601],
      consume: { id: goods.RELATION_JADE, num: 10 },
      commonAwards: oneEach([...cardsOf(GREEN, BLUE, PURPLE), ...[222, 226, 228, 229].map(cardOf)]),
    },
    {
      id: 401,
      type: goods.MEET_POOL,
      ensure: 39,
      consume: { id: goods.MEET_TICKET, num: 1 },
      commonAwards: besideWishes,
      advancedIds: [22102, 22302, 22502, 23001, 23101, 23201, 51040],
    },
    {
      id: 601,
      type: goods.LIMIT_POOL,
      ensure: 59,
      consume: { id: goods.LIMIT_TICKET, num: 1 },
      limit: true,
      commonAwards: besideWishes,
      advancedIds: LIMITED_FORMS,
      awardIds: [{ openDay: 0, ids: LIMITED_FORMS.map(formCardOf) }],
    },
  ],
  {
    type: 'warriorLotteryType',
    consume: 'item',
    commonAwards: 'item',
    showForms: 'warriorForm',
    advancedIds: 'warriorForm',
  },
);
