import { COPPER, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const awards = (merit: number, exp: number) => [
  { id: 10100061, num: merit },
  { id: 10200005, num: exp },
];

export default sheet<RowOf<'clanDonate'>>(
  [
    { id: 1, name: '清香捐獻', consume: { id: COPPER, num: 20_000 }, score: 10, awards: awards(60, 50) },
    { id: 2, name: '美酒捐獻', consume: { id: JADE, num: 50 }, score: 20, awards: awards(150, 120) },
    { id: 3, name: '珍寶捐獻', consume: { id: JADE, num: 200 }, score: 50, awards: awards(400, 300) },
  ],
  { consume: 'item', awards: 'item' },
);
