import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const VOUCHER = 33200004;

const gift = (
  id: number,
  img: string,
  receiveCount: number,
  price: number,
  ...awards: [id: number, num: number][]
) => ({
  id,
  img,
  receiveCount,
  consumes: [{ id: JADE, num: price }],
  movieConsumes: [{ id: VOUCHER, num: 1 }],
  awards: awards.map(([item, num]) => ({ id: item, num })),
});

/** What watching a video brings. */
export default sheet<RowOf<'movieGift'>>(
  [
    gift(1, 'copper', 5, 20, [10100011, 5000], [32000001, 5]),
    gift(2, 'pick', 3, 50, [33200002, 1], [10100011, 2000]),
    gift(3, 'pill', 3, 60, [32000002, 3], [32000001, 10]),
    gift(4, 'box', 2, 100, [35000101, 1], [10100011, 3000]),
    gift(5, 'jade', 1, 80, [10100001, 60], [32400011, 1]),
  ],
  { awards: 'item', consumes: 'item', movieConsumes: 'item' },
);
