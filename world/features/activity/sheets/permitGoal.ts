import { type RowOf, sheet } from '../../../game/sheet';
import { floorOf } from '../../trial/towerFloors';

const [JADE, COPPER, PILL, ORE, CHARM] = [10100001, 10100011, 32000003, 32400011, 34000022];

/** Those who stand in the way of the story, and then the captains of the trial tower. */
const guardOf = (floor: number) => floorOf(floor)!.guard.point;
const stages = [
  [10050021, 10080021, 10080022, 10080023, 10090021],
  [12, 18, 24, 30].map(guardOf),
  [36, 42, 48].map(guardOf),
];

export default sheet<RowOf<'permitGoal'>>(
  stages.flatMap((points, stage) =>
    points.map((pointId, i) => ({
      id: (stage + 1) * 100 + i + 1,
      permitId: stage + 1,
      pointId,
      normalAward: { id: i % 2 ? JADE : COPPER, num: i % 2 ? 20 * (stage + 1) : 5000 * (stage + 1) },
      payAwards: [
        { id: JADE, num: 60 * (stage + 1) },
        i % 2 ? { id: ORE, num: 2 * (stage + 1) } : { id: PILL, num: stage + 1 },
        ...(i === points.length - 1 ? [{ id: CHARM, num: 2 * (stage + 1) }] : []),
      ],
    })),
  ),
  { permitId: 'permit', pointId: 'pvePoint', normalAward: 'item', payAwards: 'item' },
);
