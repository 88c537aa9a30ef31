import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([{ path: 'collectStarPath', name: '古董收藏', feature: 15001 }]);
