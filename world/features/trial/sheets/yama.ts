/*
 * Publishes the tiers of the tree, with the guard's point for the guard and without power.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { yamaTiers } from '../yamaTiers';

export default sheet<RowOf<'yama'>>(
  yamaTiers.map(({ guard, power: _, ...tier }) => ({ ...tier, pointId: guard.point })),
  { pointId: 'pvePoint', pointAwards: 'item', dailyAwards: 'item' },
  ['tier'],
);
