import { type RowOf, sheet } from '../../../game/sheet';

const goods = (...ids: number[]) => ids.map((id) => ({ id, num: 1 }));

/** The funds, with what they show off. */
export default sheet<RowOf<'fundGiftType'>>(
  [
    {
      id: 1,
      type: 1,
      price: 490,
      chooseAwardItems: goods(34000021, 34000022, 32400012, 35000102),
      showAwardItems: goods(10100001, 32000003, 32400011, 33200003, 10100011),
    },
    {
      id: 2,
      type: 2,
      price: 990,
      chooseAwardItems: goods(34000021, 34000023, 33200003, 35000102),
      showAwardItems: goods(10100001, 10100041, 32400012, 34000022, 32000003),
    },
  ],
  { chooseAwardItems: 'item', showAwardItems: 'item' },
);
