import { type RowOf, sheet } from '../../../game/sheet';

/** Music to collect. */
export default sheet<RowOf<'fairySound'>>(
  [
    { id: 1, name: '雲谷和風', icon: '1', sound: 1 },
    { id: 2, name: '小鎮晨光', icon: '2', sound: 101 },
    { id: 3, name: '江上行舟', icon: '3', sound: 102 },
    { id: 4, name: '燈市夜', icon: '4', sound: 105, hide: 1 },
  ],
  { sound: 'sound' },
);
