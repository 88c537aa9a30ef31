import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'fisher', name: '漁夫', feature: 10030601 },
  { path: 'hunter', name: '獵人', feature: 10030602 },
  { path: 'farmer', name: '農夫', feature: 10030603 },
  { path: 'contest', name: '行業大賽', feature: 31004 },
  { path: 'contestPlay', name: '參賽', feature: 310040202 },
  { path: 'contestExchange', name: '大賽兌換', feature: 3100404 },
]);
