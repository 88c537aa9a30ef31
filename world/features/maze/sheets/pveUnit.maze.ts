import { type RowOf, sheet } from '../../../game/sheet';
import mazePoint from './mazePoint';

const EARTH = 5;
const CHEST = 610105;
/** Who sits in a box that isn't one. */
const GUEST = 430104;

/** Numbered as their points: who fights has the name and the looks that he has on the map. */
export default sheet<RowOf<'pveUnit'>>(
  mazePoint.rows
    .filter(({ warriors }) => warriors)
    .map(({ id, name, assets }) => ({ id, name, assets: assets === CHEST ? GUEST : assets, elementType: EARTH })),
);
