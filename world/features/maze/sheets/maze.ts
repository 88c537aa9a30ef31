import { type RowOf, sheet } from '../../../game/sheet';
import { FIGURE } from '../art/figures';

const NOT_OPEN = 2;

/** The mazes, and where they stand on the map of all. */
export default sheet<RowOf<'maze'>>(
  [
    { id: 2001, name: '蘆蕩迷津', novice: true, warriorLevel: 1, assets: FIGURE.reedIsle, x: 196, y: 1110 },
    {
      id: 2002,
      name: '磨坊地窖',
      levelReq: 22,
      pre: 2001,
      warriorLevel: 20,
      oneKey: true,
      assets: FIGURE.millIsle,
      x: 486,
      y: 850,
    },
    { id: 2003, name: '霧海浮燈', type: NOT_OPEN, warriorLevel: 30, assets: FIGURE.lanternIsle, x: 206, y: 610 },
    { id: 2004, name: '九曲歸墟', levelReq: 22, pre: 2003, warriorLevel: 40, assets: FIGURE.abyssIsle, x: 500, y: 390 },
  ],
  { pre: 'maze', assets: 'assets' },
);
