import { sheet } from '../../../game/sheet';

/** How far this version goes. */
export default sheet([{ id: 1, maxLevel: 120, debugLevel: 200, sceneId: 1009 }]);
