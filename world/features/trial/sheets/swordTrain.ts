/*
 * Makes a row for each stage of sword training, listing its waves in order by the point ids that
 * pvePoint.sword also uses.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { swordStages } from '../swordStages';

export default sheet<RowOf<'swordTrain'>>(
  swordStages.map(({ id, type, name, level, waves }) => ({
    id,
    type,
    name,
    level,
    pointList: waves.map(({ point }) => point),
  })),
  { type: 'swordTrainType', pointList: 'pvePoint' },
);
