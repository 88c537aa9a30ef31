import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'directBuy', name: '直購禮包', feature: 5006 },
  { path: 'dailyLottery', name: '每日抽獎', feature: 30002 },
  { path: 'todayRecharge', name: '今日儲值', feature: 30001 },
]);
