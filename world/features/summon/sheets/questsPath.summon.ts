import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'newLottery', name: '新手召喚', feature: 500801 },
  { path: 'commonLottery', name: '普通召喚', feature: 50080202 },
  { path: 'meetLottery', name: '邂逅', feature: 500804 },
]);
