import { type RowOf, sheet } from '../../../game/sheet';

/** What forms are worth in fragments, by the star with which they begin. */
export default sheet<RowOf<'warriorStarLevel'>>(
  [
    { star: 1, recruitNum: 20, fragmentNum: 10 },
    { star: 2, recruitNum: 40, fragmentNum: 20 },
    { star: 3, recruitNum: 60, fragmentNum: 30 },
    { star: 4, recruitNum: 100, fragmentNum: 50 },
  ],
  {},
  ['star'],
);
