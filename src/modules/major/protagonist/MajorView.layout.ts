import { bottomBar, featureTabs, fullFrame, node, skin } from '@/component/layout';
import { ROOM } from './room';

export default fullFrame({}, [
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  skin('lacquerTop', { left: 0, right: 0, top: 0, height: ROOM.top }),
  // The navigation bar, which lies on it, leaves while a popup is open.
  bottomBar([]),
  featureTabs({ x: 6, y: 14, spaceX: 0 }),
]);
