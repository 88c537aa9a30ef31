import { type RowOf, sheet } from '../../../game/sheet';
import formations from '../../fight/sheets/formationType';
import { FIGURE } from '../art/figures';

const NOT_OPEN = 2;
const FORMATION = 4;
/** Their formation lets no partner in below this level. */
const warriorLevel = formations.rows.find(({ id }) => id === FORMATION)!.levelLimit;

/** The mazes, and where they stand on the map of all. */
export default sheet<RowOf<'maze'>>(
  [
    { id: 2001, name: '蘆蕩迷津', novice: true, warriorLevel, assets: FIGURE.reedIsle, x: 186, y: 930 },
    {
      id: 2002,
      name: '磨坊地窖',
      levelReq: 22,
      pre: 2001,
      warriorLevel,
      oneKey: true,
      assets: FIGURE.millIsle,
      x: 520,
      y: 690,
    },
    { id: 2003, name: '霧海浮燈', type: NOT_OPEN, warriorLevel, assets: FIGURE.lanternIsle, x: 200, y: 480 },
    { id: 2004, name: '九曲歸墟', levelReq: 22, pre: 2003, warriorLevel, assets: FIGURE.abyssIsle, x: 500, y: 270 },
  ],
  { pre: 'maze', assets: 'assets' },
);
