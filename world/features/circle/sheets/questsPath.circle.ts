import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'circleLogin', name: '三日登入', feature: 3100801 },
  { path: 'circleRebate', name: '召喚返利', feature: 3100802 },
  { path: 'circleGift', name: '四時禮包', feature: 3100803 },
  { path: 'circleQuestion', name: '每日一問', feature: 3100804 },
  { path: 'ancient', name: '遠古挖掘', feature: 5010 },
  { path: 'cardTreasureGift', name: '翻樓禮包', feature: 3100810 },
  { path: 'circleLuckyWheel', name: '四時幸運輪', feature: 3100808 },
  { path: 'circleTeamWork', name: '同心協力', feature: 3100813 },
]);
