/*
 * Copies each kind's columns into the gu table and gives every gu star 1 to start with.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { kinds } from '../kinds';

export default sheet<RowOf<'gu'>>(
  kinds.map(({ id, name, color, type, card, assetsId }) => ({ id, name, color, type, card, assetsId, initStar: 1 })),
  { color: 'color', type: 'guType', card: 'item', assetsId: 'assets' },
);
