import { type RowOf, sheet } from '../../../game/sheet';

/** What falls from the sky. The last ones belong to festivals. */
export default sheet<RowOf<'weather'>>([
  { id: 1, name: '雨', effect: 'rain' },
  { id: 2, name: '雪', effect: 'snow' },
  { id: 3, name: '落花', effect: 'petal' },
  { id: 4, name: '薄霧', effect: 'mist' },
  { id: 5, name: '蘆花', effect: 'down' },
  { id: 6, name: '流螢', effect: 'firefly' },
  { id: 601, name: '飛雪', effect: 'snow' },
  { id: 702, name: '花雨', effect: 'petal' },
  { id: 703, name: '花雨', effect: 'petal' },
  { id: 704, name: '瑞雪', effect: 'snow' },
]);
