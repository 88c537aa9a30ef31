import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'collectStarPath', name: '古董收藏', feature: 15001, guide: 1016001 },
  { path: 'devilMirage', name: '魄晶幻境', feature: 1004010401 },
]);
