import { type RowOf, sheet } from '../../../game/sheet';
import { assetsOf } from '../art/figures';
import { pieces, soldSkins, tables } from '../plan';

const SILK = 34000032;

/** A piece comes in the skin that has its id with a 1 behind it. That with the 2 comes with its third level. */
const own = (furniture: number, type: number, name: string, figure: string, chair = ''): RowOf<'furnitureSkin'> => ({
  id: furniture * 10 + type,
  furniture,
  type,
  name,
  category: Math.floor(furniture / 100),
  assets: assetsOf(figure),
  ...(chair && { childAssets: assetsOf(chair) }),
});

export default sheet<RowOf<'furnitureSkin'>>(
  [
    ...tables.flatMap(({ id }) => [own(id, 1, '素木', 'table', 'stool'), own(id, 2, '描金', 'tableGilt', 'stoolGilt')]),
    ...pieces.flatMap(({ id, figure }) => [own(id, 1, '素雅', figure), own(id, 2, '描金', `${figure}Gilt`)]),
    ...soldSkins.map(({ id, category, name, figure, chair = '', silk, levelLimit }) => ({
      id,
      category,
      name,
      sellSkin: true,
      consumeItems: [{ id: SILK, num: silk }],
      levelLimit,
      assets: assetsOf(figure),
      ...(chair && { childAssets: assetsOf(chair) }),
    })),
  ],
  { furniture: 'furniture', assets: 'assets', childAssets: 'assets', consumeItems: 'item' },
);
