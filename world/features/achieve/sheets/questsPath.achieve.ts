import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'dailyQuests', name: '每日任務', feature: 800501 },
  { path: 'weeklyQuests', name: '每週任務', feature: 800502 },
]);
