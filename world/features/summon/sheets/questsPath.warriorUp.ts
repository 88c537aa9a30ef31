import { type RowOf, sheet } from '../../../game/sheet';
import { themes } from '../warriorUpThemes';

/** By the themes' ids, one name each. */
const named = (place: string) => themes.map(({ name }) => `${name}·${place}`).join('#');

export default sheet<RowOf<'questsPath'>>([
  { path: 'warriorUpLottery', name: named('召喚') },
  { path: 'warriorUpQuests', name: named('任務') },
  { path: 'warriorUpBoss', name: named('首領') },
  { path: 'warriorUpShop', name: named('商店') },
]);
