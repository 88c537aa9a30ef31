import { type RowOf, type SheetFile, sheet } from '../../../game/sheet';

const FARM_COIN = 10100028;
const [SECOND, THIRD] = [3, 6];

/** Each plot has three levels. The last one costs nothing, since nothing follows it. */
export default ((rowsOf) =>
  sheet<RowOf<'farmLandUpgrade'>>(
    rowsOf('farmLand').flatMap(({ id: pos = 0 }) => [
      { pos, level: 1, unlockLevel: 1, consume: [{ id: FARM_COIN, num: 100 * pos }] },
      { pos, level: 2, unlockLevel: SECOND, consume: [{ id: FARM_COIN, num: 300 * pos }] },
      { pos, level: 3, unlockLevel: THIRD, consume: [] },
    ]),
    { pos: 'farmLand', level: 'farmLandLevel', consume: 'item' },
    ['pos', 'level'],
  )) satisfies SheetFile;
