import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([{ path: 'artifactDemon', name: '討伐妖王', feature: 10030504 }]);
