import { COPPER, JADE, STAMINA } from '@/conf/goods';
import { type Goods, type RowOf, sheet } from '../../../game/sheet';

const [IRON_PICK, GOLD_PICK, VOUCHER] = [33200002, 33200003, 33200004];
const [LUCKY_BOX, SECRET_BOX] = [35000101, 35000102];

const [EVER, DAY, WEEK, MONTH] = [1, 2, 3, 4];
/** Rows of the sheet "payItem". */
const [FREE, NT30, NT100, NT150, NT290, NT490] = [0, 2, 4, 5, 6, 8];

type Pack = [name: string, payId: number, limitBuy: number, ...awards: [id: number, num: number][]];

const goods = (awards: [id: number, num: number][]): Goods[] => awards.map(([id, num]) => ({ id, num }));

/** Packs of one kind, numbered in their order from the first. */
const packs = (first: number, rest: RowOf<'shopItem'>, list: Pack[]): RowOf<'shopItem'>[] =>
  list.map(([name, payId, limitBuy, ...awards], i) => ({
    id: first + i,
    type: 1,
    order: i + 1,
    name,
    desc: name,
    limitBuy,
    ...rest,
    ...(payId && { payId }),
    otherAwards: goods(awards),
  }));

/** A newcomer's pack says what it is worth, in NT$. */
const worth = (rows: RowOf<'shopItem'>[], ...prices: number[]) =>
  rows.map((row, i) => ({ ...row, costPrice: prices[i], giftListBg: String(i + 1) }));

/** Packs that come back each day, week or month, and those for newcomers. */
export default sheet<RowOf<'shopItem'>>([
  { id: 1101, name: '每日特惠全買', type: 1, payId: NT100, awardItem: { id: JADE, num: 100 } },
  ...packs(1102, { subType: 11, limitType: DAY }, [
    ['特惠銅錢', NT30, 1, [COPPER, 30_000]],
    ['特惠鐵鎬', NT30, 1, [IRON_PICK, 5]],
    ['特惠寶匣', NT30, 1, [LUCKY_BOX, 2]],
  ]),
  ...packs(2101, { subType: 21, limitType: DAY, featureId: 500601 }, [
    ['每日問候', FREE, 1, [JADE, 20], [COPPER, 2000]],
    ['鐵鎬補給', NT30, 12, [IRON_PICK, 5], [COPPER, 5000], [32000002, 3]],
    ['修煉補給', NT100, 3, [32000003, 5], [32400011, 3], [COPPER, 20_000]],
    ['寶匣之約', NT150, 2, [LUCKY_BOX, 5], [JADE, 300], [34000022, 2]],
    ['每日珍藏', NT290, 1, [34000021, 1], [JADE, 600], [IRON_PICK, 10], [32400012, 1]],
    ['行路乾糧', NT30, 3, [STAMINA, 120], [COPPER, 3000]],
  ]),
  ...packs(2201, { subType: 22, limitType: WEEK, featureId: 500602 }, [
    ['週初小禮', FREE, 1, [JADE, 50], [32000002, 5]],
    ['金鎬一雙', NT150, 12, [GOLD_PICK, 2], [IRON_PICK, 10], [COPPER, 30_000]],
    ['週末寶匣', NT290, 2, [SECRET_BOX, 3], [LUCKY_BOX, 5], [JADE, 600]],
    ['一週行囊', NT490, 1, [32400012, 5], [34000021, 2], [JADE, 1500], [COPPER, 200_000]],
    ['一週丹藥', NT100, 5, [32000003, 8], [32000002, 20], [JADE, 200]],
    ['觀影通票', NT30, 3, [VOUCHER, 5], [COPPER, 10_000]],
  ]),
  ...packs(2301, { subType: 23, limitType: MONTH, featureId: 500603 }, [
    ['月初賀禮', FREE, 1, [JADE, 100], [VOUCHER, 2]],
    ['礦主之選', NT290, 12, [GOLD_PICK, 5], [IRON_PICK, 20], [JADE, 600]],
    ['月圓寶匣', NT490, 2, [SECRET_BOX, 10], [34000021, 3], [JADE, 1500]],
    ['一月丹藥', NT290, 3, [32000003, 30], [32400011, 15], [JADE, 600]],
    ['招賢之禮', NT490, 1, [34000023, 10], [34000022, 10], [JADE, 1500]],
    ['滿月珍寶', 7, 1, [34000021, 8], [32400012, 10], [GOLD_PICK, 10], [JADE, 3000]],
  ]),
  ...packs(2401, { subType: 24, limitType: DAY }, [
    ['贈禮', FREE, 1, [COPPER, 10_000], [32000002, 2]],
    ['初出江湖', NT30, 1, [STAMINA, 60], [JADE, 60], [32000002, 5]],
    ['行走江湖', NT30, 1, [STAMINA, 120], [JADE, 100], [32000003, 2]],
    ['名動江湖', NT100, 1, [LUCKY_BOX, 3], [JADE, 300], [32400011, 3], [COPPER, 30_000]],
  ]),
  { id: 2427, name: '大俠禮包全買', type: 1, subType: 24, order: 99, payId: NT100, limitBuy: 1, limitType: DAY },
  ...worth(
    packs(9101, { subType: 91, limitType: EVER }, [
      ['初入江湖', NT30, 1, [JADE, 300], [COPPER, 50_000], [32000002, 20]],
      ['結伴同行', NT100, 3, [34000021, 1], [32400011, 10], [32000003, 5], [COPPER, 100_000]],
      ['神兵在手', NT290, 2, [34000022, 5], [32400012, 3], [IRON_PICK, 20], [LUCKY_BOX, 10], [JADE, 1500]],
      ['名揚四海', NT490, 1, [34000021, 5], [SECRET_BOX, 5], [GOLD_PICK, 5], [JADE, 3000]],
    ]),
    300,
    900,
    2400,
    4900,
  ),
  { id: 11201, name: '成長基金', type: 1, payId: NT490, limitBuy: 1, limitType: EVER },
  { id: 11202, name: '登塔基金', type: 1, payId: 7, limitBuy: 1, limitType: EVER },
]);
