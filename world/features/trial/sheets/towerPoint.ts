import { type RowOf, sheet } from '../../../game/sheet';

const guards = [
  { pointId: 10050021, keyword: '偷油' },
  { pointId: 10080021, keyword: '空殼' },
  { pointId: 10080023, keyword: '磨影', boss: true },
];

/** The first floors of the trial tower: whoever was met in the story is met there again. */
export default sheet<RowOf<'towerPoint'>>(
  guards.map((guard, i) => ({ id: i + 1, tower: 101, floor: i + 1, nextPoint: guard.boss ? 0 : i + 2, ...guard })),
  { nextPoint: 'towerPoint', pointId: 'pvePoint' },
);
