import { type RowOf, sheet } from '../../../game/sheet';

/** Music to collect. Each piece has its item's id. */
export default sheet<RowOf<'fairySound'>>(
  [
    { id: 34020001, name: '雲谷和風', icon: '1', sound: 1 },
    { id: 34020002, name: '小鎮晨光', icon: '2', sound: 101 },
    { id: 34020003, name: '江上行舟', icon: '3', sound: 102 },
    { id: 34020004, name: '無人撐傘', icon: '4', sound: 104 },
    { id: 34020005, name: '燈市夜', icon: '5', sound: 105, hide: 1 },
  ],
  { id: 'item', sound: 'sound' },
);
