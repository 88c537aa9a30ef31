import { type RowOf, sheet } from '../game/sheet';

/** Moments that places remember, in the order of the story. */
export default sheet<RowOf<'dreamWake'>>(
  [
    { id: 1, name: '秤桿平了', pointId: 10010002, awards: [{ id: 10100011, num: 300 }] },
    { id: 2, name: '磨盤停了', pointId: 10080002, awards: [{ id: 10100011, num: 300 }] },
  ],
  { pointId: 'pvePoint', awards: 'item' },
);
