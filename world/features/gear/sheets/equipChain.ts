import { type RowOf, sheet } from '../../../game/sheet';

/** Levels that a warrior's six pieces reach together. */
export default sheet<RowOf<'equipChain'>>(
  [
    { id: 1, level: 1, color: 2, grade: 2 },
    { id: 2, level: 2, color: 3, grade: 3, skillList: [4011, 4012, 4013] },
    { id: 3, level: 3, color: 4, grade: 4 },
    { id: 4, level: 4, color: 5, grade: 5, skillList: [4021, 4022, 4023] },
    { id: 5, level: 5, color: 6, grade: 6 },
  ].map((chain) => ({ ...chain, hp: 300 * chain.level, phyDef: 15 * chain.level, magDef: 15 * chain.level })),
  { skillList: 'skill' },
);
