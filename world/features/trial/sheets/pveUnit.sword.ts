/*
 * Makes one unit for each figure of sword training. The Set matters because stages share figures:
 * 410104 follows in three of them.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { swordStages } from '../swordStages';

const METAL = 1;

/** Numbered as their figures. */
export default sheet<RowOf<'pveUnit'>>(
  [...new Set(swordStages.flatMap(({ figures }) => figures))].map((id) => ({
    id,
    name: '守陣人',
    assets: id,
    elementType: METAL,
  })),
);
