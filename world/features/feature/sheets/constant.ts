import { type Key, type RowOf, sheet } from '../../../game/sheet';

/** Item ids in a value, which is mostly a pair of an item and its count. */
const itemsIn = (value = ''): Key[] => [...value.matchAll(/(\d{8,9})_\d{1,6}\b/g)].map(([, id]) => Number(id));

/** Numbered limits, costs and times. A list is parted by "#", a pair by "_"; goods are pairs of id and count. */
export default sheet<RowOf<'constant'>>(
  [
    { id: 6403, value: '60' }, // seconds that a member rests after a lost attack in the clan battle
    { id: 6404, value: '0.2' }, // how much weaker an assist makes the defenders
    { id: 7440, value: '15' }, // seconds between two bags of a pet race
  ],
  { value: ({ value }) => [['item', itemsIn(value)]] },
);
