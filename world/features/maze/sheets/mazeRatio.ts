/*
 * Rates the difficulties of each maze and sets their awards. Difficulties of one maze share its
 * id, so a row is known only by id and type together.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const [COIN, JADE] = [10100121, 10100001];
/**
 * Awards grow with the type: the third difficulty gives 75 of each.
 */
const awards = (type: number) => [
  { id: COIN, num: 25 * type },
  { id: JADE, num: 25 * type },
];

/** Their rank types belong to the mazes alone. */
export default sheet<RowOf<'mazeRatio'>>(
  [
    { id: 2001, type: 1, name: '初探', rankType: 0, fc: 1200, awards: awards(1) },
    { id: 2002, type: 1, name: '尋常', rankType: 71, fc: 6000, awards: awards(1) },
    { id: 2002, type: 2, name: '險惡', rankType: 72, fc: 24_000, awards: awards(2) },
    { id: 2002, type: 3, name: '絕命', rankType: 73, fc: 180_000, awards: awards(3) },
    { id: 2003, type: 1, name: '尋常', rankType: 74, fc: 60_000, awards: awards(1) },
    { id: 2004, type: 1, name: '尋常', rankType: 75, fc: 120_000, awards: awards(1) },
  ],
  { id: 'maze', awards: 'item' },
  ['id', 'type'],
);
