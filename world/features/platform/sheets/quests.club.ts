/*
 * Builds the club's three quests with one helper.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * The club's remote picks its quests by this same number; change both together.
 */
const GAME_CLUB = 25;

/**
 * The second item is 200 times the first: 20 gives 20 and 4000.
 */
const quest = (id: number, needType: string, needNum: number, desc: string, jade: number): RowOf<'quests'> => ({
  id,
  name: '遊戲圈',
  desc,
  type: GAME_CLUB,
  needType,
  needNum,
  items: [
    { id: 10100001, num: jade },
    { id: 10100011, num: 200 * jade },
  ],
});

export default sheet<RowOf<'quests'>>([
  quest(92500010, 'gameClubEntry', 1, '今日進入遊戲圈', 10),
  quest(92500020, 'gameClubLike', 3, '為{0}篇貼文按讚', 20),
  quest(92500030, 'gameClubPost', 1, '發表{0}篇貼文', 30),
]);
