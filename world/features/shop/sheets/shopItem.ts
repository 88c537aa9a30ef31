import { COPPER, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf, firstForms, formCardOf, fragmentOf, PROTAGONIST } from '../../warrior/heroes';

type Row = RowOf<'shopItem'>;

const ARENA_TOKEN = 10100051;
const CLAN_MERIT = 10100061;
const TOWER_JADE = 10100041;
const SPIRIT_STONE = 10100121;
const SWORD_SENSE = 10100052;
const TREE_LEAF = 10100053;

const PROTAGONIST_FORM = 10101;

const EVER = 1;
const DAY = 2;
const WEEK = 3;
const MONTH = 4;

const upTo = (limitBuy: number, limitType: number) => ({ limitBuy, limitType });
const requires = (type: number, ...params: number[]) => ({ limitReq: [{ type, params: params.map(String) }] });
const star = (formId: number, stars: number) => requires(101, formId, stars);
const tier = (passed: number) => requires(201, passed);
const clanLevel = (level: number) => requires(401, level);

/** What, how many, and the price of it all; 0 for a gift of the house. */
type Good = [item: number, num: number, price: number, limits?: Row];

/** One shop's goods, numbered in their order: the first of shop 101 is 101001. */
const shelf = (type: number, currency: number, goods: Good[]): Row[] =>
  goods.map(([id, num, price, limits], i) => ({
    id: type * 1000 + i + 1,
    type,
    order: i + 1,
    awardItem: { id, num },
    ...(price && { consumeItem: { id: currency, num: price } }),
    ...limits,
  }));

const partners = firstForms.filter(({ warriorId }) => warriorId !== PROTAGONIST);

/** What the shops sell. */
export default sheet<Row>(
  [
    ...shelf(101, ARENA_TOKEN, [
      ...partners
        .slice(0, 15)
        .map((form): Good => [fragmentOf(form), 5, 40 * form.color, { ...upTo(4, WEEK), ...star(form.id, 1) }]),
      [70300001, 5, 300, { ...upTo(2, DAY), ...star(PROTAGONIST_FORM, 3) }],
      [70300001, 20, 1000, { ...upTo(1, MONTH), ...star(PROTAGONIST_FORM, 5) }],
    ]),
    ...shelf(201, COPPER, [
      [30200002, 1, 0, upTo(1, DAY)],
      [32000001, 1, 200],
      [32000002, 1, 1800],
      [32000003, 1, 16000, upTo(10, DAY)],
      [32400011, 1, 5000, { maxBuy: 20 }],
      [34000001, 1, 800, upTo(20, DAY)],
      [34100105, 5, 1000],
      [34700001, 1, 500],
      [34700002, 1, 1200, upTo(10, DAY)],
      [32400013, 1, 1500, upTo(30, DAY)],
    ]),
    ...shelf(202, JADE, [
      [30200001, 1, 50, upTo(3, DAY)],
      [32400012, 1, 80],
      [30100002, 1, 120, upTo(5, WEEK)],
      [34500001, 1, 200, upTo(30, MONTH)],
      [31800001, 1, 500, upTo(1, EVER)],
      [cardOf(214), 1, 2400, { ...upTo(1, WEEK), costPrice: 3000 }],
      [formCardOf(22202), 1, 6800, upTo(1, EVER)],
      [140100001, 1, 1500, { ...upTo(1, MONTH), costPrice: 2000 }],
      [fragmentOf({ id: 22202, warriorId: 222 }), 5, 600, upTo(4, WEEK)],
      [10100151, 500, 50],
      [34000023, 5, 40],
      [34000020, 10, 60, upTo(10, DAY)],
      [34000021, 1, 90, upTo(20, WEEK)],
      [34000022, 1, 40, upTo(10, DAY)],
      [10100172, 1, 30, upTo(3, DAY)],
      [160200001, 1, 150, upTo(10, WEEK)],
      ...[34020002, 34020003, 34020004].map((music): Good => [music, 1, 300, upTo(1, EVER)]),
    ]),
    ...shelf(401, CLAN_MERIT, [
      [32000002, 5, 100, { ...upTo(10, DAY), ...clanLevel(1), redPoint: true }],
      [32400011, 2, 200, { ...upTo(5, DAY), ...clanLevel(1) }],
      [34100105, 10, 150, { ...upTo(10, WEEK), ...clanLevel(2) }],
    ]),
    ...shelf(402, CLAN_MERIT, [
      [32400012, 1, 600, { ...upTo(3, WEEK), ...clanLevel(3) }],
      [34000020, 5, 900, { ...upTo(2, WEEK), ...clanLevel(5) }],
    ]),
    ...shelf(701, SWORD_SENSE, [
      [32000002, 2, 40, { ...upTo(10, DAY), redPoint: true }],
      [32400011, 2, 60, upTo(10, DAY)],
      [34000001, 5, 80, upTo(10, DAY)],
      [34100105, 10, 120, upTo(10, WEEK)],
      [70300001, 5, 200, upTo(4, WEEK)],
      [34000023, 1, 260],
    ]),
    ...shelf(702, SWORD_SENSE, [
      [fragmentOf(partners[16]), 10, 600, upTo(4, WEEK)],
      [32400012, 2, 400, upTo(5, WEEK)],
      [34000020, 5, 900, upTo(2, WEEK)],
      [130100001, 1, 1200, upTo(1, WEEK)],
    ]),
    ...shelf(901, TOWER_JADE, [
      [32000003, 1, 100, upTo(5, DAY)],
      [32400011, 5, 240, upTo(10, WEEK)],
      [34000023, 1, 300],
    ]),
    ...shelf(1401, SPIRIT_STONE, [
      [120100001, 5, 60, upTo(10, DAY)],
      [120100002, 5, 120, upTo(5, DAY)],
      [130100001, 1, 400, upTo(2, WEEK)],
    ]),
    ...shelf(1701, TREE_LEAF, [
      [32000002, 2, 20],
      [34000022, 1, 80, { ...upTo(5, DAY), ...tier(5) }],
      [34000023, 1, 90, { ...upTo(5, DAY), ...tier(10) }],
      [32400011, 1, 30, upTo(10, DAY)],
    ]),
    ...shelf(1702, TREE_LEAF, [
      [34000021, 1, 500, { ...upTo(2, WEEK), ...tier(20) }],
      [34000009, 1, 600, { ...upTo(2, WEEK), ...tier(40) }],
    ]),
  ],
  { type: 'shopType', awardItem: 'item', consumeItem: 'item', otherAwards: 'item', payId: 'payItem' },
);
