/*
 * Makes one fight for each guard: a leader, then the same follower repeated men times. Point
 * 29500001 with three men gives 295000011, then 295000012 thrice.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { allGuards } from '../allGuards';
import { warriorsOf } from '../swordStages';

export default sheet<RowOf<'pvePoint'>>(
  allGuards.map(({ point, name, figure, level, men, goal: succDesc = '' }) => {
    const [leader, follower] = warriorsOf(point);
    return {
      id: point,
      name,
      level,
      succDesc,
      assets: figure,
      warriors: [leader, ...Array.from({ length: men }, () => follower)],
    };
  }),
);
