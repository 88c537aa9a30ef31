/*
 * Holds two talks of two lines each: the player answers the first, and the second closes the talk.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * Spread only into lines with a `right` text; the others leave that side out.
 */
const player = { rightAssets: 110101 };

/** What those say who have a red envelope for the player. */
export default sheet<RowOf<'dialogue'>>([
  {
    id: 5018101,
    detailList: [
      { leftName: '鵝帳房', leftAssets: 110107, left: '年底盤帳，就等你來。', ...player, right: '恭喜發財！' },
      { leftName: '鵝帳房', leftAssets: 110107, left: '這一筆記在「喜」字底下。拿好，別折了角。' },
    ],
  },
  {
    id: 5018102,
    detailList: [
      { leftName: '石七', leftAssets: 110105, left: '磨盤停了三天，該過年了。', ...player, right: '年年有餘！' },
      { leftName: '石七', leftAssets: 110105, left: '說得好。紅包壓在磨底下，你自己拿。' },
    ],
  },
]);
