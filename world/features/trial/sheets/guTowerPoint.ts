/*
 * Builds the rows of the gu tower's points and chains them: nextId is the following point's id, or
 * 0 where none follows.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { guPointOf, guPoints } from '../guFloors';

export default sheet<RowOf<'guTowerPoint'>>(
  guPoints.map(({ id, floor, num, keyword, cells, stars, awards, guard }) => ({
    id,
    floor,
    num,
    keyword,
    awards,
    pointId: guard.point,
    formationPositionList: cells,
    starDesc: stars,
    nextId: guPointOf(id + 1)?.id ?? 0,
  })),
  { floor: 'guTower', nextId: 'guTowerPoint', pointId: 'pvePoint', awards: 'item' },
);
