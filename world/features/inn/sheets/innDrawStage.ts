import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'innDrawStage'>>(
  [
    { id: 3, proCount: 0, awards: [{ id: 34000001, num: 1 }] },
    { id: 6, proCount: 3, awards: [{ id: 34000031, num: 8 }] },
    { id: 10, proCount: 6, awards: [{ id: 34000032, num: 6 }] },
  ],
  { awards: 'item' },
);
