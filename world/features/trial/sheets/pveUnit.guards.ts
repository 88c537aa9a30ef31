/*
 * Gives each guard a unit under his point's id; without an element, point 29500001 gets 1 + 1 = 2.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { allGuards } from '../allGuards';

export default sheet<RowOf<'pveUnit'>>(
  allGuards.map(({ point, name, figure, element = 1 + (point % 5) }) => ({
    id: point,
    name,
    assets: figure,
    elementType: element,
  })),
);
