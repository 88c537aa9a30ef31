import { type RowOf, sheet } from '../../../game/sheet';

const PICKAXE = { id: 33200011, num: 1 };

export default sheet<RowOf<'ancientFloor'>>(
  [
    { floor: 1, consumeItem: PICKAXE },
    { floor: 2, consumeItem: PICKAXE },
    { floor: 3, consumeItem: PICKAXE, treasure: true },
    { floor: 4, consumeItem: PICKAXE },
  ],
  { consumeItem: 'item' },
  ['floor'],
);
