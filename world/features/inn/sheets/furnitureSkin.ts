import { type RowOf, sheet } from '../../../game/sheet';
import { assetsOf } from '../art/figures';
import { pieces, tables } from '../plan';

/** The skin in which a piece comes has its id with a 1 behind it. */
const first = (furniture: number, figure: string): RowOf<'furnitureSkin'> => ({
  ...{ id: furniture * 10 + 1, furniture, type: 1, category: Math.floor(furniture / 100), assets: assetsOf(figure) },
});

export default sheet<RowOf<'furnitureSkin'>>(
  [
    ...tables.map(({ id }) => ({ ...first(id, 'table'), childAssets: assetsOf('stool') })),
    ...pieces.map(({ id, figure }) => first(id, figure)),
  ],
  { furniture: 'furniture', assets: 'assets', childAssets: 'assets' },
);
