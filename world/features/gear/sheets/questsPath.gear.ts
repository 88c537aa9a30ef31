import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([{ path: 'equipExplore', name: '江湖遊歷', feature: 1004010103 }]);
