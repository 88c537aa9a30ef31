/*
 * Names the three needs that the club's quests count by.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsType'>>([
  { id: 'gameClubEntry', name: '進入遊戲圈' },
  { id: 'gameClubLike', name: '按讚' },
  { id: 'gameClubPost', name: '發文' },
]);
