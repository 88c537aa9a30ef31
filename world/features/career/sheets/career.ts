/*
 * Lists the three careers; the second argument ties each one's `feature` id to the sheet of that
 * name.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'career'>>(
  [
    { id: 1, name: '漁夫', desc: '一竿一線，等水裡的東西先開口。', type: 1, feature: 10030601 },
    { id: 2, name: '獵人', desc: '弓拉滿了才聽得見風往哪邊走。', type: 2, feature: 10030602 },
    { id: 3, name: '農夫', desc: '種子不急，急的是看著它的人。', type: 3, feature: 10030603 },
  ],
  { feature: 'feature' },
);
