/*
 * Holds the lines spoken at maze points. A thought shows the hero on the right, a trader's speech
 * shows the trader on the left; the points in mazePoint.ts name them by id.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const HERO = 110101;
const [PEDDLER, WIDOW] = [110153, 110154];

/** What the hero thinks before a thing. */
const thinks = (id: number, right: string, rightActions = ''): RowOf<'dialogue'> => ({
  id,
  detailList: [{ right, rightAssets: HERO, ...(rightActions && { rightActions }) }],
});
const says = (id: number, leftName: string, leftAssets: number, left: string): RowOf<'dialogue'> => ({
  id,
  detailList: [{ leftName, leftAssets, left }],
});

/**
 * Only the gate's thought carries actions: one starts the game, one cancels.
 */
export default sheet<RowOf<'dialogue'>>([
  thinks(2002001, '……這個箱子，剛剛是不是動了一下？'),
  says(2002002, '行腳商', PEDDLER, '地底下做買賣，貴一點是應該的。燈油也要錢。'),
  says(2002003, '沈三娘', WIDOW, '過了這座橋的人，錢袋都輕了。放心，我不偷，我賣。'),
  thinks(2002004, '門上的石紋錯了位，拼回去也許就能打開。', '修復石門#startGame#&先離開#cancel#'),
  thinks(2002005, '落石和荊棘把路封死了。附近應該有機關。'),
]);
